import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { FlashMessageService } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { AuthProvider, UserProvider } from '~/app/core/session';
import { backend, startApp } from '~/testing';
import { AccessAvailabilityProvider } from '../region';
import { CartPageProvider } from './CartPageProvider';
import { handleCheckoutTap } from './handleCheckoutTap';

const marina = { username: 'marina@exemplo.com', password: 'marina123' };
const davi = { username: 'davi@exemplo.com', password: 'davi1234' };
const REGIONAL = 102400;

async function open(sku: number, customer?: typeof marina) {
  await startApp({ customer });
  await Container.get(CartProvider).addItems([{ sku, qty: 1 }]);
  await Container.get(CartPageProvider).open();
  await new Promise(resolve => setTimeout(resolve, 100));
  jest.spyOn(Navigation, 'push').mockReset();
  return jest.spyOn(FlashMessageService, 'show').mockReset();
}

test('a customer goes on to the checkout with a phone that couriers can call', async () => {
  await open(101001, marina);
  const session = Container.get(UserProvider);
  const { user, defaultAddress } = session.state;
  if (!user || !defaultAddress) throw new Error('Nobody is logged in');
  session.setUserInfo({ ...user, phoneMobile: null });
  session.setDefaultAddress({ ...defaultAddress, phone: '(11) 98765-4321' });
  await handleCheckoutTap();
  expect(Navigation.push).toHaveBeenCalledWith('CheckoutPage', expect.anything());
  await new Promise(resolve => setTimeout(resolve, 100));
  expect(session.state.user?.phoneMobile).toBe('11987654321');
  const updates = backend.operations.filter(({ name }) => name === 'UpdateUser');
  expect(updates).toMatchObject([{ variables: { user: { phoneMobile: '11987654321', email: null } } }]);
});

test('anybody else logs in first, and then goes on', async () => {
  await open(101001);
  const login = jest.spyOn(Container.get(AuthProvider), 'navigateToLogin').mockReturnValue();
  await handleCheckoutTap();
  expect(Navigation.push).not.toHaveBeenCalled();
  expect(login).toHaveBeenCalledWith({
    props: { onSuccess: expect.any(Function), items: [expect.objectContaining({ sku: 101001 })] },
  });
});

test.each([
  ['goes on', true, 1],
  ['stays away, who has left the cart', false, 0],
])('after the login the customer %s', async (_case, isThere, count) => {
  await open(101001);
  const logIn = jest.spyOn(Container.get(AuthProvider), 'navigateToLogin').mockReturnValue();
  jest.spyOn(Navigation, 'watch').mockReturnValue(() => isThere);
  await handleCheckoutTap();
  jest.spyOn(Container.get(UserProvider), 'isLogged').mockReturnValue(true);
  logIn.mock.lastCall?.[0]?.props?.onSuccess?.(undefined as never);
  await new Promise(resolve => setTimeout(resolve, 100));
  expect(Navigation.push).toHaveBeenCalledTimes(count);
});

describe('a cart that is to be delivered stops', () => {
  const deliverAtHome = async () => {
    await Container.get(AccessAvailabilityProvider).setDeliveryAtHome(true);
    await Container.get(CartPageProvider).appear();
  };

  test('where nothing is delivered', async () => {
    const show = await open(101001, davi);
    await deliverAtHome();
    await handleCheckoutTap();
    expect(show).toHaveBeenCalledTimes(1);
    expect(Navigation.push).not.toHaveBeenCalled();
  });

  test('with a product that the typed postal code can not get', async () => {
    const show = await open(REGIONAL);
    await deliverAtHome();
    const typed = async (code: string) => {
      await Container.get(CartPageProvider).getShippingListAndSellersMarketplace(code);
      show.mockClear();
      await handleCheckoutTap();
      return show.mock.calls.length;
    };
    jest.spyOn(Container.get(AuthProvider), 'navigateToLogin').mockReturnValue();
    // Nobody knows yet where it goes.
    await handleCheckoutTap();
    expect(show).not.toHaveBeenCalled();
    expect(await typed('40020-000')).toBe(1);
    expect(await typed('01310-100')).toBe(0);
  });
});
