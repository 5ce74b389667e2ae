/*
 * Sends the events of the results page, from opening it to searching, filtering, paging and
 * tapping a product. Events go out by three ways: sendEvent for the app's own analytics,
 * tagifyMiddleware for the screen view and the paging, and sendAttributionEvent for the
 * attribution service. The functions keep no state of their own, but screenShown sets the shared
 * eventScreen option. ViewItemListWrapper compares that option with '/search/' to decide whether
 * its items are marked as search results, so it has to be set before the list reports.
 */
import {
  ANALYTICS_STRINGS,
  PriorityLevelEvent,
  sendAttributionEvent,
  sendEvent,
  setTagifyOptions,
  tagifyMiddleware,
} from '~/app/core/analytics';
import { sendSearchEvent } from '~/app/core/search';
import { validString } from '~/app/core/validation';
import type { Product } from '../Product';
import { attributionContent } from './attributionContent';
import { getOfferScreenName, toCategorySlug } from './screenNames';

const { BUY, MORE, SEARCH, ZIVO } = ANALYTICS_STRINGS;
/**
 * listEvents writes the same text out for itself, so a change here has to be made there too if the
 * events are to stay alike.
 */
const event_source = 'sdk-firebase-migracao';

/**
 * Only the three event fields; callers add the screenName where they want one.
 */
const searchEvent = (eventAction: string, eventLabel?: string | null) => ({
  eventCategory: 'busca',
  eventAction,
  eventLabel,
});

const filterEvent = (eventLabel: string) => ({
  screenName: SEARCH.ORDER_BY.SCREEN_NAME,
  eventCategory: SEARCH.ORDER_BY.EVENT_CATEGORY,
  eventAction: SEARCH.ORDER_BY.EVENT_ACTION_CLICKED,
  eventLabel,
});

function sendView(screenName: string, level?: PriorityLevelEvent): void {
  sendEvent('screenView', { screenName }, level);
}

/**
 * Built by the caller and passed on unchanged, so its items must already have the form that the
 * event needs.
 */
interface ListedItems {
  screenName: string;
  items: object[];
  item_list: string;
}

