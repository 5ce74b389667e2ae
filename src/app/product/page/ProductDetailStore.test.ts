import { waitFor } from '@testing-library/react-native';
import { type BenefitDiscount, BenviraProvider } from '~/app/benefits';
import { AccessAvailabilityProvider } from '~/app/cart/shared';
import { GlobalAddressProvider, SelectedAddressType } from '~/app/core/address';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { PriceProvider } from '~/app/core/region';
import { UserProvider } from '~/app/core/session';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { backend, startApp } from '~/testing';
import type { ProductDetail } from '../ProductDetail';
import { PriceOptionsProvider } from '../price/PriceOptionsProvider';
import { ShippingConsult } from '../shipping/ShippingConsult';
import { type ProductDetailParams, ProductDetailStore } from './ProductDetailStore';

/** Only some regions get it. */
const regional = 101123;
const region = () => Container.get(AccessAvailabilityProvider);
const asked = (name: string) => backend.operations.filter(operation => operation.name === name);

const open = async (params: ProductDetailParams) => {
  const store = new ProductDetailStore(params);
  store.handleVisit();
  await store.open();
  return store;
};
const settle = () => new Promise(resolve => setTimeout(resolve, 30));

beforeEach(async () => {
  await startApp();
  backend.operations.length = 0;
});

test.each<[ProductDetailParams, object]>([
  [{ sku: 101001 }, { sku: null, skuString: '101001' }],
  [{ sku: '101001' }, { sku: null, skuString: '101001' }],
  [
    { skuString: '101001', sku: 7, nrp: 'n1' },
    { sku: null, skuString: '101001', nrp: 'n1' },
  ],
  [{ ean: 7890001010015 }, { sku: null, ean: '7890001010015' }],
])('finds the product of %j', async (params, variables) => {
  const { state } = await open(params);
  expect(asked('Product')[0]?.variables).toEqual(expect.objectContaining(variables));
  expect(state.product?.sku).toBe(101001);
});

test('says why there is no product, and finds it when asked again', async () => {
  expect((await open({ sku: 5 })).state).toMatchObject({ loading: false, failure: 'notFound' });
  backend.misbehave({ operation: 'product', kind: 'error' });
  const store = await open({ sku: 101001 });
  expect(store.state).toMatchObject({ loading: false, failure: 'refused' });
  await store.productQuery();
  expect(store.state).toMatchObject({ failure: undefined, product: { sku: 101001 } });
});

test('a link’s product is quoted while the region is being looked for, and not once more', async () => {
  const prices = () => Container.get(PriceProvider);
  await region().setZipcode('01310100');
  await prices().getUserLocation();
  await startApp({ keepStorage: true });
  backend.operations.length = 0;
  const operation = 'branch-id-branch-stock-id-latitude-longitude';
  backend.misbehave({ operation, kind: 'late', delay: 1200 });
  void prices().getUserLocation();
  const opened = open({ sku: 101001 });
  await waitFor(() => expect(asked('StoresByLocation')).toHaveLength(1));
  expect(prices().isKnown()).toBe(false);

  const { product } = (await opened).state;
  const consult = new ShippingConsult();
  await consult.update(product as ProductDetail, 1);
  expect(consult.state.outcome).toBe('answered');
  for (const name of ['Product', 'ListShipping', 'StoresByLocation', 'AddressByZipCode'])
    expect(asked(name)).toHaveLength(1);
});

test('a purchase waits a few seconds for what benefit cards save, and no longer', async () => {
  const store = await open({ sku: 101001 });
  jest.spyOn(Container.get(BenviraProvider), 'getBenviraListDiscount').mockReturnValue(new Promise(() => {}));
  jest.useFakeTimers();
  store.askForBenefits();
  expect(store.state.benefit.loading).toBe(true);
  jest.advanceTimersByTime(5000);
  jest.useRealTimers();
  expect(store.state.benefit.loading).toBe(false);
});

test('the benefit that was chosen stays so when what the cards save is known late', async () => {
  const offers = [7, 8].map(customerId => ({ customerId }) as BenefitDiscount);
  const ask = jest.spyOn(Container.get(BenviraProvider), 'getBenviraListDiscount');
  ask.mockImplementation(async (_products, take) => take(offers));
  const store = await open({ sku: 101001 });
  store.selectBenefit(offers[1]);
  jest.useFakeTimers();
  let answer = () => {};
  ask.mockImplementation((_products, take) => {
    answer = () => take(offers);
    return new Promise(() => {});
  });
  store.askForBenefits();
  jest.advanceTimersByTime(5000);
  jest.useRealTimers();
  expect(store.state.benefit.listDiscounts).toHaveLength(0);
  answer();
  expect(store.state.benefit.selectedItem).toBe(offers[1]);
});

test('asks for a regional product once a visit, also after another one was seen', async () => {
  await region().setZipcode('01310100');
  region().setState({ productsAvailabilityList: [{ sku: '101122', available: false }] });
  const store = await open({ sku: regional });
  await settle();
  expect(asked('CheckProductsAvailability')).toHaveLength(1);
  expect(region().isProductAvailable(store.state.product as object)).toBe(true);
  store.handleVisit();
  await settle();
  expect(asked('CheckProductsAvailability')).toHaveLength(1);
});

