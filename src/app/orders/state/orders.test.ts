import { Container } from '~/app/core/container';
import { query } from '~/app/core/graphql';
import { backend, startApp } from '~/testing';
import { CancellationFlow, findCancellation } from '../cancellation/flow';
import { mapOrderSummary } from './mapOrderSummary';
import type { Order } from './Order';
import { OrderProvider } from './OrderProvider';
import { getBannerImageStatus } from './orderStatus';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };
let orders: Order[];
const withTitle = (title: string) => {
  const order = orders.find(({ currentStatus }) => currentStatus.title === title);
  if (!order) throw new Error(`No order is "${title}"`);
  return order;
};

beforeEach(async () => {
  await startApp({ customer });
  orders = (await query('list-order', { pagination: { page: 0, window: 20 } }))?.listOrder.orders ?? [];
});

test('says how each order stands', () => {
  const provider = Container.get(OrderProvider);
  const tag = (title: string) => provider.getTagStatus(withTitle(title));
  expect(tag('Aguardando Pagamento')).toEqual({ color: 'info', text: 'Aguardando\npagamento' });
  expect(tag('Em Transporte')).toEqual({ color: 'success', text: 'Processo de entrega' });
  expect(tag('Pedido Cancelado')).toEqual({ color: 'danger', text: 'Pedido cancelado' });
  expect(getBannerImageStatus(withTitle('Aguardando Pagamento')).title).toMatch(/^Depois do pagamento/);
  const parts = [withTitle('Em Transporte'), withTitle('Em Transporte')];
  expect(provider.getTagStatus({ ...withTitle('Em Transporte'), childrenOrder: parts })).toBeUndefined();
});

test('a forecast without an offset is São Paulo’s time', () => {
  const order = withTitle('Em Transporte');
  if (!order.shipping) throw new Error('It is delivered');
  const shipping = { ...order.shipping, deadline: 0, deliveryForecast: '2026-12-30T14:30:00' };
  expect(getBannerImageStatus({ ...order, shipping }).title).toMatch(/14:30$/);
});

test('an order in progress stays known when a later question fails', async () => {
  const provider = Container.get(OrderProvider);
  await provider.hasOrderPending();
  expect(provider.state.hasOrderInProgress).toBe(true);

  backend.misbehave({ operation: 'ListOrder', kind: 'error' });
  await provider.hasOrderPending();
  expect(provider.state.hasOrderInProgress).toBe(true);
});

test.each<[string, Partial<Order['products'][number]>, object]>([
  ['Em Separação', {}, { flow: CancellationFlow.CANCELAMENTO, showBanner: false }],
  ['Em Transporte', {}, { flow: CancellationFlow.DEVOLUCAO_NFE, showBanner: true }],
  ['Em Separação', { codTarja: 3 }, { flow: CancellationFlow.DEVOLUCAO_NFE, showBanner: false }],
  [
    'Em Separação',
    { codTarja: 3, cdSubCategoria: 573 },
    { productsType: 'ProductHybrid', flow: CancellationFlow.DEVOLUCAO_NFE },
  ],
])('an order %s with %p is cancelled or returned the right way', (title, product, expected) => {
  const order = withTitle(title);
  const products = order.products.map(line => ({ ...line, ...product }));
  expect(findCancellation({ ...order, products })).toMatchObject(expected);
});

test('an order from another seller is never cancelled once it has left', () => {
  const order = withTitle('Em Transporte');
  const notInvoiced = order.statusHistoryV2.filter(({ title }) => title !== 'Nota fiscal emitida');
  const seller = order.seller && { ...order.seller, id: '102' };
  expect(findCancellation({ ...order, seller, statusHistoryV2: notInvoiced })).toMatchObject({
    flow: CancellationFlow.DEVOLUCAO,
    showBanner: false,
    productsType: 'ProductHybrid',
  });
});

test.each([
  [{ totalBonusPaymentMethod: 'R$ 0,00', totalCouponItemLevelDiscount: 'R$ 5,00' }, 'R$ 5,00'],
  [{ totalBonusPaymentMethod: 'R$ 2,00', totalCouponItemLevelDiscount: 'R$ 5,00' }, 'R$ 2,00'],
  [{ totalBonusPaymentMethod: null, totalCouponItemLevelDiscount: 'R$ 5,00' }, undefined],
])('of the discounts %p the summary shows %p', (discounts, price) => {
  const rows = mapOrderSummary({ ...withTitle('Entregue'), ...discounts });
  expect(rows.find(({ title }) => title === 'Cupom')?.price).toBe(price);
  expect(rows.map(({ title }) => title).filter(title => title !== 'Cupom')).toEqual([
    'Subtotal',
    'Frete',
    'Total',
  ]);
});
