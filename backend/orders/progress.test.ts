import { backend, run } from '../testing/runOperation';

let token: string;
beforeEach(async () => {
  backend.reset();
  const { login } = await run('login.mutation', { username: 'marina@exemplo.com', password: 'marina123' });
  token = login.token;
});

const list = async () => (await run('list-order.query', { token })).listOrder.orders;
const cancel = async (numberOrder: string) => {
  const cancelOrder = { numberOrder, reasonCancelId: 38, operatorId: 991, description: '' };
  return (await run('cancel-order.mutation', { token, cancelOrder })).cancelOrder.statusCode;
};
const statusOf = async (idString: string) =>
  (await list()).find(order => order.idString === idString)?.currentStatus;

it('holds orders of every kind from before', async () => {
  const titles = (await list()).map(({ currentStatus }) => currentStatus.title);
  expect(new Set(titles)).toEqual(
    new Set([
      'Aguardando Pagamento',
      'Em Transporte',
      'Pronto para retirada',
      'Em Separação',
      'Pedido Cancelado',
      'Entregue',
    ]),
  );
});

it('waits for the payment, then moves on, and can be cancelled until its invoice is issued', async () => {
  const [waiting, sent] = await list();
  const id = waiting?.idString ?? '';
  expect(await statusOf(id)).toMatchObject({ title: 'Aguardando Pagamento', isPaid: false });
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now);
  await backend.fetch(`/payments/${id}`, { method: 'POST' });
  expect(await statusOf(id)).toMatchObject({ title: 'Em Análise', isPaid: true });
  const { orderV2 } = await run('order-v2.query', { token, orderIdString: id });
  const date = new Date(now).toLocaleString('pt-BR', { timeZone: 'America/Sao_Paulo' }).replace(',', '');
  const paid = { title: 'Pagamento aprovado', status: 'success', isCurrentStatus: true, date };
  expect(orderV2?.statusHistoryV2).toContainEqual(expect.objectContaining(paid));

  expect(await cancel(sent?.idString ?? '')).toBe(409);
  expect(await cancel(id)).toBe(204);
  expect(await statusOf(id)).toMatchObject({ title: 'Pedido Cancelado', isCanceled: true });
  jest.restoreAllMocks();
});

it('gives the invoice of an order that has one', async () => {
  const orders = await list();
  const delivered = orders.find(({ currentStatus }) => currentStatus.isComplete);
  const { orderInvoice } = await run('order-invoice.query', { token, orderIdString: delivered?.idString });
  expect(atob(orderInvoice.danfe ?? '')).toMatch(/^%PDF/);
  const { orderInvoice: none } = await run('order-invoice.query', { token, orderId: orders[0]?.id });
  expect(none.danfe).toBeNull();
});
