import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { FlashMessageService } from '~/app/core/messages';
import { UserProvider } from '~/app/core/session';
import { backend, startApp } from '~/testing';
import { buyAgain } from './buyAgain';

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
