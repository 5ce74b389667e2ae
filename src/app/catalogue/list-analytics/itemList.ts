import { tagifyMiddleware } from '~/app/core/analytics';
import { validateObj, validNumber, validString } from '~/app/core/validation';
import { getDiscountAmount, type Product } from '../Product';

const UNAVAILABLE = 'nao disponivel';

type ItemSource = Pick<Product, 'brand' | 'name' | 'oldPrice' | 'price' | 'seller' | 'skuString'>;

/** A product as the lists' events tell it; `position` counts from 1. */
export const toListItem = (product: ItemSource, position: number) => ({
  item_id: validString({ value: product.skuString }),
  item_name: validString({ value: product.name }),
  index: validNumber({ value: position }),
  affiliation: validString({ value: product.seller?.name }),
  discount: validNumber({ value: getDiscountAmount(product) }),
  item_brand: validString({ value: product.brand }),
  item_category: UNAVAILABLE,
  item_category2: UNAVAILABLE,
  item_category3: UNAVAILABLE,
  item_category4: UNAVAILABLE,
  item_category5: UNAVAILABLE,
  price: validNumber({ value: product.price?.value }),
  quantity: 1,
});

export type ListItem = ReturnType<typeof toListItem>;

interface ListEvent {
  /** As it is shown; it is brought into the form of analytics here. */
  listName: unknown;
  listId: string;
  items: ListItem[];
  screen_name?: string;
}

/** Marks the items of search results, which also name their list. */
const inSearch = (item: ListItem, item_list_name: string) => ({
  ...item,
  item_list_name,
  coupon: UNAVAILABLE,
});

/** Tells what a customer sees or opens in a list. A list without a name, or without a known product, is left out. */
export function sendListEvent(
  eventName: 'view_item_list' | 'select_item',
  { listName, listId, items, ...screen }: ListEvent,
  isSearchResult = false,
): void {
  const item_list_name = validString({ value: listName });
  const known = items.filter(item => validateObj(item, ['item_id']) || validateObj(item, ['item_name']));
  const params = {
    ...screen,
    item_list_name,
    item_list_id: listId,
    event_source: 'sdk-firebase-migracao',
    items: isSearchResult ? known.map(item => inSearch(item, item_list_name)) : known,
  };
  const required = ['item_list_name', 'items', ...(eventName === 'select_item' ? ['item_list_id'] : [])];
  if (validateObj(params, required)) tagifyMiddleware(eventName, params);
}

/** The list of ads among the results of a term. */
export const sponsoredList = (term?: string | null) => ({
  listName: term ? `search - ${term}` : undefined,
  listId: 'produto patrocinado',
});
