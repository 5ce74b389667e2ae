import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { ForgotPasswordProvider } from './ForgotPasswordProvider';

/** Tells of a tap on a screen of the recovery. */
export function sendRecoveryEvent(name: string, screenName: string, eventLabel: string): void {
  const recovery = Container.get(ForgotPasswordProvider);
  Container.get(AnalyticsService).sendEvent(recovery.tag(name), {
    screenName: recovery.tag(screenName),
    eventCategory: 'redefinir_senha',
    eventAction: 'clicou',
    eventLabel,
  });
}

/** Tells that a screen of the recovery is shown. */
export function sendRecoveryView(screenName: string, name = 'screenView'): void {
  const recovery = Container.get(ForgotPasswordProvider);
  Container.get(AnalyticsService).sendEvent(name, { screenName: recovery.tag(screenName) });
}
