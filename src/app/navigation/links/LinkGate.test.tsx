/*
 * Starts the whole app from a faked link and waits until a login route is open, which takes a
 * while because the gate first has to learn whether anyone is logged in.
 */
import { render, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Navigation } from '~/app/core/navigation';
import { App, withAppProviders } from '~/app/navigation';
import { startApp } from '~/testing';
import { linkPrefixes } from './linkSources';

it('leads a guest to the login when a link to a page for customers starts the app', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(`${linkPrefixes[0]}benviracardlist`);
  await startApp();
  const Root = withAppProviders(App);
  await render(<Root />);
  await waitFor(() => expect(Navigation.ref?.getCurrentRoute()?.name).toMatch(/login/i));
});
