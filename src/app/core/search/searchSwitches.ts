/** Remote-config keys of the search, by the state field that keeps what was read. */
export const searchSwitches = {
  enableProductSuggestion: 'enable_product_suggestion',
  enableSearchVoice: 'enable_search_voice',
  enableSearchCode: 'enable_search_code',
  enableInputPdp: 'enable_input_pdp',
  enableSearchRedirect: 'enable_search_redirect',
  enableData: 'enable_linx_data',
  enablePdp: 'enable_linx_pdp',
  enableHome: 'enable_linx_home',
  enableCart: 'enable_linx_cart',
  enableCheckout: 'enable_linx_checkout',
  enableSearch: 'enable_linx_search',
  enableTransaction: 'enable_linx_transaction',
  enableMoreMenu: 'enable_linx_more_menu',
  enableOrder: 'enable_linx_order',
  enableQuickFilter: 'enable_linx_quickfilter',
  enableAccountEdit: 'enable_linx_account_edit',
  enableZivo: 'enable_linx_zivo',
  enableCategory: 'enable_linx_category',
  enableSubcategory: 'enable_linx_subcategory',
} as const;

/**
 * Derived from the table, so a new entry there also becomes a state field that `SearchProvider`
 * accepts.
 */
export type SearchSwitch = keyof typeof searchSwitches;

/**
 * Null marks a switch as not yet read, which differs from one read as `false`. Each field has to
 * start as null: `SearchProvider` takes anything else, even undefined, for a known value and would
 * never read the switch. The cast restores the field names that `Object.fromEntries` loses.
 */
export const unreadSwitches = Object.fromEntries(
  Object.keys(searchSwitches).map(field => [field, null]),
) as Record<SearchSwitch, boolean | null>;
