import { act, waitFor } from '@testing-library/react-native';
import { findPackageService } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { renderApp } from '~/testing';

const routes = () => Navigation.ref?.getRootState()?.routes.map(({ name }) => name);

it("leaves a customer's package screen for the login when their session ends", async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await renderApp({ customer: { username: '52998224725', password: 'marina123' } });
  const navigator = await findPackageService('Navigator');
  await act(async () => navigator?.navigate('benefit/home'));
  expect(routes()).toContain('benefit/home');
  await act(async () => Container.get(UserProvider).logout());
  await waitFor(() => expect(routes()).toEqual(['BottomBar', expect.stringMatching(/login/i)]));
});
