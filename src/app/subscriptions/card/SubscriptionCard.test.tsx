import { fireEvent, screen } from '@testing-library/react-native';
import { BenviraProvider } from '~/app/benefits';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { renderComponent } from '~/testing/renderComponent';
import { SubscriptionCartProvider, SubscriptionFlags } from '..';
import type { SignableProduct } from './SignableProduct';
import { SubscriptionCard } from './SubscriptionCard';

const until = { subscriptionDiscountExpirationDate: '31/01/2027' };
const pbm = { idPbm: '1' } as SignableProduct['pbm'];
const button = 'Assinar e economizar';

async function show(change: Partial<SignableProduct> = {}, flags: Partial<SubscriptionFlags['state']> = {}) {
  Container.get(SubscriptionFlags).setState(flags);
  const product = { sku: 123, skuString: '123', price: { value: 5, label: 'R$ 5,00' }, ...change };
  await renderComponent(<SubscriptionCard product={product as SignableProduct} newPDP={false} />);
}

beforeEach(() => Container.clear());

test.each([
  ['Frete grátis', {}, {}],
  ['Frete grátis a partir do 2º pedido', {}, { subscriptionBuyAndPick: true }],
  ['Desconto exclusivo na assinatura', { subscriptionDiscountPercent: 12.6 }, {}],
  [
    '13% de desconto exclusivo até 31/01/2027',
    { subscriptionDiscountPercent: 12.6, ...until },
    { showPdpSubscriptionDiscount: true },
  ],
])('first of all the customer reads "%s"', async (text, product, flags) => {
  await show(product, flags);
  expect(screen.getByText(text)).toBeTruthy();
});

test.each([
  ['12,6% de desconto exclusivo', until],
  ['Frete grátis a partir do 2º pedido', {}],
])('the new layout announces "%s"', async (text, date) => {
  const flags = { newSubscriptionCardLayout: true, showPdpSubscriptionDiscount: true };
  await show({ subscriptionDiscountPercent: 12.6, ...date }, flags);
  expect(screen.getByText(text)).toBeTruthy();
});

test('a product that comes again already is not offered', async () => {
  const item = { sku: '123', quantity: 1, period: 1, frequency: 30 };
  Container.get(SubscriptionCartProvider).setState({ items: [item] });
  await show({}, { showPdpSubscriptionPrice: true });
  expect(screen.getByTestId('product-signable-in-cart-container')).toBeTruthy();
  expect(screen.queryByLabelText(button)).toBeNull();
  expect(screen.queryByTestId('qty-stepper')).toBeNull();
});

test.each([
  ['SubscriptionOnboarding', {}, false],
  ['SubscriptionOnboardingPbm', { pbm }, false],
  ['SubscriptionOnboardingBenvira', { pbm }, true],
])('leads to %s', async (route, product, hasBenefit) => {
  Container.get(BenviraProvider).canShowBenviraTag = () => hasBenefit;
  const navigate = jest.spyOn(Navigation, 'navigate').mockReturnValue();
  await show(product, { benviraCheckout: true });
  await fireEvent.press(screen.getByLabelText(button));
  expect(navigate).toHaveBeenCalledWith(route, expect.objectContaining({ from: 'PDP' }));
});
