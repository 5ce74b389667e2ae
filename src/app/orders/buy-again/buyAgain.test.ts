import { waitFor } from '@testing-library/react-native';
import { AccessAvailabilityProvider } from '~/app/cart/shared';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { FlashMessageService } from '~/app/core/messages';
import { PlaceProvider } from '~/app/core/region';
import { UserProvider } from '~/app/core/session';
import { backend, startApp } from '~/testing';
import { buyAgain } from './buyAgain';
import { buyOrderAgain } from './buyOrderAgain';

const product = { sku: 101001, skuString: '101001', qty: 1, accessAvailability: false };

test('who logs in meanwhile hears nothing of what the customer before wanted', async () => {
  await startApp({ customer: { username: 'marina@exemplo.com', password: 'marina123' } });
  const show = jest.spyOn(FlashMessageService, 'show').mockImplementation();
  backend.misbehave({ operation: 'add-cart-products', kind: 'late', delay: 300 });
  const bought = buyAgain([product]);
  const lia = await mutate('login', { username: 'lia@exemplo.com', password: 'lia12345', rcToken: '' });
  await Container.get(UserProvider).login(lia?.login.user as never, lia?.login as never, () => true);
  await bought;
  expect(show).not.toHaveBeenCalled();

  backend.misbehave({ operation: 'add-cart-products', kind: 'error' });
  await buyAgain([product]);
  expect(show).toHaveBeenCalled();
});

test.each([
  ['stays where they are', 'marina@exemplo.com', 'marina123', '01310-100'],
  ['is served where the order went, while no place is known', 'lia@exemplo.com', 'lia12345', '40010-000'],
])('who buys a product again that only some regions get %s', async (_case, username, password, zipCode) => {
  await startApp({ customer: { username, password } });
  await waitFor(() => expect(Container.get(AccessAvailabilityProvider).state.isReady).toBe(true));
  const regional = { ...product, sku: 102400, skuString: '102400', price: { value: 10 } };
  const shipping = { address: { zipCode: '40010-000' } };
  await buyOrderAgain({ products: [regional], shipping } as never);
  const added = backend.operations.findLast(({ name }) => name === 'AddCartProducts');
  expect(added?.variables.products).toMatchObject([{ sku: 102400, accessAvailability: true }]);
  expect(Container.get(PlaceProvider).state.zipCode).toBe(zipCode);
});
