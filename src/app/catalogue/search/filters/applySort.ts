import { ANALYTICS_STRINGS, AnalyticsService, tagifyMiddleware } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { SearchProvider, type Sort } from '~/app/core/search';
import { validString } from '~/app/core/validation';
import type { SheetOption } from './sheetOptions';

export interface SortSheetParams {
  sorts?: readonly Sort[];
  eventCategory?: string;
  term?: string | null;
  onSubmit?: (sort: Sort) => void;
}

/** Puts a sort into force and hands it to the results page. */
export function applySort({ sortParam, description, analytics }: SheetOption, params: SortSheetParams): void {
  const { term, eventCategory, onSubmit } = params;
  const { id, label, ascending, applied } = sortParam;
  Container.get(SearchProvider).setState({ sort: sortParam });
  onSubmit?.({ id, label, ascending, applied });

  const service = Container.get(AnalyticsService);
  if (eventCategory && analytics) {
    const names = ANALYTICS_STRINGS.SEARCH.ORDER_BY;
    service.sendEvent(names.EVENT, {
      screenName: names.SCREEN_NAME,
      eventCategory,
      eventAction: names.EVENT_ACTION_CLICKED,
      eventLabel: analytics.event,
    });
  }
  tagifyMiddleware('sort', {
    screen_name: '/search/',
    sort_by: validString({ value: description }),
    search_term: validString({ value: term }),
    event_source: 'sdk-firebase-migracao',
  });
  service.sendEvent('filtros', {
    screenName: '/busca',
    eventCategory: 'busca',
    eventAction: 'ordenou',
    eventLabel: analytics?.event,
  });
}
