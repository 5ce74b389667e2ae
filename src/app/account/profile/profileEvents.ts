import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';

const { ACCOUNT, CHANGE_PASSWORD } = ANALYTICS_STRINGS.MORE;

const send: AnalyticsService['sendEvent'] = (...event) => Container.get(AnalyticsService).sendEvent(...event);

/** What analytics hears of the customer's own data and password. */
export const profileEvents = {
  submitted: () => send(ACCOUNT.UPDATE_CLICK),
  passwordPageOpened(): void {
    send(CHANGE_PASSWORD.OPEN_SCREEN);
    const screenName = '/perfil_configuracoes/alterar_senha';
    send('screenView', { screenName }, PriorityLevelEvent.LEVEL_6);
  },
  passwordSubmitted: () => send(CHANGE_PASSWORD.SUBMIT_CLICK),
};
