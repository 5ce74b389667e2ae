import * as location from 'expo-location';
import { LocationProvider } from './LocationProvider';

jest.mock('expo-location');
const device = jest.mocked(location);
const answer = (granted: boolean) => ({ granted }) as location.LocationPermissionResponse;

beforeEach(() => {
  jest.resetAllMocks();
  const coords = { latitude: -8.0578381, longitude: -34.8828969 };
  device.getCurrentPositionAsync.mockResolvedValue({ coords } as location.LocationObject);
});

it('asks for the permission only when it may', async () => {
  device.getForegroundPermissionsAsync.mockResolvedValue(answer(false));
  device.requestForegroundPermissionsAsync.mockResolvedValue(answer(true));
  const provider = new LocationProvider();
  expect(await provider.getLocation()).toEqual({ hasChosenToActivateLocation: false });
  expect(device.requestForegroundPermissionsAsync).not.toHaveBeenCalled();
  expect(await provider.getLocation(true, 4)).toEqual({
    location: { latitude: '-8.0578', longitude: '-34.8829' },
    hasChosenToActivateLocation: true,
  });
});
