import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { ZoltProvider } from '~/app/loyalty';

/** Leads from the offers into the loyalty programme. Without a name the event tells of a registration. */
export function openProgramme(event?: string): void {
  const zolt = Container.get(ZoltProvider);
  const registration = zolt.state.zoltAppFlag ? 'zolt_zivo_cadastrar_pre' : 'zolt_zivo_cadastrar';
  Container.get(AnalyticsService).sendEvent(event ?? registration, {
    screenName: '/zivo',
    eventCategory: 'fidelizacao',
    eventAction: 'clicou',
    eventLabel: 'participar_programa',
  });
  zolt.setState({ lastScreen: 'zivo' });
  zolt.navigateZolt();
}
