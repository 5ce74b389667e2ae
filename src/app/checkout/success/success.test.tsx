import { act, screen } from '@testing-library/react-native';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { dataOf, query } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import type { OrderFragment } from '~/app/data/graphql/operations.generated';
import { OrderProvider } from '~/app/orders';
import { backend, renderApp } from '~/testing';
import { chooseShipping } from '../delivery/deliveryChoice';
import { seeCart } from '../gate/checkSeenCart';
import { createOrder } from '../order/createOrder';
import { finishOrder } from '../order/finishOrder';
// Loaded here, so that no test waits for the page's code.
import './CheckoutSuccessPage';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };

async function buyByPix(change?: Partial<OrderFragment>, skus = [106000]): Promise<string> {
  const cart = Container.get(CartProvider);
  await cart.addItems(skus.map(sku => ({ sku, skuString: String(sku), qty: 1 })));
  await cart.queryCart();
  const products = cart.state.simpleProductList;
  const quotes = dataOf(await query('list-shipping', { products, zipCode: '01310-100' }));
  for (const quote of quotes.listShipping) if (quote.type === 'Normal') chooseShipping(quote);
  const form = { data: { payment: 'pix' }, other: {}, error: {} };
  const outcome = await createOrder({ form, seen: seeCart() });
  if (!('order' in outcome)) throw new Error('There is no order');
  finishOrder({ ...outcome.order, ...change });
  return outcome.order.idString;
}

test('who comes back from paying at their bank is asked for no second payment', async () => {
  await renderApp({ customer });
  const order = await act(buyByPix);
  await screen.findByRole('button', { name: 'Copiar código' });
  await backend.fetch(`/payments/${order}`, { method: 'POST' });
  await act(async () => Navigation.push('HelpPage'));
  await act(async () => Navigation.pop());
  await screen.findByText('Pagamento confirmado!');
  expect(screen.queryByRole('button', { name: 'Copiar código' })).toBeNull();
});

test('a Pix code that is over is shown no longer', async () => {
  await renderApp({ customer });
  backend.state.settings.pixTime = 1500;
  await act(buyByPix);
  await screen.findByText(/^O pagamento não chegou a tempo/);
  expect(screen.queryByRole('button', { name: 'Copiar código' })).toBeNull();
});

test('a Pix code can be paid for as long as the back end’s clock says, though the phone’s is ahead', async () => {
  const ahead = 36 * 60_000;
  await renderApp({ customer });
  backend.state.settings.pixTime = -6 * 60_000;
  const road = jest.spyOn(globalThis, 'fetch').mockImplementation((async (url: string, init: RequestInit) => {
    const answer = await backend.fetch(url, init);
    answer.headers.set('date', new Date(Date.now() - ahead).toUTCString());
    return answer;
  }) as typeof fetch);
  await act(buyByPix);
  await screen.findByRole('button', { name: 'Copiar código' });
  expect(screen.queryByText(/^O pagamento não chegou a tempo/)).toBeNull();
  road.mockRestore();
});

test('an order that is being cancelled is not called paid', async () => {
  await renderApp({ customer });
  const order = await act(buyByPix);
  await screen.findByRole('button', { name: 'Copiar código' });
  await act(async () => Container.get(OrderProvider).setState({ cancellations: { [order]: 'asked' } }));
  await screen.findByText(/^Estamos cancelando/);
  expect(screen.queryByText('Pagamento confirmado!')).toBeNull();
});

test('an order that is brought home names no store to fetch it at, whatever its record holds', async () => {
  await renderApp({ customer });
  const buyAndPickUp = { store: { name: 'Bela Vista' } } as OrderFragment['buyAndPickUp'];
  await act(() => buyByPix({ buyAndPickUp }));
  await screen.findByRole('button', { name: 'Copiar código' });
  expect(screen.queryByText('Retire na loja')).toBeNull();
});

test('each seller’s products stand above the day on which that seller delivers', async () => {
  await renderApp({ customer });
  // The second is a partner's.
  await act(() => buyByPix({}, [106000, 311020, 103010]));
  const rows = await screen.findAllByText(/^(Alerzina|Miolenza|Vitamina C|Entrega padrão:) /);
  const shown = [/^Alerzina/, /^Miolenza/, /1 dia útil$/, /^Vitamina C/, /7 dias úteis$/];
  expect(rows).toHaveLength(shown.length);
  for (const [index, text] of shown.entries()) expect(rows[index]).toHaveTextContent(text);
});
