import { AdherenceProvider } from '~/app/adherence/shared';
import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { UserProvider } from '~/app/core/session';

const { LOGIN, MORE, USER_PROPERTIES } = ANALYTICS_STRINGS;

/** An entry that tells only that it was chosen. */
export type MenuEvent = keyof typeof MORE.ENTRY;

const clicked = (eventCategory: string, eventLabel: string, screenName = '/perfil_configuracoes') => ({
  screenName,
  eventCategory,
  eventAction: 'clicou',
  eventLabel,
});

const screenName = () =>
  Container.get(UserProvider).isLogged() ? '/perfil_configuracoes' : '/configuracoes';

/** What the analytics service learns of the menu. */
export const menuEvents = {
  opened(): void {
    sendEvent('screenView', { screenName: screenName() }, PriorityLevelEvent.LEVEL_3);
    sendEvent(MORE.OPEN_SCREEN);
  },
  entry: (name: MenuEvent) => () => sendEvent(MORE.ENTRY[name]),
  benefits: () => sendEvent(MORE.BENEFITS_CLICK, clicked('benvira', 'meus_beneficios')),
  subscriptions(): void {
    sendEvent(MORE.SUBSCRIPTIONS_CLICK, clicked(MORE.SUBSCRIPTIONS_CLICK, 'minhas_assinaturas'));
  },
  feedback: () => sendEvent(MORE.ENTRY.FEEDBACK, clicked('nss', 'avalie_o_app', screenName())),
  frequentlyBought(): void {
    sendEvent('select_content', {
      screen_name: '/home',
      content_type: 'botao',
      content_id: 'minha conta',
      content_interaction_type: 'clique',
      content_squad: 'martech',
      content_name: 'menu mais minha farmacia',
    });
  },
  offers(): void {
    const params = {
      screenName: '/menu_mais',
      content_type: 'botao',
      content_id: 'Sua_Calmi_Quor',
      content_interaction_type: 'clique',
      content_squad: 'tribo_zivo',
      content_name: 'suas_ofertas',
    };
    sendEvent('select_content', params, PriorityLevelEvent.LEVEL_5);
  },
  adherence(): void {
    const [name, label] = Container.get(AdherenceProvider).state.isAdherence
      ? ['perfil_acessar_adesao', 'acessar_adesao']
      : ['perfil_cadastrar_adesao', 'cadastrar_adesao'];
    sendEvent(name, clicked('fidelizacao', label), PriorityLevelEvent.LEVEL_ZOLT);
  },
  loyalty(standing: 'concluido' | 'recebido' | 'recusado'): void {
    sendEvent(`perfil_zolt_${standing}`, clicked('fidelizacao', standing), PriorityLevelEvent.LEVEL_ZOLT);
  },
  notificationsSwitched(isOn: boolean): void {
    sendEvent(MORE.SETTINGS.SWITCH_PUSH_NOTIFICATION);
    const { NOTIFICATION_ENABLED } = USER_PROPERTIES;
    Container.get(AnalyticsService).setUserProperty(NOTIFICATION_ENABLED, String(isOn));
  },
  locationSwitched: () => sendEvent(MORE.SETTINGS.SWITCH_LOCATION),
  login(): void {
    const params = clicked('perfil', 'cadastrar_ou_entrar', '/configuracoes');
    sendEvent('configuracoes', params, PriorityLevelEvent.LEVEL_4);
    sendEvent(LOGIN.CLICK, { origin: 'more_page' });
  },
  logout: () => sendEvent('configuracoes', clicked('menu', 'sair'), PriorityLevelEvent.LEVEL_5),
  logoutAsked: () => sendEvent(MORE.LOG_OUT_CLICK),
};
