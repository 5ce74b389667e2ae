import { dimensionsSellerAnalytics } from '~/app/core/address';
import { ANALYTICS_STRINGS, PriorityLevelEvent, sendAttributionEvent, sendEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { LocalDataSource } from '~/app/core/storage';
import type { LoginItem } from './loginParams';

const { FORGOT_PASSWORD_CLICK, SIGN_IN, SIGN_UP } = ANALYTICS_STRINGS.LOGIN;
const screenName = '/login';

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
      sendEvent('checkout_progress', { ...step, items: items.map(toEventItem) });
    }
    sendEvent('screenView', { screenName });
  },
  signUpChosen: () => sendEvent(SIGN_UP.OPEN_SCREEN),
  passwordForgotten: () => sendEvent(FORGOT_PASSWORD_CLICK),
  submitted(): void {
    const click = { eventCategory: 'login', eventAction: 'clicou', eventLabel: 'entrar' };
    sendEvent('login_entrar', { screenName, ...click }, PriorityLevelEvent.LEVEL_1);
  },
  succeeded(): void {
    sendEvent(SIGN_IN.SUCCESS);
    void sendAttributionEvent('af_login', { screenName });
  },
  /** On the identity service's own page */
  async succeededOutside(): Promise<void> {
    const af_id = (await Container.get(LocalDataSource).get<string>('appsFlyerUID')) ?? '';
    sendEvent(SIGN_IN.SUCCESS);
    sendEvent('af_login', { screenName, af_id }, PriorityLevelEvent.LEVEL_2);
  },
  failed: (failure?: Error) => sendEvent(SIGN_IN.FAIL, { error: JSON.stringify(failure) }),
};
