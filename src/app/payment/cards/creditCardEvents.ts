import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';

const { CHECKOUT, MORE, USER_PROPERTIES } = ANALYTICS_STRINGS;
const { ADD_CLICK, ITEM_CLICK, OPEN_SCREEN } = MORE.CREDIT_CARDS;
const { CHANGE_CLICK, NEW_CLICK } = CHECKOUT.PAYMENT.CREDIT_CARD;

/** What analytics hears of the customer's saved cards. */
export const creditCardEvents = {
  listOpened(): void {
    sendEvent(OPEN_SCREEN);
    sendEvent('screenView', { screenName: '/perfil_configuracoes/cartoes' }, PriorityLevelEvent.LEVEL_6);
  },
  counted(count: number): void {
    Container.get(AnalyticsService).setUserProperty(USER_PROPERTIES.CREDIT_CARD_COUNT, String(count));
  },
  additionBegun: () => sendEvent(ADD_CLICK),
  chosen: () => sendEvent(ITEM_CLICK),
  /** Another card than the saved one is to pay the purchase. */
  otherAsked: () => sendEvent(CHANGE_CLICK),
  newAsked: () => sendEvent(NEW_CLICK),
};
