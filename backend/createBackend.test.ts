import { documentText } from '../src/app/data/graphql/documentText';
import type { MutationOperations, QueryOperations } from '../src/app/data/graphql/operations.generated';
import { createBackend } from './createBackend.ts';

type Operations = {
  [Name in keyof QueryOperations as `${Name}.query`]: QueryOperations[Name];
} & { [Name in keyof MutationOperations as `${Name}.mutation`]: MutationOperations[Name] };

const backend = createBackend();
beforeEach(() => backend.reset());
afterEach(() => jest.useRealTimers());

/** Runs one of the app's documents. */
async function run<Name extends keyof Operations>(
  name: Name,
  variables: Operations[Name]['variables'],
): Promise<Operations[Name]['data']> {
  const query = documentText(name) ?? '';
  const [, operationName] = /^\w+ (\w+)/.exec(query) ?? [];
  const response = await backend.fetch('/graphql', {
    method: 'POST',
    body: JSON.stringify({ operationName, query, variables }),
  });
  const { data, errors } = await response.json();
  if (errors) throw new Error(errors[0].message);
  return data;
}

const logIn = async () =>
  (await run('login.mutation', { username: '529.982.247-25', password: 'marina123' })).login;
const inSeconds = (seconds: number) => jest.useFakeTimers({ now: Date.now() + seconds * 1000 });

describe('sessions', () => {
  it('end after their time and go on with the renewal token', async () => {
    const { token, retoken, expirationTime } = await logIn();
    expect((await run('default-address.query', { token })).defaultAddress?.zipCode).toBe('01310-100');

    inSeconds(expirationTime / 1000 + 1);
    await expect(run('default-address.query', { token })).rejects.toThrow('jwt expired');
    const { refreshToken } = await run('refresh-token.mutation', { retoken });
    await expect(run('user.query', { token: refreshToken.token })).resolves.toMatchObject({
      user: { id: 1001 },
    });
  });
});
