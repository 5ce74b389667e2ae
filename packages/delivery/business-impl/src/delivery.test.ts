/*
 * Runs the business package in a real container with a fake cache, cart, phone and network, and
 * checks its controllers through the names they are registered under. `start` builds a fresh app
 * per call, so neither the cache nor the mocked answers leak between cases. GraphQL answers come
 * from `ask`, geocoding answers from `geocode`, and both are queued before the call that uses
 * them.
 */
import { startPackages } from '@zq-bc/ports/testing';
import type { EligibleProduct } from '../contracts';
import business from '.';

// Keeps the log output of the code under test out of the test report.
beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

const address = { id: '7', zipCode: '01310-100', city: 'São Paulo' };

/**
 * By default the flags are on and the cart is empty.
 */
function start({ isOn = true, products = [] as EligibleProduct[] } = {}) {
  const app = startPackages('Calmitov', business);
  // The fake cache keeps its values here, so an address that was set can be read back within the
  // same app.
  const kept = new Map<string, unknown>();
  const cache = {
    get: async (key: string) => kept.get(key),
    set: async (key: string, value: unknown) => void kept.set(key, value),
    remove: async (key: string) => void kept.delete(key),
  };
  // One object plays both the permission and the position service. It allows access by default,
  // but has no position until a test gives it one.
  const phone = { isEnabled: jest.fn(async () => true), getCurrentPosition: jest.fn() };
  const geocode = jest.fn();
  // Any flag gets the same answer, whatever its key.
  app.getFlag.mockReturnValue({ asBoolean: isOn, asNumber: 0, asString: '' });
  app.container
    .single('CacheStore', () => cache as never)
    .single('CartController', () => ({ getCart: async () => ({ products }) }) as never)
    .single('LocationPermission', () => phone as never)
    .single('Locations', () => phone as never)
    .single('Networking.rest', () => ({
      resetLink() {},
      // The repository's own `mapResponse` runs on the fake answer, so its parsing is tested too.
      // Without a `mapResponse`, `geocode` isn't called either, as optional chaining skips the
      // arguments.
      fetch: async (url, config) => config?.mapResponse?.({ data: geocode(url), status: 200 }) as never,
    }));
  return { ...app, cache, phone, geocode };
}

/**
 * A product that meets the conditions; the rows below change one thing at a time.
 */
const soldOut = { seller: { id: 'CALMITOV' }, availability: { hasStock: false }, codTarja: 1 };

// The rows with '3' and 4 show that a controlled medicine is recognised both as a string and as a
// number.
it.each([
  ['sold out at the brand itself', soldOut, true],
  ['without a word on stock', { ...soldOut, availability: {} }, true],
  ['in stock', { ...soldOut, availability: { hasStock: true } }, false],
  ['without availability', { ...soldOut, availability: undefined }, false],
  ['of the other brand', { ...soldOut, seller: { id: 'CALMIQUOR' } }, false],
  ['of nobody', { ...soldOut, seller: undefined }, false],
  ['controlled', { ...soldOut, codTarja: '3' }, false],
  ['on prescription only', { ...soldOut, codTarja: 4 }, false],
  ['missing', undefined, false],
])('knows whether a product %s may be delivered by access', async (_, product, isEligible) => {
  const on = start().container.inject('AccessAvailabilityController');
  expect(await on.isProductEligible(product)).toBe(isEligible);
  // With the flag off even the eligible product is refused.
  const off = start({ isOn: false }).container.inject('AccessAvailabilityController');
  expect(await off.isProductEligible(product)).toBe(false);
});

// One product of subcategory 573 makes the whole cart ineligible, even beside a product sold by
// access.
it.each([
  [[{ accessAvailability: true }, {}], true],
  [[{ accessAvailability: true }, { cdSubCategoria: 573 }], false],
  [[{}], false],
  [[], false],
])('knows whether the cart %j may be', async (products, isEligible) => {
  const { container } = start({ products });
  expect(await container.inject('AccessAvailabilityController').isCartEligible()).toBe(isEligible);
});

