import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { findPackageService } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { renderApp } from '~/testing';

const marina = { username: '52998224725', password: 'marina123' };
const routes = () => Navigation.ref?.getRootState()?.routes.map(({ name }) => name);

const logIn = (customer: typeof marina) =>
  act(async () => {
    const answer = await mutate('login', { ...customer, rcToken: '' });
    if (answer) await Container.get(UserProvider).login(answer.login.user, answer.login, () => true);
  });

it("closes a customer's records and the results of their flows when another one logs in", async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await renderApp({ customer: marina });
  const navigator = await findPackageService('Navigator');
  await act(async () => navigator?.navigate('benefit/home'));
  await act(async () => navigator?.navigate('prime/invoice', { invoiceLink: 'https://loja.example/1' }));
  await act(async () => navigator?.navigate('prime/succes-cancel-prime'));
  await act(async () => Container.get(UserProvider).expire());
  await logIn({ username: '16180339805', password: 'lia12345' });
  await waitFor(() => expect(routes()).toEqual(['BottomBar', 'benefit/home', 'LoginPage']));
});

it('shows who has logged in again their own data', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await renderApp({ customer: marina });
  const navigator = await findPackageService('Navigator');
  await act(async () => navigator?.navigate('account/user/account-edit-screen'));
  await screen.findByDisplayValue('Marina Teles');
  await act(async () => Container.get(UserProvider).expire());
  await waitFor(() => expect(routes()).toContain('LoginPage'));
  await logIn(marina);
  await act(async () => Navigation.pop());
  expect(await screen.findByDisplayValue('Marina Teles')).toBeTruthy();
});

it("leaves a customer's package screen for the login when their session ends", async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await renderApp({ customer: marina });
  const navigator = await findPackageService('Navigator');
  await act(async () => navigator?.navigate('benefit/home'));
  expect(routes()).toContain('benefit/home');
  await act(async () => Container.get(UserProvider).logout());
  await waitFor(() => expect(routes()).toEqual(['BottomBar', expect.stringMatching(/login/i)]));
});

it.each([
  ['account/user/account-edit-screen', 'Nome completo'],
  ['account/user/change-password-screen', 'Senha atual'],
  ['account/address/address-creation-screen', 'Nome do endereço'],
  ['account/address/address-edition-screen', 'Nome do endereço'],
  ['healthhub/appointment-legal-data-form', 'Nome completo'],
  ['subscription/personalization', 'Sua assinatura será chamada por'],
  ['adherence/caregiver-register-adherence', 'O nome do cuidador é .'],
] as const)(
  'keeps what was typed on %s beneath the login when a session has expired',
  async (route, field) => {
    jest.spyOn(console, 'log').mockImplementation();
    await renderApp({ customer: marina });
    const book = await findPackageService('AddressRepository');
    const [address] = (await book?.getAddresses()) ?? [];
    await act(async () =>
      Navigation.push({ name: route, params: { addressId: address?.id, id: 7001, step: 2 } }),
    );
    await fireEvent.changeText(await screen.findByLabelText(field), 'Praia');
    await act(async () => Container.get(UserProvider).expire());
    await waitFor(() => expect(routes()).toContain('LoginPage'));
    await logIn(marina);
    await act(async () => Navigation.pop());
    expect(await screen.findByDisplayValue('Praia')).toBeTruthy();
  },
);

it('tells a subscription which address was chosen after the session had ended on the list', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await renderApp({ customer: marina });
  const navigator = await findPackageService('Navigator');
  await act(async () => navigator?.navigate('subscription/details', { id: 7001 }));
  await fireEvent.press(await screen.findByText('Endereço de entrega'));
  await act(async () => Container.get(UserProvider).expire());
  await waitFor(() => expect(routes()).toContain('LoginPage'));
  await logIn(marina);
  await act(async () => Navigation.pop());
  const [, another] = await screen.findAllByRole('radio', { name: /^Usar / });
  await fireEvent.press(another as never);
  expect(await screen.findByText('Você alterou o endereço da sua assinatura')).toBeOnTheScreen();
});

it('forgets what a login was to lead to that its customer has closed', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await renderApp();
  const goOn = jest.fn();
  const login = await findPackageService('LoginNavigation');
  const strategy = await findPackageService('CallbackNavigationLoginStrategy');
  await act(async () => login?.navigate(goOn));
  await act(async () => Navigation.pop());
  await act(async () => Navigation.push({ name: 'account/auth/login-screen' }));
  await act(async () => strategy?.execute());
  expect(goOn).not.toHaveBeenCalled();
  expect(routes()).toEqual(['BottomBar']);
  await act(async () => login?.navigate(goOn));
  await act(async () => strategy?.execute());
  expect(goOn).toHaveBeenCalledTimes(1);
});
