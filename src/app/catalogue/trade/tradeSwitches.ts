/** Remote-config keys of the ad placements. */
export const TradeRemoteConfigKey = {
  SEARCH_SPONSORED_PRODUCT: 'enable_admanager_slot_search_product',
  TAG_ZOLT: 'enable_ganhe_mais_zolt',
  ENABLE_BANNER_BUY_PAGE: 'enable_banner_buy_page',
  ENABLE_BANNER_FALLBACK_BUY_PAGE: 'enable_banner_fallback_buy_page',
  ENABLE_ADMANAGER_SLOT_BUY_PAGE_HERO: 'enable_admanager_slot_buypage_hero',
  ENABLE_FLASH_OFFER: 'oferta_relampago',
  ENABLE_ADMANAGER_FEATURED_BRAND: 'enable_admanager_featured_brand',
  SPONSORED_PRODUCT_PDP: 'enable_admanager_sponsored_product_pdp',
  ENABLE_SQA: 'enable_admanager_banner_sqa',
  ENABLE_LEGAL_TEXT_SQA: 'sqa_legal_text_enabled',
  LEGAL_TEXT_CLOSED_BY_DEFAULT_SQA: 'sqa_legal_text_closed_by_default',
} as const;

/** Those that keep the value of their first use, by the state field that holds it. */
export const tradeSwitches = {
  enableAdmanagerSlotSearchProduct: TradeRemoteConfigKey.SEARCH_SPONSORED_PRODUCT,
  enableFeatureFlagTagZolt: TradeRemoteConfigKey.TAG_ZOLT,
  enableAdManagerFeaturedBrand: TradeRemoteConfigKey.ENABLE_ADMANAGER_FEATURED_BRAND,
  enableAdmanagerSponsoredProductPDP: TradeRemoteConfigKey.SPONSORED_PRODUCT_PDP,
  enabledSQA: TradeRemoteConfigKey.ENABLE_SQA,
  enabledLegalTextSQA: TradeRemoteConfigKey.ENABLE_LEGAL_TEXT_SQA,
  legalTextClosedByDefaultSQA: TradeRemoteConfigKey.LEGAL_TEXT_CLOSED_BY_DEFAULT_SQA,
} as const;

export type TradeSwitch = keyof typeof tradeSwitches;

/** Null stands for a switch that nobody has asked for yet. */
export const unreadSwitches = Object.fromEntries(
  Object.keys(tradeSwitches).map(field => [field, null]),
) as Record<TradeSwitch, boolean | null>;
