import {
  ErrorInterceptorStatus,
  InterceptorStatus,
  NoConnectionError,
  NotFoundError,
  UnauthorizedError,
} from '@zq-bc/ports';
import { ApolloAdapter } from './ApolloAdapter';
import { ErrorInterceptors, Interceptors } from './Interceptors';

const USER = 'query User($token: String!) { user(token: $token) { name } }';
const asMarina = { path: USER, body: { token: 'marina' } };
const found = { data: { user: { name: 'Ana' } } };
const refused = (message: string, status?: number) => ({
  errors: [{ message, extensions: { exception: { status } } }],
});

const answers: object[] = [];
const send = jest.fn(async (_url: string, _request: RequestInit) => {
  const answer = answers.shift();
  if (!answer) throw new TypeError('Network request failed');
  return { status: 200, text: async () => JSON.stringify(answer) };
});
const sentVariables = () => send.mock.calls.map(([, { body }]) => JSON.parse(String(body)).variables);

let interceptors: Interceptors;
let errorInterceptors: ErrorInterceptors;
let adapter: ApolloAdapter;

beforeEach(() => {
  answers.length = 0;
  send.mockClear();
  global.fetch = send as never;
  interceptors = new Interceptors();
  errorInterceptors = new ErrorInterceptors();
  const headers = { 'x-api-key': 'key', 'x-app-version': '4.20.0' };
  adapter = new ApolloAdapter('http://back.end/graphql', interceptors, errorInterceptors, { headers });
});

/** As the account package does it: a token for each request, a new one when it was refused. */
function installTokens(): void {
  let token = 'old';
  interceptors.add({
    async before({ documentParams, variables }) {
      if (documentParams.includes('"token')) variables.token = token;
      return InterceptorStatus.forward;
    },
  });
  errorInterceptors.add({
    canExecute: ({ errors }) => errors.graphQLErrors?.[0]?.message === 'jwt expired',
    async execute({ variables }) {
      token = 'new';
      variables.token = token;
      return ErrorInterceptorStatus.retry;
    },
  });
  adapter.resetLink(interceptors, errorInterceptors);
}

it('sends the mapped body with the headers, and gives the mapped answer', async () => {
  answers.push(found);
  const name = await adapter.fetch('', {
    path: USER,
    method: 'GET',
    body: { session: 'abc' },
    mapRequestBody: body => ({ token: (body as { session: string }).session }),
    mapResponse: ({ data, status }) => `${(data as typeof found.data).user.name} ${status}`,
  });
  expect(name).toBe('Ana 200');
  const [[url, request] = []] = send.mock.calls;
  expect(url).toBe('http://back.end/graphql');
  expect(request?.headers).toMatchObject({ 'x-api-key': 'key', 'x-app-version': '4.20.0' });
  expect(JSON.parse(String(request?.body))).toEqual({
    operationName: 'User',
    variables: { token: 'abc' },
    query: USER,
  });
});

it('gives nothing for an entry that maps no answer', async () => {
  answers.push(found);
  expect(await adapter.fetch('', asMarina)).toBeUndefined();
});

it('fills the token in and sends a refused request again with a new one', async () => {
  installTokens();
  answers.push(refused('jwt expired', 401), found);
  await adapter.fetch('', { path: USER });
  expect(sentVariables()).toEqual([{ token: 'old' }, { token: 'new' }]);
});

it('sends a request again only once, and a renewal of the session never', async () => {
  installTokens();
  answers.push(refused('jwt expired', 401), refused('jwt expired', 401), found);
  await expect(adapter.fetch('', { path: USER })).rejects.toThrow(UnauthorizedError);
  expect(send).toHaveBeenCalledTimes(2);

  send.mockClear();
  answers.splice(0, 1, refused('jwt expired', 401));
  const path = 'mutation RefreshToken($retoken: String!) { refreshToken(retoken: $retoken) { token } }';
  await expect(adapter.fetch('', { path })).rejects.toThrow(UnauthorizedError);
  expect(send).toHaveBeenCalledTimes(1);
});

it('tells its callers what went wrong', async () => {
  await expect(adapter.fetch('', { path: USER })).rejects.toThrow(UnauthorizedError);
  await expect(adapter.fetch('', asMarina)).rejects.toThrow(NoConnectionError);
  answers.push(refused('nothing there', 404));
  await expect(adapter.fetch('', asMarina)).rejects.toThrow(NotFoundError);
  answers.push(refused('not confirmed', 403));
  await expect(adapter.fetch('', asMarina)).rejects.toMatchObject({
    graphQLErrors: [{ extensions: { exception: { status: 403 } } }],
  });
});
