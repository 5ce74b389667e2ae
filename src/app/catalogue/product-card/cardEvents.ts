import { tagifyOptions } from '~/app/core/analytics';
import { sendListEvent, sponsoredList, toListItem } from '../list-analytics/itemList';
import type { Product } from '../Product';

export interface CardPlace {
  screenName?: string;
  showCaseTitle?: string;
  term?: string | null;
  isSponsored?: boolean;
  /** Position in the list, from 0, sponsored places included. */
  index?: number;
  /** How many sponsored places stand before the products. */
  sponsoredLength?: number;
}

const lastSegment = (path: string) => path.split('/').filter(Boolean).at(-1);

/** The list that a card stands in, by the screens around it. */
export function getItemListNameAndId({ screenName = '', showCaseTitle, term, isSponsored }: CardPlace) {
  const { eventScreen, itemListNameEventSearch } = tagifyOptions;
  if (screenName.includes('compra')) return { listName: showCaseTitle, listId: 'vitrine' };
  if (eventScreen.includes('/category/')) return { listName: lastSegment(eventScreen), listId: 'categoria' };
  if (screenName.includes('colecao')) return { listName: lastSegment(eventScreen), listId: 'colecao' };
  if (eventScreen !== '/search/') return { listName: showCaseTitle, listId: 'vitrine' };
  if (isSponsored) return sponsoredList(term);
  return { listName: itemListNameEventSearch, listId: 'search' };
}

/** The customer opens the product from its card, at the price that the card shows. */
export function eventSelectItemTrade(product: Product, place: CardPlace, isShowPbmPrice: boolean): void {
  const list = getItemListNameAndId(place);
  const programmePrice = isShowPbmPrice ? product.pbm?.minPrice : undefined;
  const shown = { ...product, price: programmePrice?.value ? programmePrice : product.price };
  const position = (place.index ?? 0) + 1 - (place.sponsoredLength ?? 0);
  sendListEvent('select_item', { ...list, items: [toListItem(shown, position)] }, list.listId === 'search');
}

/** A sponsored card knows its product and shows it. */
export function eventViewSponsoredProduct(product: Product, { term, index = 0 }: CardPlace): void {
  sendListEvent('view_item_list', { ...sponsoredList(term), items: [toListItem(product, index + 1)] });
}
