import { AnalyticsService, PriorityLevelEvent, tagifyMiddleware } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { validString } from '~/app/core/validation';
import type { Filter } from './filterModel';

export function reportAppliedFilters(selection: readonly Filter[], term?: string | null): void {
  const analytics = Container.get(AnalyticsService);
  analytics.sendEvent(
    'filtrar_produto',
    { screenName: '/filtrar', eventCategory: 'filtrar', eventAction: 'clicou', eventLabel: 'aplicar' },
    PriorityLevelEvent.LEVEL_4,
  );
  for (const { label } of selection) {
    tagifyMiddleware('filter', {
      screen_name: '/search/',
      filter_by: validString({ value: label }),
      search_term: validString({ value: term }),
      event_source: 'sdk-firebase-migracao',
    });
  }
  analytics.sendEvent('interaction', {
    screenName: '/busca',
    eventCategory: 'busca',
    eventAction: 'clicou',
    eventLabel: 'aplicar_filtro',
  });
}
