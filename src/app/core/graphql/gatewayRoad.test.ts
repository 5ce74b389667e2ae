import { backend, startApp } from '~/testing';
import { Container } from '../container';
import { FlashMessageService } from '../messages';
import { UserProvider } from '../session';
import { query, type RequestFailure } from '.';
import { reconfigureClients } from './configureClients';

// The gateway stands before the brand's own site alone.
jest.mock('~/platform/buildEnvironment', () => {
  const { readBuildEnvironment } = jest.requireActual('../../../../environment');
  return { buildEnvironment: readBuildEnvironment({ BASE_URL: 'http://api.calmitov.example/' }) };
});

const showMessage = jest.spyOn(FlashMessageService, 'show').mockImplementation();
const addressOf = (zipCode: string) => query('address-by-zipcode', { zipCode }, { fetchPolicy: 'no-cache' });

let paths: string[];
const sentTo = (path: string) => paths.filter(sent => sent === path).length;

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
  backend.setDocument('sensedia-api-gateway', 'staging', { enabled: true });
  await startApp();
  showMessage.mockClear();
  paths = [];
  globalThis.fetch = ((input: string, init?: RequestInit) => {
    paths.push(new URL(input).pathname);
    return backend.fetch(input, init);
  }) as typeof fetch;
});

test('requests share one gateway token, fetched when first needed', async () => {
  const answers = await Promise.all([addressOf('01310100'), addressOf('80010030')]);
  expect(answers.some(({ error }) => error)).toBe(false);
  expect([sentTo('/gateway/token'), sentTo('/gateway/graphql'), sentTo('/graphql')]).toEqual([1, 2, 0]);
});

test('a token that the gateway refuses is replaced and the request sent again', async () => {
  await Container.get(UserProvider).setSensediaToken('vencido');
  expect((await addressOf('01310100')).error).toBeUndefined();
  expect([sentTo('/gateway/token'), sentTo('/gateway/graphql')]).toEqual([1, 2]);
  expect(showMessage).not.toHaveBeenCalled();
});

test('without a token the request fails quietly, and the next one tries again', async () => {
  backend.misbehave({ operation: '/gateway/token', kind: 'http' });
  const onError = jest.fn((error: RequestFailure) => error.kind);
  await query('address-by-zipcode', { zipCode: '01310100' }, { onError });
  expect(onError).toHaveBeenCalledTimes(1);
  expect(showMessage).not.toHaveBeenCalled();
  expect((await addressOf('01310100')).error).toBeUndefined();
});

test('a session outlives a renewal for which the gateway gives no token', async () => {
  await startApp({ customer: { username: '52998224725', password: 'marina123' } });
  const session = Container.get(UserProvider);
  session.setState({ sensediaToken: undefined, expirationTimestamp: 0 });
  backend.misbehave({ operation: '/gateway/token', kind: 'http' });
  expect((await query('address')).error).toBeDefined();
  expect(session.isLogged()).toBe(true);
  expect((await query('address')).error).toBeUndefined();
});

test("a developer's own address is reached directly, until the built one is back", async () => {
  reconfigureClients('http://localhost:4000/');
  await addressOf('01310100');
  expect([sentTo('/gateway/graphql'), sentTo('/graphql')]).toEqual([0, 1]);
  reconfigureClients('http://api.calmitov.example/');
  await addressOf('01310100');
  expect([sentTo('/gateway/graphql'), sentTo('/graphql')]).toEqual([1, 1]);
});
