/*
 * Runs the real clients against a simulated backend and checks what callers get, which screens
 * open and what the host is told. `navigate` is replaced throughout, so screens are merely
 * recorded. The first tests use the platform as it is lent by default; the group at the end
 * switches to the programme's own app, where a refused token can be renewed.
 */
import { platform } from '../platform';
import { backend, host, lendTestPlatform, requests } from '../testing/programme';
import { apiClient, cardGatewayClient, cartClient, expiredNoticeStorage } from './clients';
import { statusOf } from './failures';
import * as navigation from './navigation';
import { RestClient } from './RestClient';
import {
  accessTokenStorage,
  appAuthConfigStorage,
  memberNumberStorage,
  refreshTokenStorage,
} from './session';
import { getBaseURL } from './settings';

const navigate = jest.spyOn(navigation, 'navigate').mockImplementation(() => {});

// One test below takes the address away from `apiClient`, so each test starts by setting the
// addresses again. `mockClear` forgets the recorded calls but keeps the replaced function.
beforeEach(() => {
  navigate.mockClear();
  for (const client of [apiClient, cartClient, cardGatewayClient]) {
    client.defaults.baseURL = getBaseURL('staging') ?? '';
  }
});

/**
 * Makes the programme's next `times` answers fail with this status and an empty JSON object as the
 * body.
 */
const refuse = (status: number, times = 1) =>
  backend.misbehave({ operation: '/app/v3/zolt/', kind: 'http', status, times, body: {} });
/**
 * The names of the screens opened so far in this test, in order.
 */
const opened = () => navigate.mock.calls.map(([name]) => name);

// "answer" means that the call resolves in spite of the status; "error" that it rejects.
test.each([
  [500, 'answer', []],
  [504, 'answer', []],
  [406, 'answer', []],
  [503, 'error', ['Maintenance']],
  [599, 'error', ['Maintenance']],
])('after a %i the caller gets the %s, and the member sees %j', async (status, form, screens) => {
  refuse(status);
  // The catch turns a rejection into a value, so that one variable holds either outcome and
  // `statusOf` can read both.
  const failure = await apiClient.get('/config').catch((error: unknown) => error);
  expect(failure instanceof Error).toBe(form === 'error');
  expect(statusOf(failure)).toBe(status);
  expect(opened()).toEqual(screens);
});

// An empty 404 still counts as the programme's. One with a plain text is taken for somebody
// else's, and the error for that carries no response, so there is no status to read.
test.each([
  ['', 404],
  ['Not Found', undefined],
])('a 404 with "%s" is read as %s', async (body, status) => {
  backend.misbehave({ operation: '/app/v3/zolt/', kind: 'http', status: 404, body });
  const failure = await apiClient.get('/config').catch((error: unknown) => error);
  expect(failure).toBeDefined();
  expect(statusOf(failure)).toBe(status);
});

test("the host's token that has run out is told of once, and the host hears each time", async () => {
  // Starts as if the member hadn't been told yet; the first refusal then opens the screen and the
  // second doesn't.
  await expiredNoticeStorage.setItem('false');
  refuse(401, 2);
  // The awaits inside the array run one after the other, so the second request starts when the
  // first refusal has been dealt with.
  const failures = [
    await apiClient.get('config').catch(statusOf),
    await apiClient.get('config').catch(statusOf),
  ];
  expect(failures).toEqual([401, 401]);
  expect(opened()).toEqual(['ErrorStatus']);
  expect(host.onTokenRefused).toHaveBeenCalledTimes(2);
});

// `TransportError` keeps just the method, the address and whether the request was repeated, so
// neither the PIN in the body nor the token in the headers can get into a report.
test('a crash report holds nothing of what was sent', async () => {
  refuse(503);
  await apiClient
    .post('pin', { pin: '2580' }, { headers: { Authorization: 'Bearer secret' } })
    .catch(() => {});
  // Makes sure that there is a report at all: the next check would also pass on an empty list.
  expect(host.reportCrash).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(host.reportCrash.mock.calls)).not.toMatch(/2580|secret/);
});

// The status is expected at the top level, as in an answer; a `TransportError` has it under
// `response`.
test("the bag's client hands on each refusal, and cards go out without any header of ours", async () => {
  refuse(503, 2);
  expect(await cartClient.get('cart/getCart').catch((answer: unknown) => answer)).toMatchObject({
    status: 503,
  });
  expect(opened()).toEqual(['Maintenance']);
  await cardGatewayClient.post('tokens?appId=card-key', { type: 'card' }).catch(() => {});
  // These two are what axios sets for a JSON body by itself, so nothing of the member's session
  // reaches the card gateway.
  expect(Object.keys(requests.at(-1)?.headers ?? {}).sort()).toEqual(['Accept', 'Content-Type']);
});

// No address is known for "qa", so the base is empty and `RestClient` throws before it loads axios
// or asks for headers.
test('without an address nothing is sent', async () => {
  apiClient.defaults.baseURL = getBaseURL('qa') ?? '';
  await expect(apiClient.get('config')).rejects.toThrow('no address');
  expect(requests).toEqual([]);
});

