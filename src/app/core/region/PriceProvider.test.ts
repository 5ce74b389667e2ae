import * as location from 'expo-location';
import { backend, startApp } from '~/testing';
import { Container } from '../container';
import { PriceProvider } from './PriceProvider';

jest.mock('expo-location');
const device = jest.mocked(location);
const marina = { username: 'marina@exemplo.com', password: 'marina123' };

function allowLocation(granted: boolean) {
  device.getForegroundPermissionsAsync.mockResolvedValue({ granted } as location.LocationPermissionResponse);
}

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
  const { asked, heard, pair } = await findRegion();
  expect(asked).toEqual(expected);
  expect(heard).toHaveBeenCalledTimes(1);
  expect(Boolean(pair)).toBe(expected.length > 0);
});

test('without a position or an answer it still tells, also whoever comes later', async () => {
  allowLocation(true);
  device.getCurrentPositionAsync.mockRejectedValue(new Error('no signal'));
  await startApp({ customer: marina });
  backend.misbehave({ operation: 'branch-id-branch-stock-id-user-address', kind: 'error' });
  const { prices, heard, pair } = await findRegion();
  expect(heard).toHaveBeenCalledTimes(1);
  expect(pair).toBeNull();
  const late = jest.fn();
  prices.onBranchIdStockIdChange(late);
  expect(late).toHaveBeenCalledTimes(1);
});
