import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DOUBLE_TAP } from '@zq-bc/design-system';
import { AccessibilityInfo } from 'react-native';
import { dataOf, query } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { PushNotificationService } from '~/app/core/push';
import { backend, logInAbove, renderApp } from '~/testing';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };
const tap = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
const last = (name: string) => backend.operations.findLast(operation => operation.name === name)?.variables;

async function openOrder(title: string) {
  await renderApp({ customer, page: 'OrderListPageThemed' });
  const tag = (await screen.findAllByText(title))[0];
  if (tag) await fireEvent.press(tag);
  await screen.findByText('Pagamento');
}

test('an order is cancelled with its reason, and the list then says so', async () => {
  await openOrder('Aguardando\npagamento');
  await tap('Cancelar pedido');
  await fireEvent.press(await screen.findByRole('radio', { name: 'Comprei por engano' }));
  await tap('Continuar');
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear();
  await tap('Confirmar cancelamento');
  await screen.findByText('Pedido cancelado!');
  // A blind customer hears how it ended, and not the bar's title once more.
  await waitFor(() => {
    const focused = focus.mock.lastCall?.[0] as unknown as { props: { children: unknown } } | undefined;
    expect(focused?.props.children).toContain('Pedido cancelado!');
  });
  expect(last('CancelOrder')?.cancelOrder).toMatchObject({ reasonCancelId: 31, operatorId: 991 });

  // No way back leads to a second cancellation.
  expect(screen.queryByText('Confirmar cancelamento', { includeHiddenElements: true })).toBeNull();
  await tap('Voltar aos pedidos');
  await screen.findAllByText('Pedido cancelado');
  expect(screen.queryByText('Aguardando\npagamento')).toBeNull();
});

test('readers hear the title of an order before it asks for notifications', async () => {
  const permission = jest.spyOn(PushNotificationService.prototype, 'checkPermission');
  permission.mockResolvedValue(false);
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear();
  const titles = () =>
    focus.mock.calls.map(([view]) => (view as unknown as { props: { children: string } }).props.children);
  await openOrder('Aguardando\npagamento');
  await waitFor(() => expect(titles()).toContain('Quer acompanhar seu pedido?'), { timeout: 4000 });
  expect(titles().slice(-2)).toEqual(['Detalhe do pedido', 'Quer acompanhar seu pedido?']);
  permission.mockRestore();
});

test('a refused cancellation leads to customer service', async () => {
  await openOrder('Aguardando\npagamento');
  await tap('Cancelar pedido');
  await fireEvent.press(await screen.findByRole('radio', { name: 'Comprei por engano' }));
  await tap('Continuar');
  backend.misbehave({ operation: 'CancelOrder', kind: 'error' });
  await tap('Confirmar cancelamento');
  await screen.findByText(/^Não foi possível cancelar/);
});

test('a cancellation waits for the login when the session has ended, and then is made', async () => {
  await openOrder('Aguardando\npagamento');
  await tap('Cancelar pedido');
  await fireEvent.press(await screen.findByRole('radio', { name: 'Comprei por engano' }));
  await tap('Continuar');
  for (const operation of ['CancelOrder', 'Relogin']) backend.misbehave({ operation, kind: 'expired-token' });
  await tap('Confirmar cancelamento');
  await logInAbove(customer);
  expect(screen.queryByText(/^Não foi possível cancelar/)).toBeNull();
  await tap('Confirmar cancelamento');
  await screen.findByText('Pedido cancelado!');
});

test('who leaves a cancellation before its answer sees it under way, and then hears how it ended', async () => {
  await openOrder('Aguardando\npagamento');
  await screen.findByText('Seu boleto');
  await tap('Cancelar pedido');
  await fireEvent.press(await screen.findByRole('radio', { name: 'Comprei por engano' }));
  await tap('Continuar');
  backend.misbehave({ operation: 'CancelOrder', kind: 'late', delay: 2000 });
  backend.misbehave({ operation: 'OrderV2', kind: 'late', delay: 2000 });
  await tap('Confirmar cancelamento');
  await act(async () => Navigation.pop());
  await screen.findByText('Estamos cancelando o seu pedido');
  expect(screen.queryByText('Seu boleto')).toBeNull();
  await screen.findByText(/^O pedido \d+ foi cancelado\.$/);
  await screen.findByText(/^Se você já pagou o boleto/);
});

test('who cancels an order hears that its subscription goes on', async () => {
  await renderApp({ customer });
  backend.state.settings.daysAhead = 45;
  const pagination = { page: 0, window: 20 };
  const answer = dataOf(await query('list-order', { pagination }, { fetchPolicy: 'network-only' }));
  const order = answer.listOrder.orders.find(({ products }) => products.some(({ sku }) => sku === 109013));
  await act(async () => Navigation.push('ConfirmOrderCancellationPage', { order }));
  await screen.findByText(/A assinatura continua: Remédios da mãe/);
});

test("a cancellation that nobody knows about isn't told as a failure", async () => {
  await openOrder('Aguardando\npagamento');
  await tap('Cancelar pedido');
  await fireEvent.press(await screen.findByRole('radio', { name: 'Comprei por engano' }));
  await tap('Continuar');
  backend.misbehave({ operation: 'CancelOrder', kind: 'cut' });
  backend.misbehave({ operation: 'OrderV2', kind: 'lost' });
  await tap('Confirmar cancelamento');
  await screen.findByText(/^Ainda não sabemos/);
  await tap('Voltar aos pedidos');
  await screen.findAllByText('Pedido cancelado');
});

test('a product of an order is bought again, once by a double tap, and the message counts only it', async () => {
  await openOrder('Processo de entrega');
  const [first] = await screen.findAllByRole('button', { name: /^Comprar novamente/ });
  if (first) await fireEvent.press(first);
  await screen.findByText('2 produtos adicionados à cesta');
  expect(last('AddCartProducts')?.products).toMatchObject([{ sku: 101000, qty: 2 }]);
  if (first) await fireEvent.press(first);
  await new Promise(done => setTimeout(done, 100));
  expect(backend.operations.filter(({ name }) => name === 'AddCartProducts')).toHaveLength(1);
});

test('an order is not bought again while nobody can say which of its products only some regions get', async () => {
  await renderApp({ customer, page: 'OrderListPageThemed' });
  const [again] = await screen.findAllByRole('button', { name: /^Comprar novamente/ });
  backend.misbehave({ operation: 'GetProductsBySkus', kind: 'error', times: 1 });
  if (again) await fireEvent.press(again);
  await waitFor(() => expect(last('GetProductsBySkus')).toBeDefined());
  await waitFor(() => expect(again).toBeEnabled());
  expect(last('AddCartProducts')).toBeUndefined();
  // Sooner it would be the other half of a double tap.
  await new Promise(done => setTimeout(done, DOUBLE_TAP));
  if (again) await fireEvent.press(again);
  await waitFor(() => expect(last('AddCartProducts')).toBeDefined());
});

test("an order that isn't this customer's leads to those that are", async () => {
  await renderApp({ customer, page: 'OrderDetailPage', params: { id: 1, idString: '1' } });
  await screen.findByText('Não encontramos este pedido');
  await tap('Ver meus pedidos');
  await screen.findAllByText('Processo de entrega');
});
