import { Container } from '~/app/core/container';
import { dataOf, query } from '~/app/core/graphql';
import { backend, startApp } from '~/testing';
import { CancellationFlow, findCancellation } from '../cancellation/findCancellation';
import { mapOrderSummary } from './mapOrderSummary';
import type { Order } from './Order';
import { OrderProvider } from './OrderProvider';
import { getBannerImageStatus } from './orderStatus';
import { refundTexts } from './refund';
import { type Cancellation, hasOpenLink, standingOf, stateOfPart } from './standingOf';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };
let orders: Order[];
const withTitle = (title: string) => {
  const order = orders.find(({ currentStatus }) => currentStatus.title === title);
  if (!order) throw new Error(`No order is "${title}"`);
  return order;
};

beforeEach(async () => {
  await startApp({ customer });
  orders = dataOf(await query('list-order', { pagination: { page: 0, window: 20 } })).listOrder.orders;
});

const past = '2020-01-01T10:00:00Z';
const future = '2100-01-01T10:00:00Z';
const pix = (expirationDate: string) => ({
  type: 'pix',
  title: 'Pix',
  pix: { qrCodeData: 'código', expirationDate },
});
const link = (expirationDate: string) => ({
  type: 'payment_link',
  title: 'Link',
  paymentLink: { url: 'https://pagar.example', expirationDate, linkStatus: 'active' },
});

test.each<[string, Partial<Order['payment']>, Cancellation | undefined, string, object, RegExp]>([
  ['Aguardando Pagamento', {}, undefined, 'unpaid', { color: 'info' }, /^Depois do pagamento/],
  ['Aguardando Pagamento', {}, 'asked', 'cancelling', { color: 'info' }, /^Estamos cancelando/],
  ['Aguardando Pagamento', {}, 'made', 'cancelled', { color: 'danger' }, /^Pedido cancelado$/],
  ['Aguardando Pagamento', pix(future), undefined, 'unpaid', { color: 'info' }, /^Depois do pagamento/],
  ['Aguardando Pagamento', pix(past), undefined, 'expired', { color: 'danger' }, /^O prazo para pagar/],
  ['Aguardando Pagamento', link(past), undefined, 'expired', { color: 'danger' }, /^O prazo para pagar/],
  // Paid, so the time that its code had doesn't matter.
  ['Em Transporte', pix(past), undefined, 'underWay', { color: 'success' }, /^Entrega em até 2 dias/],
  ['Pronto para retirada', {}, undefined, 'ready', { color: 'success' }, /^Pronto para retirada$/],
  ['Entregue', {}, undefined, 'arrived', { text: 'Entregue' }, /^Pedido entregue$/],
  ['Pedido Cancelado', pix(past), undefined, 'cancelled', { color: 'danger' }, /^Pedido cancelado$/],
])('an order "%s" with %j, its cancellation %s, is %s', (title, payment, cancellation, state, tag, head) => {
  const order = withTitle(title);
  const standing = standingOf({ ...order, payment: { ...order.payment, ...payment } }, { cancellation });
  expect(standing.state).toBe(state);
  expect(Boolean(standing.help)).toBe(['unpaid', 'expired', 'underWay', 'ready'].includes(state));
  expect(Container.get(OrderProvider).getTagStatus(order, standing.state)).toMatchObject(tag);
  expect(getBannerImageStatus(order, standing.state).title).toMatch(head);
});

test('what was fetched from a store can be given back, and cancelled no more', () => {
  const order = withTitle('Entregue');
  const currentStatus = { ...order.currentStatus, title: 'Pedido retirado' };
  expect(standingOf({ ...order, currentStatus })).toMatchObject({
    state: 'arrived',
    help: { flow: CancellationFlow.DEVOLUCAO_NFE },
  });
});

test('a link that is open asks for the money of an order that was to be paid otherwise, but never twice', () => {
  const order = withTitle('Aguardando Pagamento');
  const payment = { ...order.payment, ...link(future), type: 'esmart_creditcard' };
  expect(hasOpenLink({ ...order, payment }, 'unpaid')).toBe(true);
  expect(hasOpenLink({ ...order, payment }, 'cancelled')).toBe(false);
  const paymentLink = { ...link(future).paymentLink, linkStatus: 'created' };
  expect(hasOpenLink({ ...order, payment: { ...payment, paymentLink } }, 'unpaid')).toBe(false);
  const byLink = { ...payment, type: 'payment_link', paymentLink };
  expect(hasOpenLink({ ...order, payment: byLink }, 'unpaid')).toBe(true);
  const late = { ...payment, paymentLink: link(past).paymentLink };
  expect(hasOpenLink({ ...order, payment: late }, 'unpaid')).toBe(false);
  expect(hasOpenLink({ ...withTitle('Em Transporte'), payment }, 'underWay')).toBe(false);
});

