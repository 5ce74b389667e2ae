import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { findPackageService } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { renderApp } from '~/testing';

const marina = { username: '52998224725', password: 'marina123' };
const routes = () => Navigation.ref?.getRootState()?.routes.map(({ name }) => name);

it("leaves a customer's package screen for the login when their session ends", async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await renderApp({ customer: marina });
  const navigator = await findPackageService('Navigator');
  await act(async () => navigator?.navigate('benefit/home'));
  expect(routes()).toContain('benefit/home');
  await act(async () => Container.get(UserProvider).logout());
  await waitFor(() => expect(routes()).toEqual(['BottomBar', expect.stringMatching(/login/i)]));
});

it('keeps a half-typed address beneath the login when a session has expired', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await renderApp({ customer: marina });
  const navigator = await findPackageService('Navigator');
  await act(async () => navigator?.navigate('account/address/address-creation-screen'));
  await fireEvent.changeText(await screen.findByLabelText('Nome do endereço'), 'Praia');
  await act(async () => Container.get(UserProvider).expire());
  await waitFor(() => expect(routes()).toContain('LoginPage'));
  await act(async () => {
    const answer = await mutate('login', { ...marina, rcToken: '' });
    if (answer) await Container.get(UserProvider).login(answer.login.user, answer.login, () => true);
  });
  await act(async () => Navigation.pop());
  expect(await screen.findByDisplayValue('Praia')).toBeTruthy();
});