/** What analytics hears of the results page. */
export const resultsEvents = {
  /** Commerce events carry this path from now on. */
  screenShown: (eventScreen: string) => setTagifyOptions({ eventScreen }),

  searchViewed: () => sendView('/busca'),
  reminderSearchViewed: () => sendEvent(MORE.REMINDERS.SEARCH_PRODUCT.OPEN_SCREEN),
  categoryViewed: (name: string) => sendView(`/${toCategorySlug(name)}/produtos`, PriorityLevelEvent.LEVEL_3),

  // The number before the first "_" picks the screen: "27_10" gives
  // "/ofertas/super_ofertas/detalhe_oferta", and an unknown number leaves the middle part out.
  offerViewed(zivoCode: string): void {
    sendView(getOfferScreenName(zivoCode), PriorityLevelEvent.LEVEL_1);
    sendEvent(ZIVO.ZIVO_DETAIL.OPEN_SCREEN, { zivoCode });
  },

  /** A term has found products that weren't listed before. */
  productsFound(list: ListedItems, products: readonly Product[], af_search_string?: string | null): void {
    sendEvent('view_search_results', list);
    // Both lists are joined texts cut at 115 characters, so the last entry may be incomplete. They
    // are made once and shared by the two events below.
    const { af_content_list, af_content_type } = attributionContent(products);
    // Nobody waits for the attribution events; void marks that the page goes on without their
    // result.
    void sendAttributionEvent('af_search', { screenName: '/busca', af_search_string, af_content_list });
    void sendAttributionEvent('af_list_view', { af_content_list, af_content_type, screenName: '/compra' });
  },

  /** The same without a term. */
  productsListed: (list: ListedItems) => sendEvent('view_item_list', list, PriorityLevelEvent.LEVEL_5),

  /** The attribution service counts offers' and categories' lists as seen. */
  listAttributed(products: readonly Product[], categoryName?: string): void {
    // Unlike productsFound, this gives the first product's category alone as the type, and
    // undefined for an empty list. Without a category name, as for an offer, screenName is
    // undefined too.
    void sendAttributionEvent('af_list_view', {
      screenName: categoryName && `/${toCategorySlug(categoryName)}/produtos`,
      af_content_list: attributionContent(products).af_content_list,
      af_content_type: products[0]?.categoria,
    });
  },

  /** The customer opens a product; what its own region says of it follows. */
  productOpened(
    { sku, skuString }: Product,
    list: ListedItems,
    accelerator?: { zoltAcceleratorId?: number | string | null },
  ): void {
    // The accelerator does two things here: its presence changes the origin, and its fields are
    // spread into the event. When it is undefined, the spread adds nothing.
    sendEvent(BUY.PRODUCT.CLICK, {
      sku: sku || skuString,
      productDetails_eventOrigin: accelerator ? 'zolt_accelerator_catalog' : 'search_result',
      ...accelerator,
    });
    sendEvent('select_content', list);
  },
  productViewed: (item: object) => sendEvent('view_item', { screenName: '/produto', items: [item] }),

  /** The back end's banners over a category's products. */
  campaignsSeen(campaigns: readonly { campaignId: string | number; title?: string | null }[]): void {
    // Slots count from 0, so the first banner is "slot-0".
    const items = campaigns.map(({ campaignId, title }, position) => ({
      item_id: campaignId,
      item_name: title,
      creative_name: 'banner-carrossel-buy',
      creative_slot: `slot-${position}`,
    }));
    // A category without campaigns sends no event rather than an empty list.
    if (items.length > 0) sendEvent('view_item_list', { items }, PriorityLevelEvent.LEVEL_5);
  },

  termSubmitted(search_term: string, forReminder = false): void {
    if (forReminder) sendEvent(MORE.REMINDERS.SEARCH_PRODUCT.SEARCH, { search_term });
    else sendEvent(BUY.SEARCH.EXECUTE, { search_term, screenName: '/busca' });
  },

  // Without a code the screen is "/ofertas/detalhe_oferta".
  offerTermSubmitted(zivoCode?: string): void {
    const screenName = getOfferScreenName(zivoCode);
    sendEvent('buscar_produto_oferta', { screenName, ...searchEvent('clicou', 'buscar_detalhe_oferta') });
  },

  filterEntryTapped(hasSheets: boolean): void {
    const { LEVEL_4 } = PriorityLevelEvent;
    // Only this first event depends on hasSheets; the two after it go out in either case, so one
    // tap makes three events.
    if (hasSheets)
      sendEvent(SEARCH.ORDER_BY.EVENT, filterEvent(SEARCH.ORDER_BY.EVENT_ACTION_FILTER), LEVEL_4);
    else sendEvent('buscar_produto', searchEvent('clicou', 'filtrar'), LEVEL_4);
    sendEvent('filtros', { screenName: '/busca', ...searchEvent('clicou', 'filtros') });
    sendEvent(BUY.SEARCH.FILTER.CLICK);
  },

  filtersApplied: () => sendEvent(SEARCH.ORDER_BY.EVENT, filterEvent(SEARCH.ORDER_BY.EVENT_ACTION_APPLY)),

  quickFilterTapped: (name: string) =>
    sendEvent('filtros', { screenName: '/busca', ...searchEvent('filtrou_diretamente', name) }),

  sortTapped: () => sendEvent('filtros', { screenName: '/busca', ...searchEvent('clicou', 'ordenacao') }),

  /** A search was answered. */
  searched: (term?: string | null) => sendSearchEvent({ search_term: validString({ value: term }) }),

  resultsViewed: () =>
    tagifyMiddleware('screen_view', { screen_name: '/search/', screen_category: 'search', event_source }),

  // Pages are passed counting from 0 and told counting from 1: page 0 with a window of 20 gives
  // "navegou_pagina_1" and "visualizou_20_itens".
  pageLoaded(page: number, window: number, term?: string | null): void {
    const validate = [page, window, term];
    tagifyMiddleware('pagination', {
      screen_name: '/search/',
      action: validString({ value: `navegou_pagina_${page + 1}`, validate }),
      itens_per_page: validString({ value: `visualizou_${window}_itens`, validate }),
      search_term: validString({ value: term, validate }),
      event_source,
    });
  },

  firstResult(term?: string | null): void {
    const params = { screenName: '/busca', ...searchEvent('preencheu', term) };
    sendEvent('buscar_produto', params, PriorityLevelEvent.LEVEL_4);
  },

  nothingFound: (search_term?: string | null) => sendEvent(BUY.SEARCH.RESULT.NO_RESULT, { search_term }),
};
