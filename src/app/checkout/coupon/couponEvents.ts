import { ANALYTICS_STRINGS, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';

const { CART, COUPON_EVENTS } = ANALYTICS_STRINGS;
const clicked = { eventAction: 'clicou' };

const report = ({ EVENT_NAME, PARAMS }: { EVENT_NAME: string; PARAMS: object }) =>
  sendEvent(EVENT_NAME, PARAMS);

/** What analytics hears of coupons in the checkout. */
export const couponEvents = {
  wanted(): void {
    const event = { eventCategory: 'cupom_de_desconto', ...clicked, eventLabel: 'adicionar_cupom' };
    sendEvent('resumo_compra', { screenName: '/funil_compra/entrega', ...event }, PriorityLevelEvent.LEVEL_2);
  },

  formShown: () => report(COUPON_EVENTS.SCREEN_VIEW),
  codeSent(): void {
    sendEvent(CART.ADD_COUPON_CLICK);
    report(COUPON_EVENTS.ADD);
  },
  applied: () => report(COUPON_EVENTS.SUCCESS),
  failed: (message: string) => report(COUPON_EVENTS.ERROR(message)),

  removed: () => sendEvent(CART.REMOVE_COUPON_CLICK),
  /** The one that the brand itself gives. */
  ownRemoved(): void {
    const event = { eventCategory: 'cupom_no_checkout', ...clicked, eventLabel: 'remover' };
    sendEvent('cupom_no_checkout', { screenName: 'cesta', ...event }, PriorityLevelEvent.LEVEL_COUPON);
  },
};
