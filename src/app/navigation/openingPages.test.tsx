import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import type { PageName } from '~/app/core/page';
import { PriceProvider } from '~/app/core/region';
import { backend, renderApp } from '~/testing';
import { AppNavigation } from './registry';

const countOf = (name: string) => backend.operations.filter(operation => operation.name === name).length;
const push = (name: PageName, params?: object) => act(async () => Navigation.push({ name, params }));

async function start(customer?: { username: string; password: string }) {
  await renderApp({ customer });
  await waitFor(() => expect(Container.get(PriceProvider).isKnown()).toBe(true));
  backend.operations.length = 0;
}

test('the pages that are opened most ask before they are drawn, and only once', async () => {
  await start({ username: 'marina@exemplo.com', password: 'marina123' });
  await act(() => Container.get(CartProvider).addItems([{ sku: 106000, skuString: '106000', qty: 1 }]));
  const pages: [PageName, object | undefined, question: string, shown: string][] = [
    ['ProductDetailPage', { sku: 106000 }, 'Product', 'Comprar'],
    ['CartPage', undefined, 'Cart', 'Continuar'],
    ['CheckoutPage', undefined, 'Cart', 'Entrega 1 de 1'],
    ['OrderListPageThemed', undefined, 'ListOrder', 'Pedido 90001'],
    ['OrderDetailPage', { id: 90001 }, 'OrderV2', 'Boleto bancário'],
  ];
  for (const [name, params, question, shown] of pages) {
    backend.operations.length = 0;
    await push(name, params);
    await screen.findByText(shown);
    expect([name, countOf(question)]).toEqual([name, 1]);
    await act(async () => Navigation.popToRoot());
  }
  for (const [name, params, question] of pages) {
    backend.operations.length = 0;
    void AppNavigation.register.find(({ options }) => options.name === name)?.component.prepare?.(params);
    await waitFor(() => expect([name, countOf(question)]).toEqual([name, 1]));
  }
});

test('what fails meanwhile counts, and is asked again when the customer wants it', async () => {
  await start();
  backend.misbehave({ operation: 'product', kind: 'error' });
  await push('ProductDetailPage', { sku: 106000 });
  const retry = await screen.findByRole('button', { name: 'Tentar novamente' });
  expect(countOf('Product')).toBe(1);
  await fireEvent.press(retry);
  await screen.findByText('Comprar');
  expect(countOf('Product')).toBe(2);
});

test('a page that its visitor has to log in for asks for nothing', async () => {
  await start();
  await push('OrderDetailPage', { id: 90001 });
  await waitFor(() => expect(Navigation.isOnTop('LoginPage')).toBe(true));
  expect(countOf('OrderV2')).toBe(0);
});
