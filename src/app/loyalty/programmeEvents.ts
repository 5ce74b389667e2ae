import { AnalyticsService, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';

function send(name: string, eventCategory: string, eventLabel: string, screenName = '/home'): void {
  sendEvent(name, { screenName, eventCategory, eventAction: 'clicou', eventLabel });
}

const profileEvents: Record<string, [name: string, label: string]> = {
  EmbeddedZolt: ['perfil_pre_cadastrar_zolt', 'pre_cadastro_zolt'],
  HomePageZolt: ['perfil_acessar_zolt', 'acessar_zolt'],
  ZoltModalPage: ['perfil_cadastrar_zolt', 'cadastrar_zolt'],
  OneClickPage: ['perfil_cadastrar_zolt', 'cadastrar_zolt'],
};

/** What analytics hears of customers on their way into the loyalty programme. */
export const programmeEvents = {
  registrationKnown(isRegistered: boolean): void {
    const value = isRegistered ? 'cadastro_completo_zolt' : 'pre_cadastro_zolt';
    Container.get(AnalyticsService).setUserProperty('status_cadastro_zolt', value);
  },

  pointsPressed(isRegistered: boolean): void {
    const label = isRegistered ? 'logado_com_cadastro' : 'logado_sem_cadastro';
    send('home_seus_pontos', 'onboarding_zolt', label);
    programmeEvents.registrationKnown(isRegistered);
  },

  joiningPressed: (hasOptedIn: boolean) =>
    send(
      hasOptedIn ? 'zolt_home_cadastrar_pre' : 'zolt_home_cadastrar',
      'fidelizacao',
      'participar_programa',
    ),

  /** The request to join has arrived, or was refused. */
  statusPressed(isReceived: boolean): void {
    const name = isReceived ? 'zolt_oneClick_ver_status' : 'zolt_oneClick_home_negado';
    send(name, 'fidelizacao', 'oneClick_ver_status', '/OneClick');
  },

  /** From the customer's profile to this page of the programme. */
  openedFromProfile(routeName: string): void {
    const event = profileEvents[routeName];
    if (!event) return;
    const [name, eventLabel] = event;
    const params = {
      screenName: '/perfil_configuracoes',
      eventCategory: 'fidelizacao',
      eventAction: 'clicou',
    };
    sendEvent(name, { ...params, eventLabel }, PriorityLevelEvent.LEVEL_ZOLT);
  },
};
