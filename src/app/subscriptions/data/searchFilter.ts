import type { QueryVariables } from '~/app/core/graphql';

type SearchFilter = NonNullable<QueryVariables<'search'>['searchInput']['filters']>[number];

export const SEARCH_FILTER_ID_CATEGORY_SUBSCRIPTION = 'd-226121';
export const SEARCH_FILTER_ID_CATEGORY_ITEM_SUBSCRIPTION = '226122';

/** Narrows a search to what can be subscribed to. */
export const SEARCH_FILTER_FOR_SUBSCRIPTION_PRODUCTS: SearchFilter = {
  id: SEARCH_FILTER_ID_CATEGORY_SUBSCRIPTION,
  label: 'Assinatura',
  values: [{ id: SEARCH_FILTER_ID_CATEGORY_ITEM_SUBSCRIPTION, label: 'Produtos Assináveis', applied: true }],
};