it('asks for availability at the kept address, which can be forgotten', async () => {
  const { container, ask } = start();
  const addresses = container.inject('DeliveryAddressController');
  const rules = container.inject('AccessAvailabilityController');
  const products = [{ sku: 1 }];
  // No address is kept yet, so the answer is false and the back end isn't asked.
  expect(await rules.checkProductsAvailability(products)).toBe(false);
  expect(ask).not.toHaveBeenCalled();

  await addresses.setDeliveryAddress(address);
  expect(await addresses.getDeliveryAddress()).toEqual(address);
  ask.mockResolvedValueOnce({ CheckProductsAvailability: [{ sku: '1', available: true }] });
  expect(await rules.checkProductsAvailability(products)).toEqual([{ sku: '1', available: true }]);
  expect(ask).toHaveBeenCalledWith('AccessAvailabilityRepository.getProductsAvailability', {
    products,
    zipCode: '01310-100',
  });
  // The original message 'lost' gives way to one that names the controller's method.
  ask.mockRejectedValueOnce(new Error('lost'));
  await expect(rules.checkProductsAvailability(products)).rejects.toThrow(
    'AccessAvailabilityControllerImpl.checkProductsAvailability',
  );

  await addresses.setDeliveryAddress(null);
  expect(await addresses.getDeliveryAddress()).toBeNull();
});

// An undefined `answer` marks the rows where the second request must not happen.
it.each([
  [[], '', undefined, true],
  [[{ start: '0', end: '9' }], '', undefined, false],
  [[{ start: '0', end: '9' }], '01310100', true, true],
  [[{ start: '0', end: '9' }], '69900000', false, false],
])(
  'with the ranges %j allows the code "%s" as the back end does',
  async (ranges, code, answer, isAllowed) => {
    const { container, ask } = start();
    // The answers are used in the order they are queued: first the ranges, then the verdict on the
    // code.
    ask
      .mockResolvedValueOnce({ getZipCodeRangesGlobalAddress: ranges })
      .mockResolvedValueOnce({ hasGlobalAddressAllowed: answer });
    expect(await container.inject('ZipCodeAllowedController').isZipCodeAllowed(code)).toBe(isAllowed);
    // With no ranges or no code one request is enough; otherwise the code itself is checked in a
    // second one.
    expect(ask).toHaveBeenCalledTimes(answer === undefined ? 1 : 2);
  },
);

it('finds the address of the position, once the phone may tell it', async () => {
  const { container, phone, geocode } = start();
  const controller = container.inject('RetrieveAddressController');
  // Refuses just once, so the calls further down have permission again.
  phone.isEnabled.mockResolvedValueOnce(false);
  await expect(controller.getAddressByLocation()).rejects.toThrow(
    'Desculpe, ocorreu um problema ao ativar a localização',
  );
  expect(phone.getCurrentPosition).not.toHaveBeenCalled();

  phone.getCurrentPosition.mockResolvedValue({ latitude: -23.56, longitude: -46.65 });
  // No result at all is a failure named after the repository, not an empty address.
  geocode.mockReturnValueOnce({ results: [] });
  await expect(controller.getAddressByLocation()).rejects.toThrow(
    'RetrieveAddressRepositoryImpl.getAddressByLocation',
  );
  // The wanted type stands second, so a lookup that compared only the first one would fail. Only
  // the state needs a short name of its own.
  const part = (type: string, long_name: string, short_name = long_name) => ({
    types: ['political', type],
    long_name,
    short_name,
  });
  geocode.mockReturnValueOnce({
    results: [
      {
        address_components: [
          part('route', 'Avenida Paulista'),
          part('administrative_area_level_1', 'São Paulo', 'SP'),
          part('postal_code', '01310-100'),
        ],
      },
    ],
  });
  // No part has the type 'sublocality', so the district is empty rather than undefined. `state`
  // and `uf` come from the same part, 'São Paulo' as its long name and 'SP' as its short one.
  expect(await controller.getAddressByLocation()).toMatchObject({
    name: 'Avenida Paulista',
    district: '',
    state: 'São Paulo',
    uf: 'SP',
    zipCode: '01310-100',
  });
  // Latitude goes before longitude, joined by a comma; swapped, they would name another place.
  expect(geocode).toHaveBeenLastCalledWith('<GEOCODE_API_URL>-23.56,-46.65&key=<GEOCODE_API_KEY>');
});
