import { tagifyOptions } from '~/app/core/analytics';
import { sendSearchEvent, setSearchEventOptions } from '~/app/core/search';
import { sponsoredList, toListItem } from '../list-analytics/itemList';
import { listEvents } from '../list-analytics/listEvents';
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

/** What analytics hears of products' cards. */
export const cardEvents = {
  /** The customer opens the product, at the price that its card shows. */
  opened(product: Product, place: CardPlace, isShowPbmPrice: boolean): void {
    const list = getItemListNameAndId(place);
    const programmePrice = isShowPbmPrice ? product.pbm?.minPrice : undefined;
    const shown = { ...product, price: programmePrice?.value ? programmePrice : product.price };
    const position = (place.index ?? 0) + 1 - (place.sponsoredLength ?? 0);
    listEvents.opened({ ...list, items: [toListItem(shown, position)] }, list.listId === 'search');
  },

  /** A sponsored card knows its product and shows it. */
  sponsoredSeen(product: Product, { term, index = 0 }: CardPlace): void {
    listEvents.seen({ ...sponsoredList(term), items: [toListItem(product, index + 1)] });
  },

  /** The customer opens the sponsored product among the suggestions for what they type. */
  suggestionOpened(product: Product, term: string, index: number): void {
    setSearchEventOptions({ search_category: 'suggested_products', search_term: term });
    sendSearchEvent();
    const items = [{ ...toListItem(product, index + 1), discount: product.savingPrice?.value ?? 0 }];
    listEvents.opened({ ...sponsoredList(term), items, screen_name: '/search/' });
  },
};

export const eventSelectItemTrade = cardEvents.opened;
