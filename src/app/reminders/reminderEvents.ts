import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';

const { HOME, MORE } = ANALYTICS_STRINGS;
const { REMINDERS } = MORE;

const send = (name: string, params?: object, level?: PriorityLevelEvent) =>
  Container.get(AnalyticsService).sendEvent(name, params, level);

/** What analytics hears of reminders to buy a medicine again. */
export const reminderEvents = {
  listShown(): void {
    send(REMINDERS.OPEN_SCREEN);
    send('screenView', { screenName: '/perfil_configuracoes/lembretes' }, PriorityLevelEvent.LEVEL_6);
  },
  newWanted: () => send(REMINDERS.CREATE_CLICK),
  opened: () => send(REMINDERS.DETAIL_CLICK),
  productOpened: () => send(REMINDERS.BUY_ONLINE_CLICK),
  storesOpened: () => send(REMINDERS.SEE_STORES_CLICK),

  newWantedAtHome: () => send(HOME.REMINDER.LINK_CLICK),
  openedAtHome: () => send(HOME.REMINDER.LIST_ITEM_CLICK),

  created(productName?: string | null): void {
    send('screenView', { screenName: ' /perfil_configuracoes/lembretes/criar_lembrete' });
    const event = { eventCategory: 'lembrete', eventAction: 'clicou', eventLabel: productName };
    send('criar_lembrete', event, PriorityLevelEvent.LEVEL_3);
  },
  shown: () => send(REMINDERS.DETAIL.OPEN_SCREEN),
  changed: () => send(REMINDERS.DETAIL.SUBMIT_CLICK),
  removed: () => send(REMINDERS.DETAIL.REMOVE_CLICK),
};
