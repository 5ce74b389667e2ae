import { DIContainerImpl, type FetchAnswer, UnauthorizedError } from '@zq-bc/ports';
import type { AuthData } from '@zq-bc-account/business-impl/contracts';
import { Container } from '~/app/core/container';
import { query } from '~/app/core/graphql';
import { UserProvider } from '~/app/core/session';
import { AppProvider } from '~/app/packages-host/AppProvider';
import { backend, startApp } from '~/testing';

const marina = { username: '52998224725', password: 'marina123' };
const otavio = { username: '11144477735', password: 'otavio123' };
const LOGIN = '@account:auth';

let container: DIContainerImpl;
const session = () => Container.get(UserProvider);
const held = () => container.inject('CacheStore').get<AuthData>(LOGIN);
const asked = () => backend.operations.map(({ name }) => name);
const logIn = ({ username, password }: typeof marina) =>
  container.inject('AuthenticationZQStrategy').login(username, password);

async function start(isPackageInCharge: boolean, customer?: typeof marina, keepStorage = false) {
  backend.setRemoteConfig({
    enable_micro_account: isPackageInCharge,
    enable_micro_4x_login_b2c: isPackageInCharge,
  });
  await startApp({ customer, keepStorage });
  container = new DIContainerImpl();
  await AppProvider.execute(container);
}

