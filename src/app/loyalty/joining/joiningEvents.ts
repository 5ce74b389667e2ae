import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { ZoltOneClickType } from '../codes';
import { ZoltProvider } from '../ZoltProvider';

export function tellJoining(name: string, eventLabel = name, screenName = '/OneClick'): void {
  Container.get(AnalyticsService).sendEvent(name, {
    screenName,
    eventCategory: 'fidelizacao',
    eventAction: 'clicou',
    eventLabel,
  });
}

/** How far the customer had come who closes the page. */
export function tellClosed(): void {
  const { statusOneClick, lastScreen } = Container.get(ZoltProvider).state;
  const events = new Map<ZoltOneClickType, [name: string, label: string]>([
    [ZoltOneClickType.RECEIVED, ['zolt_oneClick_aguardando_sair', 'oneClick_aguardando_sair']],
    [ZoltOneClickType.CONCLUDED, ['zolt_oneClick_sair', 'oneClick_sair']],
    [ZoltOneClickType.REGISTER, [`zolt_optin_oneClick_sair_${lastScreen ?? 'home'}`, 'cadastrar_oneClick']],
    [ZoltOneClickType.ERROR, ['zolt_oneClick_error_sair', 'zolt_oneClick_error_sair']],
  ]);
  const event = events.get(statusOneClick);
  if (event) tellJoining(...event, '/home');
}
