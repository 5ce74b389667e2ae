import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import * as alerts from '~/platform/systemAlert';
import { backend, renderApp } from '~/testing';

const marina = { username: '52998224725', password: 'marina123' };
const top = () => Navigation.ref?.getRootState()?.routes.at(-1)?.name;
const { moreMenu, general, userPermissions } = Localized.strings;
const entries = () => screen.getAllByTestId(/^moreMenu-/).map(({ props }) => props.testID.slice(9));

async function open(customer?: typeof marina) {
  await renderApp({ customer });
  await fireEvent.press(screen.getByTestId('menu_mais'));
  await screen.findByText(moreMenu.others.title);
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});

// First: once the packages are loaded they stay for the tests after it.
it('leads to the pages of the host while the packages are off', async () => {
  backend.setRemoteConfig({ enable_boilerplate_micro4x: false, enable_micro_4x_account_profile: true });
  await open(marina);
  expect(entries()).not.toContain('Clube Quor');
  await fireEvent.press(screen.getByText(moreMenu.editAccount));
  await waitFor(() => expect(top()).toBe('AccountEditPage'));
});

it('offers a customer what is there, in the form that the switches choose', async () => {
  backend.setRemoteConfig({ enable_micro_account: true, enable_micro_4x_account_profile: true });
  await open(marina);
  expect(await screen.findByText('Clube Quor')).toBeTruthy();
  const { subscriptions } = moreMenu.myAccount;
  expect(entries()).toEqual(expect.arrayContaining(['Meus pedidos', subscriptions, 'Clube Quor']));
  await fireEvent.press(screen.getByText(moreMenu.editAccount));
  await waitFor(() => expect(top()).toBe('account/user/account-edit-screen'));
});

it('shows a guest the switches, which lead to the settings of the phone', async () => {
  const alert = jest.spyOn(alerts, 'systemAlert').mockImplementation();
  await open();
  expect(screen.queryByText(moreMenu.others.logout)).toBeNull();
  const toggle = screen.getByRole('switch', { name: moreMenu.settings.notifications });
  await fireEvent(toggle, 'valueChange', false);
  const { deactivate } = userPermissions.notifications;
  expect(alert.mock.lastCall?.slice(0, 2)).toContain(deactivate);
  expect(alert.mock.lastCall?.[2].at(-1)?.text).toBe(general.deactivate);
});
