import { AppState } from 'react-native';
import { backend, startApp } from '~/testing';
import { Container } from '../container';
import { UserProvider } from '../session';

const marina = { username: '52998224725', password: 'marina123' };
const session = () => Container.get(UserProvider);
const settle = () => new Promise(resolve => setTimeout(resolve, 50));
const sent = (name: string) => backend.operations.filter(operation => operation.name === name);

/** The customer leaves the app and comes back to it. */
async function comeBack(): Promise<void> {
  const { calls } = jest.mocked(AppState.addEventListener).mock;
  for (const [, listener] of calls) listener('active');
  await settle();
}

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
  // Earlier tests' apps go on listening.
  jest.spyOn(AppState, 'addEventListener').mockClear();
});
afterEach(() => jest.restoreAllMocks());

test('a device that could not be registered at the login is, once the customer is back', async () => {
  backend.misbehave({ operation: 'associate-device', kind: 'lost', times: 2 });
  await startApp({ customer: marina });
  expect(session().state.notificationTokenSent).toBe(false);
  await comeBack();
  expect(session().state.notificationTokenSent).toBe(false);
  await comeBack();
  expect(session().state.notificationTokenSent).toBe(true);
  await comeBack();
  expect(sent('AssociateDevice')).toHaveLength(3);
});

test("the courier's number reaches the back end after a restart, the last one alone", async () => {
  await startApp({ customer: marina });
  backend.misbehave({ operation: 'update-user', kind: 'lost', times: 2 });
  const update = (phone: string) => session().updatePhoneMobile(phone, () => {});
  await Promise.all([update('(11) 91111-1111'), update('(11) 92222-2222')]);
  backend.operations.length = 0;

  await startApp({ keepStorage: true });
  await settle();
  expect(sent('UpdateUser').map(({ variables }) => variables)).toEqual([
    expect.objectContaining({ user: { phoneMobile: '11922222222' } }),
  ]);
});

test('nothing is owed to a customer who has gone', async () => {
  await startApp({ customer: marina });
  backend.misbehave({ operation: 'update-user', kind: 'lost' });
  await session().updatePhoneMobile('(11) 91111-1111', () => {});
  await session().logout();
  await comeBack();
  expect(sent('UpdateUser')).toHaveLength(1);
});
