import { dimensionsSellerAnalytics } from '~/app/core/address';
import {
  ANALYTICS_STRINGS,
  AnalyticsService,
  PriorityLevelEvent,
  sendAttributionEvent,
} from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { LocalDataSource } from '~/app/core/storage';
import type { LoginItem } from './loginParams';

const { FORGOT_PASSWORD_CLICK, SIGN_IN, SIGN_UP } = ANALYTICS_STRINGS.LOGIN;
const screenName = '/login';

const send: AnalyticsService['sendEvent'] = (...event) => Container.get(AnalyticsService).sendEvent(...event);

function toEventItem({ sku, skuString, seller, ...item }: LoginItem) {
  const [dimension10, dimension16, dimension17] = dimensionsSellerAnalytics(seller?.id, seller?.name);
  return {
    item_id: sku ? String(sku) : skuString,
    item_name: item.name,
    item_category: `${item.categoria}/${item.subCategoria}`,
    item_brand: item.brand,
    quantity: item.qty,
    price: item.price?.value,
    dimension10,
    dimension16,
    dimension17,
  };
}

/** What analytics and the attribution service hear of a login. */
export const loginEvents = {
  /** With the cart's items when it interrupts a purchase. */
  opened(items?: readonly LoginItem[]): void {
    if (items) {
      const step = { screenName: '/funil_compra/login', checkout_step: 2 };
      send('checkout_progress', { ...step, items: items.map(toEventItem) });
    }
    send('screenView', { screenName });
  },
  signUpChosen: () => send(SIGN_UP.OPEN_SCREEN),
  passwordForgotten: () => send(FORGOT_PASSWORD_CLICK),
  submitted(): void {
    const click = { eventCategory: 'login', eventAction: 'clicou', eventLabel: 'entrar' };
    send('login_entrar', { screenName, ...click }, PriorityLevelEvent.LEVEL_1);
  },
  succeeded(): void {
    send(SIGN_IN.SUCCESS);
    void sendAttributionEvent('af_login', { screenName });
  },
  /** On the identity service's own page */
  async succeededOutside(): Promise<void> {
    const af_id = (await Container.get(LocalDataSource).get<string>('appsFlyerUID')) ?? '';
    send(SIGN_IN.SUCCESS);
    send('af_login', { screenName, af_id }, PriorityLevelEvent.LEVEL_2);
  },
  failed: (failure?: Error) => send(SIGN_IN.FAIL, { error: JSON.stringify(failure) }),
};
