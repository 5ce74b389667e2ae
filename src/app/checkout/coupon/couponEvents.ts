import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';

const { CART, COUPON_EVENTS } = ANALYTICS_STRINGS;
const clicked = { eventAction: 'clicou' };

const send = (name: string, params?: object, level?: PriorityLevelEvent) =>
  Container.get(AnalyticsService).sendEvent(name, params, level);

const report = ({ EVENT_NAME, PARAMS }: { EVENT_NAME: string; PARAMS: object }) => send(EVENT_NAME, PARAMS);

/** What analytics hears of coupons in the checkout. */
export const couponEvents = {
  wanted(): void {
    const event = { eventCategory: 'cupom_de_desconto', ...clicked, eventLabel: 'adicionar_cupom' };
    send('resumo_compra', { screenName: '/funil_compra/entrega', ...event }, PriorityLevelEvent.LEVEL_2);
  },

  formShown: () => report(COUPON_EVENTS.SCREEN_VIEW),
  codeSent(): void {
    send(CART.ADD_COUPON_CLICK);
    report(COUPON_EVENTS.ADD);
  },
  applied: () => report(COUPON_EVENTS.SUCCESS),
  failed: (message: string) => report(COUPON_EVENTS.ERROR(message)),

  removed: () => send(CART.REMOVE_COUPON_CLICK),
  /** The one that the brand itself gives. */
  ownRemoved(): void {
    const event = { eventCategory: 'cupom_no_checkout', ...clicked, eventLabel: 'remover' };
    send('cupom_no_checkout', { screenName: 'cesta', ...event }, PriorityLevelEvent.LEVEL_COUPON);
  },
};
