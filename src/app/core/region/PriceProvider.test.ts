import * as location from 'expo-location';
import { backend, startApp } from '~/testing';
import { GlobalAddressProvider, SelectedAddressType } from '../address';
import { Container } from '../container';
import { PriceProvider } from './PriceProvider';

jest.mock('expo-location');
const device = jest.mocked(location);
const marina = { username: 'marina@exemplo.com', password: 'marina123' };

function allowLocation(granted: boolean) {
  device.getForegroundPermissionsAsync.mockResolvedValue({ granted } as location.LocationPermissionResponse);
}

const pairAt = (branchId: number) => ({ branchId, branchStockId: branchId * 100 + 1 });

async function findRegion() {
  const prices = Container.get(PriceProvider);
  const heard = jest.fn();
  prices.onBranchIdStockIdChange(heard);
  await prices.getUserLocation();
  const asked = backend.operations.map(({ name }) => name).filter(name => name.startsWith('BranchId'));
  return { prices, heard, asked, pair: prices.state.branchIdBranchStockIdWhenUserOpenApp };
}

test.each([
  [true, marina, ['BranchIdBranchStockIdLatitudeLongitude']],
  [false, marina, ['BranchIdBranchStockIdUserAddress']],
  [false, undefined, []],
])('with location %p and customer %p it asks %p and tells once', async (granted, customer, expected) => {
  allowLocation(granted);
  device.getCurrentPositionAsync.mockResolvedValue({
    coords: { latitude: -23.5505, longitude: -46.6333 },
  } as location.LocationObject);
  await startApp({ customer });
  await Container.get(GlobalAddressProvider).clearGlobalAddress();
  const { asked, heard, pair } = await findRegion();
  expect(asked).toEqual(expected);
  expect(heard).toHaveBeenCalledTimes(1);
  expect(Boolean(pair)).toBe(expected.length > 0);
});

test('without a position or an answer it still tells, also whoever comes later', async () => {
  allowLocation(true);
  device.getCurrentPositionAsync.mockRejectedValue(new Error('no signal'));
  await startApp({ customer: marina });
  await Container.get(GlobalAddressProvider).clearGlobalAddress();
  backend.misbehave({ operation: 'branch-id-branch-stock-id-user-address', kind: 'error' });
  const { prices, heard, pair } = await findRegion();
  expect(heard).toHaveBeenCalledTimes(1);
  expect(pair).toBeNull();
  const late = jest.fn();
  prices.onBranchIdStockIdChange(late);
  expect(late).toHaveBeenCalledTimes(1);
});

test('the region follows the place that the customer names, and the last one wins', async () => {
  allowLocation(true);
  const coords = { latitude: -23.5505, longitude: -46.6333 };
  device.getCurrentPositionAsync.mockResolvedValue({ coords } as location.LocationObject);
  await startApp();
  const { prices, heard } = await findRegion();
  const settled = () => new Promise(resolve => setTimeout(resolve, 60));
  const region = () => prices.state.branchIdBranchStockIdWhenUserOpenApp;
  const place = Container.get(GlobalAddressProvider);
  expect(region()).toMatchObject(pairAt(1));

  const operation = 'branch-id-branch-stock-id-latitude-longitude';
  backend.misbehave({ operation, kind: 'late', delay: 40 });
  await place.setZipCode('20040-002');
  await place.setSelectedAddress({ zipCode: '40010-000', type: SelectedAddressType.USER_ADDRESS });
  await settled();
  expect(region()).toMatchObject(pairAt(5));
  expect(heard).toHaveBeenCalledTimes(2);

  // The last region's prices don't hold where nobody knows which ones do.
  backend.misbehave({ operation, kind: 'error' });
  await place.setZipCode('80010-000');
  await settled();
  expect(region()).toBeNull();
  await place.clearGlobalAddress();
  await settled();
  expect(region()).toMatchObject(pairAt(1));
});
