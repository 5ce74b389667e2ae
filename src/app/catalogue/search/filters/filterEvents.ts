import { ANALYTICS_STRINGS, PriorityLevelEvent, sendEvent, tagifyMiddleware } from '~/app/core/analytics';
import { removeSpecialCaracters } from '~/app/core/format';
import { validString } from '~/app/core/validation';
import type { Filter } from './filterModel';
import type { SheetOption } from './sheetOptions';

const { ORDER_BY } = ANALYTICS_STRINGS.SEARCH;
const { FILTER } = ANALYTICS_STRINGS.BUY.SEARCH;
const { LEVEL_4 } = PriorityLevelEvent;

const ordering = (eventCategory: string, eventAction: string, eventLabel: string) => ({
  screenName: ORDER_BY.SCREEN_NAME,
  eventCategory,
  eventAction,
  eventLabel,
});

const inSearch = (eventAction: string, eventLabel?: string) => ({
  screenName: '/busca',
  eventCategory: 'busca',
  eventAction,
  eventLabel,
});

const sendCommerce = (name: string, params: object, term?: string | null) =>
  tagifyMiddleware(name, {
    screen_name: '/search/',
    ...params,
    search_term: validString({ value: term }),
    event_source: 'sdk-firebase-migracao',
  });

/** What analytics hears when a search is narrowed and sorted. */
export const filterEvents = {
  pageViewed(): void {
    sendEvent(FILTER.OPEN_SCREEN);
    sendEvent('screenView', { screenName: '/filtrar' }, LEVEL_4);
  },

  /** The customer looks for a value within a group. */
  valueSearched: (text: string) =>
    sendEvent(
      ORDER_BY.EVENT,
      ordering(ORDER_BY.EVENT_CATEGORY_SEARCH_FILTER, ORDER_BY.EVENT_ACTION_FILLED, text),
      LEVEL_4,
    ),

  valueChosen: (group: string) =>
    sendEvent('interaction', inSearch('filtrou', removeSpecialCaracters(group).toLowerCase())),

  cleared: () =>
    sendEvent(
      ORDER_BY.EVENT,
      ordering(ORDER_BY.EVENT_CATEGORY, ORDER_BY.EVENT_ACTION_CLICKED, ORDER_BY.EVENT_ACTION_CLEAN_FILTER),
    ),

  applied(selection: readonly Filter[], term?: string | null): void {
    const press = { eventCategory: 'filtrar', eventAction: 'clicou', eventLabel: 'aplicar' };
    sendEvent('filtrar_produto', { screenName: '/filtrar', ...press }, LEVEL_4);
    for (const { label } of selection) {
      sendCommerce('filter', { filter_by: validString({ value: label }) }, term);
    }
    sendEvent('interaction', inSearch('clicou', 'aplicar_filtro'));
  },

  sorted({ description, analytics }: SheetOption, term?: string | null, eventCategory?: string): void {
    if (eventCategory && analytics) {
      sendEvent(ORDER_BY.EVENT, ordering(eventCategory, ORDER_BY.EVENT_ACTION_CLICKED, analytics.event));
    }
    sendCommerce('sort', { sort_by: validString({ value: description }) }, term);
    sendEvent('filtros', inSearch('ordenou', analytics?.event));
  },
};
