import { fireEvent, screen } from '@testing-library/react-native';
import { BenviraProvider } from '~/app/benefits';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { SubscriptionCartProvider, SubscriptionFlags } from '~/app/subscriptions';
import { renderComponent } from '~/testing/renderComponent';
import type { CartProduct } from '../CartProduct';
import { SubscriptionOffer } from './SubscriptionOffer';

const offer = 'Assine e receba todo mês';
const product = { sku: 7, skuString: '7', signable: true } as CartProduct;
const pbm = { isApplied: true } as CartProduct['pbm'];
const show = (change: Partial<CartProduct> = {}, flags: Partial<SubscriptionFlags['state']> = {}) => {
  Container.get(SubscriptionFlags).setState({ createSubscriptionInCart: true, ...flags });
  return renderComponent(<SubscriptionOffer product={{ ...product, ...change }} />);
};

beforeEach(() => Container.clear());

test.each([
  ['the cart offers none', {}, { createSubscriptionInCart: false }],
  ['the product has none', { signable: false }, {}],
  ['a laboratory pays', { pbm }, {}],
  ['only some regions get the product', { accessAvailability: true }, {}],
])('nothing is offered where %s', async (_, change, flags) => {
  await show(change, flags);
  expect(screen.queryByText(offer)).toBeNull();
});

test.each([
  ['CustomizeSubscriptionPage', {}, {}, false],
  ['SubscriptionOnboardingPbm', { pbm }, { pbmCheckout: true }, false],
  ['SubscriptionOnboardingBenvira', { pbm }, { pbmCheckout: true, benviraCheckout: true }, true],
])('leads to %s', async (route, change, flags, hasBenefit) => {
  Container.get(BenviraProvider).canShowBenviraTag = () => hasBenefit;
  Container.get(SubscriptionCartProvider).setState({
    items: [{ sku: '1', quantity: 1, period: 1, frequency: 30 }],
  });
  const navigate = jest.spyOn(Navigation, 'navigate').mockReturnValue();
  await show(change, flags);
  await fireEvent.press(screen.getByText(offer));
  expect(navigate).toHaveBeenCalledWith(route, expect.objectContaining({ from: 'CartPage' }));
});
