import { backend, run } from './testing/runOperation';

beforeEach(() => backend.reset());
afterEach(() => jest.useRealTimers());

const passTime = (time: number) => jest.useFakeTimers({ now: Date.now() + time });

it('ends a session when its time is up, and renews it more than once with the same token', async () => {
  const { login } = await run('login.mutation', { username: '529.982.247-25', password: 'marina123' });
  const { token, retoken, expirationTime } = login;
  passTime(expirationTime - 1000);
  await expect(run('user.query', { token })).resolves.toMatchObject({ user: { id: 1001 } });

  passTime(2000);
  await expect(run('user.query', { token })).rejects.toThrow('jwt expired');
  for (let times = 0; times < 2; times += 1) {
    const { refreshToken } = await run('refresh-token.mutation', { retoken });
    await expect(run('user.query', { token: refreshToken.token })).resolves.toMatchObject({
      user: { id: 1001 },
    });
  }
});

it('takes no token in place of another', async () => {
  const { login } = await run('login.mutation', { username: 'marina@exemplo.com', password: 'marina123' });
  await expect(run('user.query', { token: login.retoken })).rejects.toThrow('jwt expired');
  await expect(run('relogin.mutation', { retoken: login.token })).rejects.toThrow('jwt expired');
});

it('lets a new customer in once the account is confirmed', async () => {
  const device = 'phone';
  const service = 'account-confirmation';
  const user = {
    cpf: '123.456.789-09',
    email: 'nova@exemplo.com',
    name: 'Nova Cliente',
    password: 'segredo1',
    phoneMobile: '(11) 98888-7777',
    subscriber: false,
    birthdate: '1990-03-05',
  };
  const logIn = () => run('login.mutation', { username: user.cpf, password: user.password });
  await run('create-user.mutation', { user });
  await expect(logIn()).rejects.toThrow('Confirme sua conta');

  await run('account-auth-authentication-request.mutation', {
    service,
    device,
    validationField: 'cpf',
    validationValue: '12345678909',
    channel: 'sms',
  });
  await expect(
    run('account-auth-code-validation.mutation', { service, device, code: '000000' }),
  ).rejects.toThrow();
  const { accountAuthCodeValidation } = await run('account-auth-code-validation.mutation', {
    service,
    device,
    code: '123456',
  });
  const confirmationToken = accountAuthCodeValidation.token;
  await run('account-auth-account-confirmation.mutation', { service, device, confirmationToken });
  await expect(logIn()).resolves.toMatchObject({ login: { user: { email: 'nova@exemplo.com' } } });
});

it('lets nobody through the gateway without its own token', async () => {
  const ask = (headers: Record<string, string>) =>
    backend.fetch('/gateway/graphql', {
      method: 'POST',
      headers,
      body: JSON.stringify({ query: '{ listDelivery { title } }' }),
    });
  expect((await ask({})).status).toBe(401);

  const answer = await backend.fetch('/gateway/token', {
    method: 'POST',
    headers: { authorization: `Basic ${btoa('local-gateway-user:local-gateway-password')}` },
    body: 'grant_type=client_credentials',
  });
  const { access_token } = await answer.json();
  expect((await ask({ Authorization_Sensedia: `Bearer ${access_token}` })).status).toBe(200);
});