test('each seller’s share is paid and cancelled with the whole order, but arrives by itself', () => {
  const [sent, arrived] = [withTitle('Em Transporte'), withTitle('Entregue')];
  expect(stateOfPart(arrived, 'underWay')).toBe('arrived');
  expect(stateOfPart(sent, 'cancelling')).toBe('cancelling');
  expect(stateOfPart(withTitle('Pedido Cancelado'), 'underWay')).toBe('cancelled');
  const whole = { ...sent, childrenOrder: [sent, arrived] };
  expect(Container.get(OrderProvider).getTagStatus(whole)).toBeUndefined();
  expect(Container.get(OrderProvider).getTagStatus(whole, 'cancelled')).toBeDefined();
});

const debit = { benviraDebit: { title: 'Débito em folha', limitUsed: 1 } };
const billet = { type: 'mundipagg_boleto', billet: { number: '1', url: '' } };
test.each<[string, boolean, Partial<Order['payment']>, RegExp[]]>([
  ['a card', true, {}, [/^O valor volta para o seu cartão/]],
  ['a Pix', true, { type: 'pix' }, [/conta de origem/]],
  ['a Pix', false, { type: 'pix' }, [/nada foi cobrado/]],
  ['a bank slip', true, billet, [/^O valor volta para a sua conta/]],
  ['a bank slip', false, billet, [/^Se você já pagou/]],
  ['a link', true, { type: 'payment_link', creditCard: null }, [/que você escolheu no link/]],
  ['a link', false, { type: 'payment_link', creditCard: null }, [/nada foi cobrado/]],
  ['a card beside payroll debit', true, debit, [/desconto em folha/, /^O valor pago no,cartão/]],
  ['a bank slip beside payroll debit', false, { ...debit, ...billet }, [/^Seu limite de desconto/]],
])(
  'for %s, paid %s, the customer of a cancelled order hears how it comes back',
  (_, isPaid, payment, texts) => {
    const order = withTitle('Pedido Cancelado');
    const currentStatus = { ...order.currentStatus, isPaid };
    const refunds = refundTexts({ ...order, currentStatus, payment: { ...order.payment, ...payment } }, true);
    expect(refunds.map(String)).toEqual(texts.map(text => expect.stringMatching(text)));
  },
);

test('a forecast without an offset is São Paulo’s time', () => {
  const order = withTitle('Em Transporte');
  if (!order.shipping) throw new Error('It is delivered');
  const shipping = { ...order.shipping, deadline: 0, deliveryForecast: '2026-12-30T14:30:00' };
  expect(getBannerImageStatus({ ...order, shipping }, 'underWay').title).toMatch(/14:30$/);
});

test('an order in progress stays known when a later question fails', async () => {
  const provider = Container.get(OrderProvider);
  await provider.hasOrderPending();
  expect(provider.state.hasOrderInProgress).toBe(true);

  backend.misbehave({ operation: 'ListOrderStatus', kind: 'error' });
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

test('an order’s sums add up with its coupon, whatever that took off', () => {
  const order = withTitle('Entregue');
  const shipping = order.shipping && { ...order.shipping, price: { value: 10.9, label: 'R$ 10,90' } };
  const subtotal = { value: 4.2, label: 'R$ 4,20' };
  const rowsFor = (total: number) =>
    mapOrderSummary({ ...order, shipping, subtotal, total: { value: total, label: `R$ ${total}` } });
  expect(rowsFor(4.2)).toMatchObject([
    { title: 'Subtotal', description: 'R$ 4,20' },
    { title: 'Cupom', price: '- R$ 10,90' },
    { title: 'Frete', description: 'R$ 10,90' },
    { title: 'Total', price: 'R$ 4.2' },
  ]);
  expect(rowsFor(15.1).map(({ title }) => title)).toEqual(['Subtotal', 'Frete', 'Total']);
});
