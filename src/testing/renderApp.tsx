import { act, configure, render, screen, waitFor } from '@testing-library/react-native';
import { GlobalAddressProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import type { PageName } from '~/app/core/page';
import { UserProvider } from '~/app/core/session';
import { configureApp } from '~/app/core/startup';
import { LocalDataSource } from '~/app/core/storage';
import { pageTitles } from '~/app/core/texts';
import { App, withAppProviders } from '~/app/navigation';
import './backend';

// The whole app takes its time on a busy machine.
configure({ asyncUtilTimeout: 10_000 });

/** See the customers in backend/README.md. */
interface Customer {
  username: string;
  password: string;
}

interface Start {
  /** Who is logged in. */
  customer?: Customer;
  /** Keeps what the last start left on the phone. */
  keepStorage?: boolean;
}

async function logIn(customer: Customer): Promise<void> {
  const session = Container.get(UserProvider);
  const answer = await mutate('login', { ...customer, rcToken: '' });
  if (!answer) throw new Error(`${customer.username} could not log in`);
  await session.login(answer.login.user, answer.login, () => true);
}

/** Logs in on the login page, which then closes. */
export async function logInAbove(customer: Customer): Promise<void> {
  await waitFor(() => expect(Navigation.isOnTop('LoginPage')).toBe(true));
  await act(() => logIn(customer));
  await act(async () => Navigation.pop());
}

/** The app up to the point where nothing is drawn yet: settings read, session restored, customer logged in. */
export async function startApp({ customer, keepStorage = false }: Start = {}): Promise<void> {
  Container.clear();
  const storage = new LocalDataSource();
  if (!keepStorage) {
    await storage.removeKeys(await storage.getAllKeys());
    // The invitation to the consents would lie over the home page.
    await storage.set('@Lgpd:neverToAppearAgain', true);
  }
  await configureApp();
  const session = Container.get(UserProvider);
  await session.restored;
  if (!customer) return;
  await logIn(customer);
  // The login has closed by then, but tests begin at rest.
  if (!Container.get(GlobalAddressProvider).getSelectedAddress()) await session.ensureAddress();
}

/** The whole app with everything around it, on its first tab or on the page given. */
export async function renderApp(start: Start & { page?: PageName; params?: object } = {}) {
  await startApp(start);
  const Root = withAppProviders(App);
  await render(<Root />);
  await screen.findAllByRole('button', { name: pageTitles.more });
  const { page, params } = start;
  if (page) await act(async () => Navigation.push({ name: page, params }));
}
