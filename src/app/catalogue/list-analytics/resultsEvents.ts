import {
  ANALYTICS_STRINGS,
  AnalyticsService,
  PriorityLevelEvent,
  tagifyMiddleware,
} from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { sendSearchEvent } from '~/app/core/search';
import { validString } from '~/app/core/validation';
import { getOfferScreenName } from './screenNames';

const { BUY, MORE, SEARCH } = ANALYTICS_STRINGS;
const event_source = 'sdk-firebase-migracao';

function send(name: string, params?: object, level?: PriorityLevelEvent): void {
  Container.get(AnalyticsService).sendEvent(name, params, level);
}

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

/** The moments of the results page that analytics hears of, beside the products themselves. */
export const resultsEvents = {
  termSubmitted(search_term: string, forReminder = false): void {
    if (forReminder) send(MORE.REMINDERS.SEARCH_PRODUCT.SEARCH, { search_term });
    else send(BUY.SEARCH.EXECUTE, { search_term, screenName: '/busca' });
  },

  offerTermSubmitted(zivoCode?: string): void {
    const screenName = getOfferScreenName(zivoCode);
    send('buscar_produto_oferta', { screenName, ...searchEvent('clicou', 'buscar_detalhe_oferta') });
  },

  filterEntryTapped(hasSheets: boolean): void {
    const { LEVEL_4 } = PriorityLevelEvent;
    if (hasSheets) send(SEARCH.ORDER_BY.EVENT, filterEvent(SEARCH.ORDER_BY.EVENT_ACTION_FILTER), LEVEL_4);
    else send('buscar_produto', searchEvent('clicou', 'filtrar'), LEVEL_4);
    send('filtros', { screenName: '/busca', ...searchEvent('clicou', 'filtros') });
    send(BUY.SEARCH.FILTER.CLICK);
  },

  filtersApplied: () => send(SEARCH.ORDER_BY.EVENT, filterEvent(SEARCH.ORDER_BY.EVENT_ACTION_APPLY)),

  sortTapped: () => send('filtros', { screenName: '/busca', ...searchEvent('clicou', 'ordenacao') }),

  /** A search was answered. */
  searched: (term?: string | null) => sendSearchEvent({ search_term: validString({ value: term }) }),

  resultsViewed: () =>
    tagifyMiddleware('screen_view', { screen_name: '/search/', screen_category: 'search', event_source }),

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
    send('buscar_produto', params, PriorityLevelEvent.LEVEL_4);
  },

  nothingFound: (search_term?: string | null) => send(BUY.SEARCH.RESULT.NO_RESULT, { search_term }),
};
