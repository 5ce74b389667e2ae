import { ANALYTICS_STRINGS, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';

const { HOME, MORE } = ANALYTICS_STRINGS;
const { REMINDERS } = MORE;

/** What analytics hears of reminders to buy a medicine again. */
export const reminderEvents = {
  listShown(): void {
    sendEvent(REMINDERS.OPEN_SCREEN);
    sendEvent('screenView', { screenName: '/perfil_configuracoes/lembretes' }, PriorityLevelEvent.LEVEL_6);
  },
  newWanted: () => sendEvent(REMINDERS.CREATE_CLICK),
  opened: () => sendEvent(REMINDERS.DETAIL_CLICK),
  productOpened: () => sendEvent(REMINDERS.BUY_ONLINE_CLICK),
  storesOpened: () => sendEvent(REMINDERS.SEE_STORES_CLICK),

  newWantedAtHome: () => sendEvent(HOME.REMINDER.LINK_CLICK),
  openedAtHome: () => sendEvent(HOME.REMINDER.LIST_ITEM_CLICK),

  created(productName?: string | null): void {
    sendEvent('screenView', { screenName: ' /perfil_configuracoes/lembretes/criar_lembrete' });
    const event = { eventCategory: 'lembrete', eventAction: 'clicou', eventLabel: productName };
    sendEvent('criar_lembrete', event, PriorityLevelEvent.LEVEL_3);
  },
  shown: () => sendEvent(REMINDERS.DETAIL.OPEN_SCREEN),
  changed: () => sendEvent(REMINDERS.DETAIL.SUBMIT_CLICK),
  removed: () => sendEvent(REMINDERS.DETAIL.REMOVE_CLICK),
};
