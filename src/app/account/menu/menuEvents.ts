import { AdherenceProvider } from '~/app/adherence/shared';
import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { UserProvider } from '~/app/core/session';

const { LOGIN, MORE, USER_PROPERTIES } = ANALYTICS_STRINGS;

const send = (name: string, params?: object, level?: PriorityLevelEvent) =>
  Container.get(AnalyticsService).sendEvent(name, params, level);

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
    send('screenView', { screenName: screenName() }, PriorityLevelEvent.LEVEL_3);
    send(MORE.OPEN_SCREEN);
  },
  entry: (name: MenuEvent) => () => send(MORE.ENTRY[name]),
  benefits: () => send(MORE.BENEFITS_CLICK, clicked('benvira', 'meus_beneficios')),
  subscriptions(): void {
    send(MORE.SUBSCRIPTIONS_CLICK, clicked(MORE.SUBSCRIPTIONS_CLICK, 'minhas_assinaturas'));
  },
  feedback: () => send(MORE.ENTRY.FEEDBACK, clicked('nss', 'avalie_o_app', screenName())),
  frequentlyBought(): void {
    send('select_content', {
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
    send('select_content', params, PriorityLevelEvent.LEVEL_5);
  },
  adherence(): void {
    const [name, label] = Container.get(AdherenceProvider).state.isAdherence
      ? ['perfil_acessar_adesao', 'acessar_adesao']
      : ['perfil_cadastrar_adesao', 'cadastrar_adesao'];
    send(name, clicked('fidelizacao', label), PriorityLevelEvent.LEVEL_ZOLT);
  },
  loyalty(standing: 'concluido' | 'recebido' | 'recusado'): void {
    send(`perfil_zolt_${standing}`, clicked('fidelizacao', standing), PriorityLevelEvent.LEVEL_ZOLT);
  },
  notificationsSwitched(isOn: boolean): void {
    send(MORE.SETTINGS.SWITCH_PUSH_NOTIFICATION);
    const { NOTIFICATION_ENABLED } = USER_PROPERTIES;
    Container.get(AnalyticsService).setUserProperty(NOTIFICATION_ENABLED, String(isOn));
  },
  locationSwitched: () => send(MORE.SETTINGS.SWITCH_LOCATION),
  login(): void {
    const params = clicked('perfil', 'cadastrar_ou_entrar', '/configuracoes');
    send('configuracoes', params, PriorityLevelEvent.LEVEL_4);
    send(LOGIN.CLICK, { origin: 'more_page' });
  },
  logout: () => send('configuracoes', clicked('menu', 'sair'), PriorityLevelEvent.LEVEL_5),
  logoutAsked: () => send(MORE.LOG_OUT_CLICK),
};
