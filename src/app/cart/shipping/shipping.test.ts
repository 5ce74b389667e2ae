import { GlobalAddressProvider, PrimeProvider, SelectedAddressType } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { UserProvider } from '~/app/core/session';
import { backend, startApp } from '~/testing';
import { FastDeliveryProvider, ShippingProvider } from '.';

const PAULISTA = '01310100';
const SANTOS = '11010-000';
const dipirona = { sku: 101001, skuString: '101001', qty: 1, unitPrice: 5.49 };
const paracetamol = { sku: 101011, skuString: '101011', qty: 1, unitPrice: 7.89 };
/** Too heavy for a courier together. */
const nappies = { sku: 101001, skuString: '101001', qty: 400 };

const calculator = () => Container.get(ShippingProvider);
const selection = () => Container.get(GlobalAddressProvider);
const variablesOf = (name: string) =>
  backend.operations.filter(operation => operation.name === name).map(({ variables }) => variables);

beforeEach(async () => {
  await startApp();
  backend.operations.length = 0;
  await selection().setZipCode(PAULISTA);
  calculator().setState({ products: [dipirona] });
});

test.each([
  ['anybody', false, 'APP'],
  ['a member of the club', true, 'PRIME_101'],
])('quotes for %s', async (_who, isPrime, clientType) => {
  Container.get(PrimeProvider).setState({ isPrime });
  await calculator().getShippingList();
  expect(variablesOf('ListShipping')).toEqual([
    expect.objectContaining({
      zipCode: '01310-100',
      clientType,
      validateWeight: true,
      products: [dipirona],
    }),
  ]);
  expect(calculator().state.listShipping.map(({ id }) => id)).toContain('1-rapida');
  expect(calculator().state).toMatchObject({
    hasAddress: true,
    loadingShipping: false,
    isQueryLoading: false,
  });
});

test('without the weight check the request does not mention it', async () => {
  Container.get(FastDeliveryProvider).setState({ isValidateWeightEnabled: false });
  await calculator().getShippingList();
  expect(variablesOf('ListShipping')[0]).not.toHaveProperty('validateWeight');
});

describe('quotes never outlive their question', () => {
  test('another product starts without them, and a late answer is for the last one', async () => {
    await calculator().getShippingList();
    expect(calculator().state.listShipping).not.toEqual([]);
    backend.misbehave({ operation: 'list-shipping', kind: 'late', delay: 40 });
    const late = calculator().getShippingList();
    calculator().setState({ products: [paracetamol] });
    expect(calculator().state.listShipping).toEqual([]);
    await late;
    expect(variablesOf('ListShipping').map(({ products }) => products)).toEqual([
      [dipirona],
      [dipirona],
      [paracetamol],
    ]);
    expect(calculator().state.loadingShipping).toBe(false);
  });

  test('the last quantity wins, also when its answer comes first', async () => {
    const expensive = { ...dipirona, unitPrice: 100 };
    const priceOf = () => calculator().state.listShipping[0]?.price.value;
    backend.misbehave({ operation: 'list-shipping', kind: 'late', delay: 40 });
    const late = calculator().getShippingList();
    calculator().setState({ products: [{ ...expensive, qty: 3 }] });
    await calculator().getShippingList();
    expect(priceOf()).toBe(0);
    await late;
    expect(priceOf()).toBe(0);
  });

  test.each([
    ['another code leaves none', SANTOS, 0],
    ['the same code leaves those that are there', PAULISTA, 3],
  ])('a failed request for %s', async (_case, zipCode, count) => {
    await calculator().getShippingList();
    await calculator().getStoresByLocation();
    const { listStores } = calculator().state;
    await selection().setZipCode(zipCode);
    backend.misbehave({ operation: 'list-shipping', kind: 'lost' });
    backend.misbehave({ operation: 'stores-by-location', kind: 'error' });
    await Promise.all([calculator().getShippingList(), calculator().getStoresByLocation()]);
    expect(calculator().state.listShipping).toHaveLength(count);
    expect(calculator().state.listStores).toEqual(count ? listStores : []);
    expect(calculator().state.isQueryLoading).toBe(false);
  });
});

describe('the address of a postal code', () => {
  const home = {
    zipCode: SANTOS,
    street: 'Rua do Porto',
    number: '7',
    type: SelectedAddressType.USER_ADDRESS,
  };

  test('is the selected one where it has the code', async () => {
    await selection().setSelectedAddress(home);
    await calculator().getAddressByZipCode();
    expect(calculator().state).toMatchObject({ zipCode: SANTOS, address: home });
    expect(variablesOf('AddressByZipcode')).toEqual([]);
    await selection().setZipCode(PAULISTA);
    expect(calculator().state.address).toBeNull();
    await calculator().getAddressByZipCode();
    expect(calculator().state.address).toMatchObject({ city: 'São Paulo' });
  });

  test('is needed for a code to count', async () => {
    expect(await calculator().isValidAddressByZipCode(PAULISTA)).toBe(true);
    expect(await calculator().isValidAddressByZipCode('00000-000')).toBe(false);
    backend.misbehave({ operation: 'address-by-zipcode', kind: 'lost' });
    expect(await calculator().isValidAddressByZipCode(PAULISTA)).toBeUndefined();
  });
});

test('searches by region answer the caller who asked, and end the loading first', async () => {
  const onSuccess = jest.fn(() => expect(calculator().state.isQueryLoading).toBe(false));
  await calculator().getCity('Santos', [dipirona], onSuccess);
  expect(onSuccess).not.toHaveBeenCalled();
  calculator().setState({ abbreviationState: 'SP' });
  await calculator().getCity('Santos', [dipirona], onSuccess);
  expect(onSuccess).toHaveBeenCalledWith({
    storesByNeighborhood: expect.objectContaining({ optionList: ['Santos'] }),
  });
  const onError = jest.fn();
  backend.misbehave({ operation: 'stores-by-neighborhood', kind: 'error' });
  await calculator().getNeighborhood('Santos', 'Centro', [dipirona], onSuccess, onError);
  expect(onError).toHaveBeenCalledTimes(1);
});

test('keeps why fast delivery is refused, until the next request', async () => {
  const courier = Container.get(FastDeliveryProvider);
  const ask = (products: (typeof dipirona)[]) =>
    courier.listShipping({ products, zipCode: PAULISTA, clientType: 'APP' });
  await ask([{ ...dipirona, ...nappies }]);
  expect(courier.getFastDeliveryDisabled()).toMatchObject({ reason: 'EXCEEDED_MAXIMUM_WEIGHT' });
  await ask([dipirona]);
  expect(courier.getFastDeliveryDisabled()).toBeNull();
});

test('a log-out forgets the place', async () => {
  await calculator().getShippingList();
  await Container.get(UserProvider).logout(false);
  expect(calculator().state).toMatchObject({
    zipCode: '',
    address: null,
    listShipping: [],
    hasAddress: false,
  });
});
