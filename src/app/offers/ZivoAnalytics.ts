import { AnalyticsService, PriorityLevelEvent } from '../core/analytics';
import { Container } from '../core/container';

/** What analytics learns about the offers. */
export class ZivoAnalytics {
  handleTabHomeOffer(): void {
    const press = {
      screenName: '/home',
      eventCategory: 'zivo',
      eventAction: 'clicou',
      eventLabel: 'ofertas_rodape',
    };
    Container.get(AnalyticsService).sendEvent('clique_rodape', press, PriorityLevelEvent.LEVEL_5);
  }
}
