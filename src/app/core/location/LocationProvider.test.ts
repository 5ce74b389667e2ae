import * as location from 'expo-location';
import { LocationProvider } from './LocationProvider';

jest.mock('expo-location', () => ({
  getCurrentPositionAsync: jest.fn(),
  getForegroundPermissionsAsync: jest.fn(),
  getLastKnownPositionAsync: jest.fn(),
  hasServicesEnabledAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
}));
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
  device.getForegroundPermissionsAsync.mockResolvedValueOnce(answer(true));
  await provider.getLocation();
  expect(device.getCurrentPositionAsync).toHaveBeenCalledWith({ mayShowUserSettingsDialog: false });
  expect(await provider.getLocation(true, 4)).toEqual({
    location: { latitude: '-8.0578', longitude: '-34.8829' },
    hasChosenToActivateLocation: true,
  });
});

it.each(['is switched off', 'takes too long'])(
  'says where the device last was when its location %s',
  async reason => {
    jest.useFakeTimers();
    device.getForegroundPermissionsAsync.mockResolvedValue(answer(true));
    const coords = { latitude: -23.5, longitude: -46.6 };
    device.getLastKnownPositionAsync.mockResolvedValueOnce({ coords } as location.LocationObject);
    device.getCurrentPositionAsync.mockImplementation(() =>
      reason === 'takes too long' ? new Promise(() => {}) : Promise.reject(new Error('No provider')),
    );
    const located = new LocationProvider().getLocation();
    await jest.advanceTimersByTimeAsync(8000);
    expect((await located).location).toEqual({ latitude: '-23.5', longitude: '-46.6' });

    device.getLastKnownPositionAsync.mockResolvedValueOnce(null);
    const unknown = new LocationProvider().getLocation();
    await jest.advanceTimersByTimeAsync(8000);
    expect(await unknown).toEqual({ hasChosenToActivateLocation: true });
    jest.useRealTimers();
  },
);
