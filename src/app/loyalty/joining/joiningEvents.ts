import { AnalyticsService, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { ZoltOneClickType } from '../codes';
import { ZoltProvider } from '../ZoltProvider';

const { LEVEL_ZOLT } = PriorityLevelEvent;

function send(name: string, eventLabel = name, screenName = '/OneClick'): void {
  const press = { screenName, eventCategory: 'fidelizacao', eventAction: 'clicou', eventLabel };
  sendEvent(name, press);
}

/** What analytics hears of customers who join the programme. */
export const joiningEvents = {
  /** The page for those for whom one tap isn't enough. */
  activationOpened(): void {
    sendEvent('screenView', { screenName: '/zolt/cadastro/quero_participar' }, LEVEL_ZOLT);
    Container.get(AnalyticsService).setUserProperty('status_cadastro_zolt', 'pre_cadastro_zolt');
  },

  activating(): void {
    const press = {
      screenName: 'zolt/cadastro/quero_participar',
      eventCategory: 'cadastro_zolt',
      eventAction: 'clicou',
      eventLabel: 'quero_participar',
    };
    sendEvent('quero_participar', press, LEVEL_ZOLT);
  },

  /** `lastScreen` is where the customer came from. */
  requested: (lastScreen: string) => send(`zolt_oneclick_cadastrar_${lastScreen}`, 'zolt_oneClick_cadastrar'),

  serviceCalled: () => send('oneClick_ligar_central'),
  triedAgain: () => send('oneClick_tentar_novamente'),
  receiptRead: () => send('zolt_oneClick_aguardando_home', 'oneClick_aguardando_home'),
  memberAreaOpened: () => send('zolt_oneClick_areazolt', 'oneClick_areazolt'),

  /** Tells how far the customer had come who closes the page. */
  closed(): void {
    const { statusOneClick, lastScreen } = Container.get(ZoltProvider).state;
    const events = new Map<ZoltOneClickType, [name: string, label: string]>([
      [ZoltOneClickType.RECEIVED, ['zolt_oneClick_aguardando_sair', 'oneClick_aguardando_sair']],
      [ZoltOneClickType.CONCLUDED, ['zolt_oneClick_sair', 'oneClick_sair']],
      [ZoltOneClickType.REGISTER, [`zolt_optin_oneClick_sair_${lastScreen ?? 'home'}`, 'cadastrar_oneClick']],
      [ZoltOneClickType.ERROR, ['zolt_oneClick_error_sair', 'zolt_oneClick_error_sair']],
    ]);
    const event = events.get(statusOneClick);
    if (event) send(...event, '/home');
  },
};
