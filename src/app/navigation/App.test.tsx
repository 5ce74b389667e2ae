import { act, render, screen, waitFor } from '@testing-library/react-native';
import { findPackageService, packageService } from '@zq-bc/ports';
import { Linking } from 'react-native';
import { GlobalAddressProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { AppProvider } from '~/app/packages-host/AppProvider';
import { backend, startApp } from '~/testing';
import { App, withAppProviders } from '.';
import { linkPrefixes } from './links/linkSources';

const top = () => Navigation.ref?.getCurrentRoute()?.name;

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
});

async function start(link?: string) {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(link ? linkPrefixes[0] + link : null);
  const Root = withAppProviders(App);
  await render(<Root />);
}

it('draws its tabs before the packages are there, and then opens the package screen of its link', async () => {
  const load = AppProvider.execute;
  let letThemCome = () => {};
  const comes = new Promise<void>(resolve => {
    letThemCome = resolve;
  });
  jest.spyOn(AppProvider, 'execute').mockImplementationOnce(container => comes.then(() => load(container)));
  await startApp();
  await start('help/help-home');
  expect(screen.getByText('Pedidos')).toBeTruthy();
  expect(packageService('HelpScreenNavigation')).toBeUndefined();
  letThemCome();
  await waitFor(() => expect(top()).toBe('help/help-home'));
  expect(Navigation.ref?.getRootState()?.routes).toHaveLength(2);
});

it('keeps an address that was chosen while the packages were loading', async () => {
  await startApp();
  await start();
  const street = { street: 'Rua Augusta', zipCode: '01305-000' } as never;
  await act(async () => Container.get(GlobalAddressProvider).setSelectedAddress(street));
  const keeper = await findPackageService('DeliveryAddressController');
  expect(await keeper?.getDeliveryAddress()).toMatchObject({ street: 'Rua Augusta' });
});

it('works without the packages while they are switched off', async () => {
  backend.setRemoteConfig({ enable_boilerplate_micro4x: false });
  await startApp();
  await start();
  expect(await findPackageService('HelpScreenNavigation')).toBeUndefined();
  await act(async () => Navigation.push('CartPage'));
  expect(top()).toBe('CartPage');
});
