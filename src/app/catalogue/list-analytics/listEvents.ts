import { tagifyMiddleware } from '~/app/core/analytics';
import { validateObj, validString } from '~/app/core/validation';
import type { Product } from '../Product';
import { type ListItem, toListItem } from './itemList';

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
  coupon: 'nao disponivel',
});

/** A list without a name, or without a known product, is left out. */
function send(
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

/** What a customer sees and opens in the lists of products. */
export const listEvents = {
  seen: (list: ListEvent, isSearchResult?: boolean) => send('view_item_list', list, isSearchResult),

  opened: (list: ListEvent, isSearchResult?: boolean) => send('select_item', list, isSearchResult),

  /** Products at these places of a row have come into view. */
  showcaseSeen(listName: string | undefined, products: readonly Product[], positions: number[]): void {
    const items = positions.flatMap(position => {
      const product = products[position];
      return product ? toListItem(product, position + 1) : [];
    });
    send('view_item_list', { listName, listId: 'vitrine', items });
  },
};
