import { ANALYTICS_STRINGS, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';

const { ACCOUNT, CHANGE_PASSWORD } = ANALYTICS_STRINGS.MORE;

/** What analytics hears of the customer's own data and password. */
export const profileEvents = {
  submitted: () => sendEvent(ACCOUNT.UPDATE_CLICK),
  passwordPageOpened(): void {
    sendEvent(CHANGE_PASSWORD.OPEN_SCREEN);
    const screenName = '/perfil_configuracoes/alterar_senha';
    sendEvent('screenView', { screenName }, PriorityLevelEvent.LEVEL_6);
  },
  passwordSubmitted: () => sendEvent(CHANGE_PASSWORD.SUBMIT_CLICK),
};
