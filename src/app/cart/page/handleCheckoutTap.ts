import { Validators } from '~/app/components/form';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { cleanFormatPhone } from '~/app/core/format';
import { mutate } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { openLogin, UserProvider } from '~/app/core/session';
import { AccessAvailabilityProvider } from '../region';
import { CartPageProvider } from './CartPageProvider';
import { CartQuotesProvider } from './freight/CartQuotesProvider';
import { showRemoveUnavailableMessage } from './freight/regionalMessages';

const phoneRule = Validators.IsPhone('');

/** Couriers call the customer: without a mobile phone of their own the one of the address stands in. */
async function updateUserPhoneNumber(): Promise<void> {
  const session = Container.get(UserProvider);
  const { user, defaultAddress } = session.state;
  const phone = defaultAddress?.phone;
  if (!user || user.phoneMobile || !phone || !phoneRule.validationFn(phone)) return;
  const phoneMobile = cleanFormatPhone(phone);
  const phones = { phoneMobile, phoneResidential: user.phoneResidential || phoneMobile };
  const unchanged = { email: null, gender: null, birthdate: null, subscriber: null };
  const changed = { ...phones, name: user.name, ...unchanged };
  const answer = await mutate(
    'update-user',
    { user: changed },
    { fetchPolicy: 'no-cache', whenLost: 'repeat' },
  );
  if (answer) session.setUserInfo({ ...user, ...phones });
}

/** Whether all of the cart can reach the customer the way they chose. */
async function isDeliverable(): Promise<boolean> {
  const region = Container.get(AccessAvailabilityProvider);
  const { shippings } = Container.get(CartQuotesProvider).state;
  const isNowhere = shippings?.listShipping.length === 0 && region.state.deliveryAtHome;
  if (isNowhere) return false;
  const isEligible = await region.isCartEligible(Container.get(CartPageProvider).products);
  return !isEligible || !region.hasUnavailableProductsOnCart();
}

/** Leads on to the checkout, by the login where it is needed. */
export async function handleCheckoutTap(): Promise<void> {
  const page = Container.get(CartPageProvider);
  const cart = Container.get(CartProvider);
  if (!(await isDeliverable())) {
    showRemoveUnavailableMessage();
    return;
  }
  if (!Container.get(UserProvider).isLogged()) {
    const comeBack = async () => {
      Navigation.navigate('CartPage');
      const isStillThere = Navigation.watch('CartPage');
      await cart.queryCart();
      if (isStillThere()) await handleCheckoutTap();
    };
    openLogin(() => void comeBack(), [...page.products]);
    return;
  }
  void updateUserPhoneNumber();
  cart.setState({ isStockPartial: false, store: undefined });
  Navigation.push('CheckoutPage', { onChangeCoupons: page.handleChangeCoupons });
}
