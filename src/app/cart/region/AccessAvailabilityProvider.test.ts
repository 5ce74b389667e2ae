import { GlobalAddressProvider, SelectedAddressType } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { FlashMessageService } from '~/app/core/messages';
import { UserProvider } from '~/app/core/session';
import { LocalDataSource } from '~/app/core/storage';
import { Localized } from '~/app/core/texts';
import { backend, startApp } from '~/testing';
import { AccessAvailabilityProvider, type RegionalProduct } from '.';

const SAO_PAULO = '01310-100';
const SALVADOR = '40010-000';
/** Some regions deliver up to five of it. */
const rare: RegionalProduct = {
  sku: 101123,
  skuString: '101123',
  seller: { id: '1', name: 'Calmitov' },
  codTarja: 1,
  cdSubCategoria: 11901,
  price: { value: 6.49 },
  availability: { hasStock: false },
};

const region = () => Container.get(AccessAvailabilityProvider);
const settled = () => new Promise(resolve => setTimeout(resolve, 20));
const asked = () => backend.operations.filter(({ name }) => name === 'CheckProductsAvailability');
const start = async (options?: Parameters<typeof startApp>[0]) => {
  await startApp(options);
  region();
  await settled();
};

beforeEach(async () => {
  await start();
  await region().setZipcode(SAO_PAULO);
  backend.operations.length = 0;
});

test.each<[string, boolean, RegionalProduct | undefined]>([
  ['out of the regular stock', true, rare],
  ['without a seller', true, { ...rare, seller: null }],
  ['in the regular stock', false, { ...rare, availability: { hasStock: true } }],
  ['of a marketplace seller', false, { ...rare, seller: { id: '101' } }],
  ['that is controlled', false, { ...rare, codTarja: 3 }],
  ['whose stock is unknown', false, { ...rare, availability: null }],
  ['that is missing', false, undefined],
])('a product %s falls under the feature: %p', (_which, isEligible, product) => {
  expect(region().isProductEligible(product)).toBe(isEligible);
});

describe('a quantity for the cart', () => {
  const show = jest.spyOn(FlashMessageService, 'show');
  beforeEach(() => show.mockClear());

  test('counts what the cart holds, and is refused with a message', async () => {
    expect(await region().validateProductQuantityChange(rare, 2, undefined, 3)).toBe(true);
    expect(show).not.toHaveBeenCalled();
    expect(await region().validateProductQuantityChange(rare, 3, { offsetHeight: 80 }, 3)).toBe(false);
    const message = Localized.strings.accessAvailability.unavailableQuantity;
    expect(show).toHaveBeenCalledWith(expect.objectContaining({ message, offsetHeight: 80 }));
  });

  test('passes unasked where the feature is not about the product', async () => {
    const stocked = { ...rare, availability: { hasStock: true } };
    expect(await region().validateProductQuantityChange(stocked, 99)).toBe(true);
    expect(asked()).toEqual([]);
  });

  test('is refused while nobody can tell', async () => {
    backend.misbehave({ operation: 'check-products-availability', kind: 'lost' });
    expect(await region().validateProductQuantityChange(rare, 1)).toBe(false);
  });
});

test.each([
  [SAO_PAULO, 1, 'disponivel'],
  [SAO_PAULO, 6, 'indisponivel'],
  [SALVADOR, 1, 'cep_nao_atendido'],
  ['', 1, 'elegivel'],
])('events say of a product at %p, %p times: %p', async (zipcode, qty, value) => {
  await region().setZipcode(zipcode);
  await region().checkProductsAvailability([{ ...rare, qty, accessAvailability: true }]);
  expect(region().getDimension12(rare)).toBe(value);
  expect(region().getDimension12(rare, true)).toBe('elegivel');
});

test('an answer for an earlier postal code comes too late', async () => {
  backend.misbehave({ operation: 'check-products-availability', kind: 'late', delay: 40 });
  const late = region().checkProductsAvailability([rare]);
  await region().setZipcode(SALVADOR);
  await region().checkProductsAvailability([rare]);
  await late;
  expect(region().state).toMatchObject({
    productsAvailabilityList: [{ sku: '101123', available: false }],
    loadingProductList: false,
  });
});

test('leaving the cart forgets the cart, not the place', async () => {
  await region().setDeliveryAtHome(true);
  expect(await region().shouldValidateCart([{ ...rare, accessAvailability: true }])).toBe(true);
  await region().clearProviderState();
  expect(region().state).toMatchObject({
    accessAvailabilityEnabled: true,
    zipcode: SAO_PAULO,
    shouldValidateCart: false,
    deliveryAtHome: false,
  });
});

test('a cart with a product that must stay cool is not delivered by region', async () => {
  const cart = [{ ...rare, accessAvailability: true }];
  expect(await region().isCartEligible(cart)).toBe(true);
  expect(await region().isCartEligible([...cart, { cdSubCategoria: 573 }])).toBe(false);
});

test('the next start takes the stored postal code, unless an address is selected', async () => {
  await start({ keepStorage: true });
  expect(region().state.zipcode).toBe(SAO_PAULO);

  await startApp({ keepStorage: true });
  const type = SelectedAddressType.USER_ADDRESS;
  await Container.get(GlobalAddressProvider).setSelectedAddress({ zipCode: SALVADOR, type });
  region();
  await settled();
  expect(region().state.zipcode).toBe(SALVADOR);
  expect(await new LocalDataSource().get('sessionStore-zipcode')).toBe(SALVADOR);
});

test("finds the customer's address with the postal code, however it is written", async () => {
  await start({ customer: { username: 'marina@exemplo.com', password: 'marina123' } });
  const home = Container.get(UserProvider).state.defaultAddress?.zipCode ?? '';
  expect(region().state.zipcode).toBe(home);
  await region().setZipcode(home.replace('-', ''));
  await region().getAddressByZipcode();
  expect(region().state.address?.zipCode).toBe(home);
});