// `RestClient` goes by the time that has passed, not by the error: 40 ms against a limit of 30 is
// a time-out, while breaking at once with a limit of 5000 is a lost connection.
test.each([
  [0, 5000, false],
  [40, 30, true],
])('a connection that breaks after %i ms of %i has timed out: %s', async (wait, timeout, hasTimedOut) => {
  const headers = async () => ({});
  // A client with rules of its own, so that neither session nor screens play a part.
  const client = new RestClient({ timeout, headers, onRefused: error => Promise.reject(error) });
  client.defaults.baseURL = 'https://programme.example';
  const fetch = jest.spyOn(backend, 'fetch').mockImplementation(async () => {
    await new Promise(resolve => setTimeout(resolve, wait));
    throw new TypeError('Network request failed');
  });
  await expect(client.get('config')).rejects.toMatchObject({ hasTimedOut });
  fetch.mockRestore();
});

describe("the programme's own app", () => {
  // Shaped like a JWT: the middle part is Base64 of JSON with the member's `uid`. The outer parts
  // are mere filler.
  const tokenFor = (uid: string) => `head.${btoa(JSON.stringify({ uid }))}.sign`;

  // Stores a session that can be renewed: member "1", an access token "old", a refresh token, and
  // a configuration that names where to renew. The tests recognise a renewal by the "/token" at
  // the end of its address.
  beforeEach(async () => {
    lendTestPlatform({ settings: { ...platform().settings, DIST: 'app' } });
    await memberNumberStorage.setItem('1');
    await accessTokenStorage.setItem('old');
    await refreshTokenStorage.setItem('renewal');
    const serviceConfiguration = { tokenEndpoint: 'http://localhost:4000/token' };
    await appAuthConfigStorage.setItem({ clientId: 'app', serviceConfiguration } as never);
  });

  // Both requests leave with the old token and are refused, yet they have to share one renewal.
  test('renews the tokens once for all who wait, and asks again', async () => {
    const fetch = jest.spyOn(backend, 'fetch');
    fetch.mockImplementation(async (url, init) => {
      const json = (body: object, status = 200) =>
        new Response(JSON.stringify(body), { status, headers: { 'content-type': 'application/json' } });
      if (String(url).endsWith('/token'))
        return json({ access_token: tokenFor('27'), refresh_token: 'next' });
      // Only the old token is refused, so a 200 proves that the repeated request carried the new
      // one.
      return json({}, new Headers(init?.headers).get('Authorization') === 'Bearer old' ? 401 : 200);
    });
    // Started together, so that the second is already under way when the first sets off the
    // renewal.
    const answers = await Promise.all([apiClient.get('config'), apiClient.get('members/1')]);
    fetch.mockRestore();

    expect(answers.map(({ status }) => status)).toEqual([200, 200]);
    expect(requests.filter(({ asked }) => asked.endsWith('/token'))).toHaveLength(1);
    // The number comes from the new token's `uid` and replaces the "1" stored before.
    expect(await memberNumberStorage.getItem()).toBe('27');
  });

  const page = { headers: { 'content-type': 'text/html' } };
  // None of these says for certain that the refresh token is no longer good, so the member must
  // stay signed in. Each case is a function because a `Response` body can be read just once, and
  // because the first has to throw at the time of the request.
  test.each<[string, () => Response]>([
    [
      'nobody answers',
      () => {
        throw new TypeError('Network request failed');
      },
    ],
    ["a hotel's network answers", () => new Response('<html></html>', page)],
    ["a hotel's network forbids", () => new Response('<html></html>', { ...page, status: 403 })],
    ['somebody refuses who says nothing', () => new Response(null, { status: 400 })],
    ['has to wait', () => Response.json({}, { status: 429 })],
  ])('keeps a session whose renewal %s', async (_, answer) => {
    const fetch = jest.spyOn(backend, 'fetch');
    fetch.mockImplementation(async url => {
      if (String(url).endsWith('/token')) return answer();
      // Everything but the renewal is refused, so the call is bound to attempt one.
      return new Response('{}', { status: 401, headers: { 'content-type': 'application/json' } });
    });
    await expect(apiClient.get('config')).rejects.toThrow();
    fetch.mockRestore();
    expect(opened()).toEqual([]);
    // The old token is still stored, so a later request can try the renewal again.
    expect(await accessTokenStorage.getItem()).toBe('old');
  });

  // The counterpart of the cases above: a 400 that says "invalid_grant" is OAuth's way to say that
  // the refresh token is not accepted. The session is then cleared, and the member is told on a
  // screen.
  test('ends a session that is not renewed', async () => {
    refuse(401);
    backend.misbehave({ operation: '/token', kind: 'http', status: 400, body: { error: 'invalid_grant' } });
    await expect(apiClient.get('config')).rejects.toThrow();
    expect(opened()).toEqual(['ExpiredSession']);
    expect(await accessTokenStorage.getItem()).toBeUndefined();
  });
});
