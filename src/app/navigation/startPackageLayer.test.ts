import { GlobalAddressProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { AppProvider } from '~/app/packages-host/AppProvider';
import { startApp } from '~/testing';
import { startPackageLayer } from './startPackageLayer';

test('without the packages nobody keeps an address, so there is none to choose', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(AppProvider, 'execute').mockRejectedValue(new Error('broken'));
  await startApp();
  const place = Container.get(GlobalAddressProvider);
  expect(place.isGlobalAddressEnabled()).toBe(true);
  expect(await startPackageLayer()).toBeNull();
  expect(place.isGlobalAddressEnabled()).toBe(false);
});