/** Gives the session this moment of expiry. */
function expireAt(expirationTimestamp: number) {
  session().setState({ expirationTimestamp });
  backend.operations.length = 0;
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

it('logs in to the host as well, and out with it', async () => {
  await start(true);
  const afterLogin = jest.fn();
  container.inject('CallbackNavigationLoginStrategy').add(afterLogin);
  await logIn(marina);
  expect(afterLogin).toHaveBeenCalledTimes(1);
  expect(session().state.user?.name).toBe('Marina Teles');
  expect((await held())?.token).toBe(session().getToken());

  await session().logout();
  expect(await held()).toBeUndefined();
  expect(await container.inject('UserRepository').isUserLoggedIn()).toBe(false);

  // A login that a link opens, for one.
  await logIn(marina);
  expect(afterLogin).toHaveBeenCalledTimes(1);
});

it('logs nobody in whose login screen has closed meanwhile', async () => {
  await start(true);
  let isAwaited = true;
  const { username, password } = marina;
  const login = container.inject('LoginZQComponentController').login(username, password, '', () => isAwaited);
  isAwaited = false;
  await login;
  expect(await held()).toBeUndefined();
  expect(session().state.user).toBeNull();
});

it("knows the host's customer while the host logs people in, and leaves packages their own token", async () => {
  await start(false, marina);
  const users = container.inject('UserRepository');
  expect(await held()).toBeUndefined();
  expect(await users.isUserLoggedIn()).toBe(true);
  const { token } = await users.getCurrentUser();
  const answer = await container.inject('Networking').fetch('', {
    path: 'query User($token: String) { user(token: $token) { name } }',
    body: { token },
    mapResponse: ({ data }: FetchAnswer<{ user: { name: string } }>) => data,
  });
  expect(answer.user.name).toBe('Marina Teles');
});

it('asks once for all parts of a screen, and anew after a change', async () => {
  await start(true, marina);
  const users = container.inject('UserRepository');
  backend.operations.length = 0;
  const { id } = session().state.user ?? {};
  await Promise.all([users.getCurrentUser(), users.getCurrentUser()]);
  await users.getCurrentUser();
  expect(asked()).toEqual(['User']);
  // Packages write ids as text, which is no other customer.
  expect(session().state.user?.id).toBe(id);
  await users.updateUser({ phoneMobile: '11987654321' });
  await users.getCurrentUser();
  expect(asked()).toEqual(['User', 'UpdateUser', 'User']);
});

it('leaves no login to the packages once it is out of charge', async () => {
  await start(true, marina);
  expect(await held()).toBeDefined();
  await start(false, undefined, true);
  expect(session().isLogged()).toBe(true);
  expect(await held()).toBeUndefined();
});

it('renews a session once it has expired, not a millisecond earlier', async () => {
  await start(true, marina);
  const users = container.inject('UserRepository');
  const expiry = Date.now() + 5000;
  expireAt(expiry);
  const now = jest.spyOn(Date, 'now').mockReturnValue(expiry);
  await users.getCurrentUser();
  expect(asked()).toEqual(['User']);

  now.mockReturnValue(expiry + 1);
  const { token } = await users.getCurrentUser();
  expect(asked()).toEqual(['User', 'Relogin', 'User']);
  expect(backend.operations.at(-1)?.variables.token).toBe(token);
  expect(session().getToken()).toBe(token);
});

it.each([
  ['is renewed and sent again', [{ operation: 'User', times: 1 }], ['User', 'Relogin', 'User'], undefined],
  [
    'fails when it is refused again',
    [{ operation: 'User', times: 2 }],
    ['User', 'Relogin', 'User'],
    'sessão expirou',
  ],
  [
    'fails when the renewal is refused too',
    [{ operation: 'User' }, { operation: 'Relogin' }],
    ['User', 'Relogin'],
    'sessão expirou',
  ],
])('a request whose token is refused %s', async (_, refusals, operations, failure) => {
  await start(true, marina);
  backend.operations.length = 0;
  for (const refusal of refusals) backend.misbehave({ ...refusal, kind: 'expired-token' });
  const answer = container.inject('UserRepository').getCurrentUser();
  if (failure) await expect(answer).rejects.toThrow(failure);
  else await expect(answer).resolves.toMatchObject({ name: 'Marina Teles' });
  expect(asked()).toEqual(operations);
});

it('renews the session once for the host and its packages', async () => {
  await start(false, marina);
  expireAt(1);
  const path = 'query User($token: String) { user(token: $token) { name } }';
  const answers = [query('user'), container.inject('Networking').fetch('', { path }), query('address')];
  await Promise.all(answers);
  expect(asked().filter(name => name === 'Relogin')).toHaveLength(1);
});

it('lets nobody back in whose session was being renewed at the log-out', async () => {
  await start(true, marina);
  expireAt(1);
  backend.misbehave({ operation: 'Relogin', kind: 'late', delay: 100 });
  const answer = container.inject('UserRepository').getCurrentUser();
  await new Promise(resolve => setTimeout(resolve, 30));
  await session().logout();
  await answer.catch(() => {});
  expect(await held()).toBeUndefined();
  expect(session().state.user).toBeNull();
});

it("writes no customer's data into the login of the next one", async () => {
  await start(true, marina);
  backend.misbehave({ operation: 'User', kind: 'late', delay: 200 });
  const answer = container.inject('UserRepository').getCurrentUser();
  await new Promise(resolve => setTimeout(resolve, 30));
  await session().logout();
  await logIn(otavio);
  await expect(answer).rejects.toThrow(UnauthorizedError);
  expect((await held())?.user.name).toBe('Otávio Brandão');
  expect(session().state.user?.name).toBe('Otávio Brandão');
});

it('changes a profile and keeps what the answer leaves out', async () => {
  await start(true, marina);
  const onSuccess = jest.fn();
  const controller = container.inject('AccountEditController');
  controller.subscribe({ onSuccess, onError: onSuccess });
  const form = { name: 'Marina Teles', email: 'nova@exemplo.com', phoneMobile: '11988887777', gender: 1 };
  await controller.updateUser({ ...form, birthdate: '1990-05-20+9:00' });
  expect(onSuccess).toHaveBeenCalledWith(expect.anything(), 'Perfil alterado com sucesso!');
  expect(backend.operations.at(-1)?.variables.user).toMatchObject({ birthdate: '20/05/1990' });
  expect((await held())?.user).toMatchObject({ email: 'nova@exemplo.com', vucCode: 'V1001' });
  expect(session().state.user).toMatchObject({ id: 1001, email: 'nova@exemplo.com' });

  await controller.updateUser({ ...form, birthdate: 'amanhã' });
  expect(backend.operations.at(-1)?.variables.user).not.toHaveProperty('birthdate');
});
