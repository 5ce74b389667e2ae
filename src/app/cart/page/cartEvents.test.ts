import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import type { CartFragment } from '~/app/data/graphql/operations.generated';
import * as attribution from '~/platform/attribution';
import { backend, startApp } from '~/testing';
import { cartEvents } from './cartEvents';

const product = (sku: number, price: number) => ({
  sku,
  skuString: String(sku),
  name: 'Dipirona',
  categoria: 'Medicamentos',
  subCategoria: 'Dor',
  qty: 2,
  price: { value: price },
  seller: { id: '1', name: 'Calmitov', zqLog: false },
});
const cartOf = (...products: ReturnType<typeof product>[]) =>
  ({ products, subtotal: { value: 31 }, appliedCoupons: [] }) as unknown as CartFragment;

const open = async (cart: CartFragment) => {
  await startApp();
  const sendEvent = jest.spyOn(Container.get(AnalyticsService), 'sendEvent');
  const logEvent = jest.spyOn(attribution, 'logEvent').mockClear();
  cartEvents.opened(cart);
  await new Promise(resolve => setTimeout(resolve, 50));
  const [, started] = sendEvent.mock.calls.find(([name]) => name === 'begin_checkout') ?? [];
  return { started, attributed: logEvent.mock.calls.at(-1)?.[1] };
};

test('tells what the cart holds when it is opened', async () => {
  const { started, attributed } = await open(cartOf(product(1, 10), product(2, 5.5)));
  expect(started).toMatchObject({
    checkout_step: 1,
    items: [{ item_id: '1', item_category: 'Medicamentos/Dor', dimension10: 'ZQ', dimension12: 'n/a' }, {}],
  });
  expect(attributed).toMatchObject({ af_price: '10.00,5.50', af_content_id: '1,2', af_quantity: '2,2' });
  const tagged = backend.operations.find(({ name }) => name === 'Tagging');
  expect(tagged?.variables).toMatchObject({
    brand: 'CALMITOV',
    params: { user_id: null, events: [{ name: 'view_cart', params: { value: 31, currency: 'BRL' } }] },
  });
});

test('an empty cart is opened, but not seen', async () => {
  const { started, attributed } = await open(cartOf());
  expect(started).toMatchObject({ items: [] });
  expect(attributed).toMatchObject({ af_price: '', af_content_id: '' });
  expect(backend.operations.some(({ name }) => name === 'Tagging')).toBe(false);
});
