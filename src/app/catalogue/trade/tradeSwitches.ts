/** Remote-config keys of the ad placements, by the state field that keeps what was read. */
export const tradeSwitches = {
  enableAdmanagerSlotSearchProduct: 'enable_admanager_slot_search_product',
  enableFeatureFlagTagZolt: 'enable_ganhe_mais_zolt',
  enableAdManagerFeaturedBrand: 'enable_admanager_featured_brand',
  enableAdmanagerSponsoredProductPDP: 'enable_admanager_sponsored_product_pdp',
  enabledSQA: 'enable_admanager_banner_sqa',
  enabledLegalTextSQA: 'sqa_legal_text_enabled',
  legalTextClosedByDefaultSQA: 'sqa_legal_text_closed_by_default',
} as const;

export type TradeSwitch = keyof typeof tradeSwitches;

/** Null stands for a switch that nobody has asked for yet. */
export const unreadSwitches = Object.fromEntries(
  Object.keys(tradeSwitches).map(field => [field, null]),
) as Record<TradeSwitch, boolean | null>;