test('asks again when a cart that was in front takes the answers with it, and where a new address is selected', async () => {
  await region().setZipcode('01310100');
  const store = await open({ sku: regional });
  await settle();
  await region().clearProviderState();
  await settle();
  expect(region().isProductAvailable(store.state.product as object)).toBe(true);
  const selectedAddress = { zipCode: '69005-010', type: SelectedAddressType.USER_ADDRESS };
  Container.get(GlobalAddressProvider).setState({ selectedAddress });
  await settle();
  expect(region().isProductAvailable(store.state.product as object)).toBe(false);
  const codes = asked('CheckProductsAvailability').map(({ variables }) => variables.zipCode);
  expect(codes).toEqual(['01310-100', '01310-100', '69005-010']);
});

test('a page that a link opens asks once the postal code has been read', async () => {
  await region().setZipcode('01310100');
  region().setState({ isReady: false, accessAvailabilityEnabled: false });
  await open({ sku: regional });
  expect(asked('CheckProductsAvailability')).toHaveLength(0);
  region().setState({ isReady: true, accessAvailabilityEnabled: true });
  await settle();
  expect(asked('CheckProductsAvailability')).toHaveLength(1);
});

test.each([
  ['works', true],
  ['fails', false],
])('a benefit card whose activation %s leaves no option busy', async (_case, works) => {
  const offer = { customerId: 7, valueFrom: 5, valueTo: 4, discountPercentage: 20 } as BenefitDiscount;
  const benefits = Container.get(BenviraProvider);
  jest.spyOn(benefits, 'getBenviraListDiscount').mockImplementation(async (_products, take) => take([offer]));
  const activate = jest.spyOn(benefits, 'activeBenviraCard').mockImplementation(async call => {
    expect(Container.get(PriceOptionsProvider).optionIsLoaging('BENVIRA')).toBe(true);
    if (!works) call.onError?.();
  });
  const store = await open({ sku: 101001 });
  expect(store.state.benefit.selectedItem).toBe(offer);

  await store.handleActivateBenefit();
  expect(activate).toHaveBeenCalledWith(expect.objectContaining({ clientId: 7 }));
  expect(Container.get(PriceOptionsProvider).state.loading).toBe(false);
  expect(store.state.benefit.selectedItem).toBe(works ? offer : undefined);
  expect(store.state.hasActivationFailed).toBe(!works);

  if (works) return;
  store.leaveActivationFailure();
  expect(store.state).toMatchObject({ hasActivationFailed: false, benefit: { selectedItem: offer } });
});

test.each([
  ['without a benefit card', { username: 'marina@exemplo.com', password: 'marina123' }, false],
  ['with some', { username: 'benedita@exemplo.com', password: 'benedita1' }, true],
])('the purchase of a customer %s waits only for what a card may save', async (_case, customer, waits) => {
  await startApp({ customer });
  await waitFor(() => expect(Container.get(BenviraProvider).state.cards).not.toBeNull());
  backend.misbehave({ operation: 'get-benvira-list-discount', kind: 'late', delay: 100 });
  const store = await open({ sku: 106000 });
  expect(store.state.benefit.loading).toBe(waits);
  await waitFor(() => expect(asked('GetBenviraListDiscount')).toHaveLength(1));
});

test("another customer's benefits are asked for anew, and a late answer for the last one is dropped", async () => {
  type Take = (discounts: readonly BenefitDiscount[]) => void;
  const answers: Take[] = [];
  jest
    .spyOn(Container.get(BenviraProvider), 'getBenviraListDiscount')
    .mockImplementation(async (_products, take) => void answers.push(take));
  const store = await open({ sku: 101001 });
  jest.spyOn(Container.get(UserProvider), 'getCustomerId').mockReturnValue('1006');
  store.handleVisit();
  expect(answers).toHaveLength(2);
  const [late, latest] = answers;
  latest?.([{ customerId: 2 } as BenefitDiscount]);
  late?.([{ customerId: 1 } as BenefitDiscount]);
  expect(store.state.benefit).toMatchObject({ loading: false, selectedItem: { customerId: 2 } });
});

test('a laboratory’s discount that ends takes its CPF out of the subscription cart', async () => {
  const subscribed = Container.get(SubscriptionCartProvider);
  const item = { sku: '101002', quantity: 1, period: 1, frequency: 30 };
  await Container.get(CartProvider).addItems([{ sku: 101002, skuString: '101002', qty: 1 }]);
  await subscribed.saveItem({ ...item, cpfPbm: '52998224725' });
  const { state, handleActivatePbmDiscount } = await open({ sku: 101002 });
  const product = { ...state.product, pbm: { isApplied: false } } as ProductDetail;
  handleActivatePbmDiscount({ status: 'sucesso', product });
  await waitFor(() => expect(subscribed.getItem('101002')).toEqual(item));
});
