import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { dataOf, query } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { renderApp } from '~/testing';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';
// Loaded here, so that no test waits for the pages' code.
import '../page/CheckoutPage';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };

test('the checkout names where the subscription goes, and another choice leaves the delivery as it is', async () => {
  await renderApp({ customer });
  const subscribed = Container.get(SubscriptionCartProvider);
  const { addresses } = dataOf(await query('address'));
  const work = addresses.find(({ name }) => name === 'Trabalho');
  await act(() => Container.get(CartProvider).addItems([{ sku: 106000, skuString: '106000', qty: 1 }]));
  await act(async () => {
    await subscribed.saveItem({ sku: '106000', quantity: 1, period: 1, frequency: 30 });
    subscribed.setAddress(work);
  });
  await act(async () => Navigation.push('CheckoutPage'));

  const { street } = work ?? {};
  expect(await screen.findByText(new RegExp(`${street}`))).toBeOnTheScreen();
  const { deliveryAddress } = Container.get(CheckoutPageProvider);
  await fireEvent.press(screen.getByRole('button', { name: 'Alterar endereço da assinatura' }));
  await fireEvent.press((await screen.findAllByText(/^Avenida Paulista/)).at(-1) as never);
  await waitFor(() => expect(subscribed.getAddress()?.street).toBe('Avenida Paulista'));
  expect(Navigation.isOnTop('CheckoutPage')).toBe(true);
  expect(screen.queryByText(new RegExp(`${street}`))).toBeNull();
  expect(Container.get(CheckoutPageProvider).deliveryAddress).toEqual(deliveryAddress);
});
