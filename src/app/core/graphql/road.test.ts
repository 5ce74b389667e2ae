import { render, waitFor } from '@testing-library/react-native';
import { Window } from '@zq-bc/design-system';
import { createElement, useEffect } from 'react';
import { type ModalProps, Platform } from 'react-native';
import * as monitoring from '~/platform/monitoring';
import { backend, startApp } from '~/testing';
import { Container } from '../container';
import { FlashMessageService } from '../messages';
import { UserProvider } from '../session';
import { Localized } from '../texts';
import { type Ask, dataOf, mutate, query, type RequestFailure } from '.';
import { refreshToken } from './refreshToken';

const marina = { username: '52998224725', password: 'marina123' };
const otavio = { username: '11144477735', password: 'otavio123' };
const { expiredSession, genericErrorMessage } = Localized.strings.errors;

const user = {
  cpf: '1',
  email: '',
  name: '',
  password: '',
  phoneMobile: '',
  subscriber: false,
  birthdate: '',
};

const showMessage = jest.spyOn(FlashMessageService, 'show').mockImplementation();
const messages = () => showMessage.mock.calls.map(([{ message }]) => message);
const requests = (name: string) => backend.operations.filter(operation => operation.name === name);
const failureOf = (run: (onError: (error: RequestFailure) => void) => Promise<unknown>) =>
  new Promise<RequestFailure | undefined>((resolve, reject) => {
    run(resolve).then(() => resolve(undefined), reject);
  });

let session: UserProvider;

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
  await startApp({ customer: marina });
  session = Container.get(UserProvider);
  backend.operations.length = 0;
  showMessage.mockClear();
});

describe('an expired session', () => {
  beforeEach(() => session.setState({ expirationTimestamp: Date.now() - 1 }));

  test('is renewed once for all requests that wait', async () => {
    backend.misbehave({ operation: 'relogin', kind: 'late', delay: 50 });
    const answers = Promise.all([query('default-address'), query('address'), query('user')]);
    // Meanwhile the cart gets its token.
    session.setState({ tokenData: { ...session.getTokenData(), cartToken: 'carrinho' } });
    expect((await answers).some(({ error }) => error)).toBe(false);

    expect(requests('Relogin')).toHaveLength(1);
    const sent = ['DefaultAddress', 'Address', 'User'].flatMap(requests);
    expect(sent.map(({ variables }) => variables.token)).toEqual(Array(3).fill(session.getToken()));
    expect(session.getTokenData()?.cartToken).toBe('carrinho');
  });

  test('ends when its renewal is refused, with one message', async () => {
    backend.misbehave({ operation: 'relogin', kind: 'expired-token' });
    const failures = await Promise.all([
      failureOf(onError => query('default-address', {}, { onError })),
      failureOf(onError => query('user', {}, { onError })),
    ]);
    expect(failures.map(failure => failure?.kind)).toEqual(['refused', 'refused']);
    expect(session.isLogged()).toBe(false);
    expect(messages()).toEqual([expiredSession.message]);
    expect(backend.operations.map(({ name }) => name)).toEqual(['Relogin']);
  });

  test("leaves an iPhone's pages alone until the window that opens in one is there", async () => {
    backend.misbehave({ operation: 'relogin', kind: 'expired-token' });
    const wasLogged = jest.fn();
    const open = ({ onShow }: ModalProps) => {
      useEffect(() => {
        const timer = setTimeout(() => {
          wasLogged(session.isLogged());
          onShow?.({} as never);
        }, 300);
        return () => clearTimeout(timer);
      }, [onShow]);
      return null;
    };
    jest
      .spyOn(jest.requireMock('react-native/Libraries/Modal/Modal'), 'default')
      .mockImplementation(open as never);
    await render(createElement(Window));
    await query('user');
    expect(wasLogged).toHaveBeenCalledWith(true);
    expect(session.isLogged()).toBe(false);
  });

  test('outlives a renewal that gets lost', async () => {
    backend.misbehave({ operation: 'relogin', kind: 'lost' });
    const failure = await failureOf(onError => query('default-address', {}, { onError }));
    expect(failure?.kind).toBe('noConnection');
    expect(session.isLogged()).toBe(true);
    expect((await query('default-address')).error).toBeUndefined();
  });

  test('stays ended when its customer logs out during the renewal', async () => {
    backend.misbehave({ operation: 'relogin', kind: 'late', delay: 20 });
    const renewal = refreshToken();
    await session.logout();
    expect(await renewal).toBe('cancel');
    expect(session.getTokenData()).toBeUndefined();
    expect(messages()).toEqual([]);
  });
});

describe('a token that the back end refuses', () => {
  test('is renewed under whatever name it goes out', async () => {
    backend.misbehave({ operation: 'subscribe-product', kind: 'expired-token' });
    const variables = { userToken: session.getToken(), idLoja: 1, userId: 1001, skuString: '106000' };
    const answer = await mutate('subscribe-product', variables, { whenLost: 'repeat' });
    expect(answer?.subscribeProduct.result).toBe(true);
    expect(requests('SubscribeProduct').at(-1)?.variables.userToken).toBe(session.getToken());
  });

  test.each([
    ['default-address', 'DefaultAddress'],
    ['get-zolt-missions', 'GetZoltMissions'],
  ] as const)('is renewed, and the request sent once more: %s', async (operation, name) => {
    backend.misbehave({ operation, kind: 'expired-token' });
    expect((await query(operation)).error).toBeUndefined();

    expect(requests('Relogin')).toHaveLength(1);
    const [first, second, ...others] = requests(name).map(({ headers }) => headers);
    expect(others).toEqual([]);
    expect(second?.['x-session-id']).toBe(first?.['x-session-id']);
    expect(second?.['x-trace-id']).not.toBe(first?.['x-trace-id']);
    expect(messages()).toEqual([]);
  });

  test('is not renewed twice for one request', async () => {
    backend.misbehave({ operation: 'default-address', kind: 'expired-token', times: 2 });
    const failure = await failureOf(onError => query('default-address', {}, { onError }));
    expect(failure?.graphQLErrors[0]?.message).toBe(Localized.strings.login.jwtError);
    expect(failure?.message).toBe('Sua sessão expirou. Entre de novo para continuar.');
    expect(requests('Relogin')).toHaveLength(1);
  });
});

test.each([
  ['lost', {}, 'noConnection', 0, genericErrorMessage],
  ['http', { status: 503 }, 'badAnswer', 503, genericErrorMessage],
  ['http', { status: 403 }, 'refused', 403, genericErrorMessage],
  ['error', { error: { message: 'GraphQL error: Loja fechada' } }, 'refused', 0, 'Loja fechada'],
] as const)('a failure ends the call: %s %p', async (kind, details, failureKind, status, message) => {
  const stop = jest.spyOn(monitoring, 'stopResource');
  backend.misbehave({ operation: 'user', kind, ...details });
  const failure = await failureOf(onError => query('user', {}, { onError }));
  expect(failure).toMatchObject({ kind: failureKind, message });
  expect(messages()).toEqual([message]);
  expect(stop).toHaveBeenLastCalledWith(expect.anything(), status, expect.anything());
});

test('on Android a question whose connection breaks is asked once more, and a change is not', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  backend.misbehave({ operation: 'default-address', kind: 'lost' });
  expect((await query('default-address')).error).toBeUndefined();
  backend.misbehave({ operation: 'user', kind: 'http', status: 503 });
  expect((await query('user')).error).toBeDefined();
  backend.misbehave({ operation: 'create-user', kind: 'lost' });
  expect(await mutate('create-user', { user })).toBeUndefined();
});

test('errors that a screen handles itself show no message', async () => {
  const exception = { type: 'BusinessException' };
  backend.misbehave({ operation: 'user', kind: 'error', error: { message: 'Cupom usado', exception } });
  backend.misbehave({ operation: 'create-user', kind: 'error' });
  expect((await query('user')).error).toBeDefined();
  expect(await mutate('create-user', { user })).toBeUndefined();
  expect(messages()).toEqual([]);
});

test('the next customer gets answers of his own, though the same question is still under way', async () => {
  const first = dataOf(await query('default-address'));
  backend.misbehave({ operation: 'address', kind: 'late', delay: 500 });
  const early = query('address');
  await waitFor(() => expect(requests('Address')).toHaveLength(1));
  await session.logout();
  const answer = await mutate('login', { ...otavio, rcToken: '' });
  if (answer) await session.login(answer.login.user, answer.login, () => true);
  expect((await query('address')).error).toBeUndefined();
  const second = dataOf(await query('default-address'));
  expect((await early).error).toBeDefined();
  expect(second.defaultAddress?.id).not.toBe(first.defaultAddress?.id);
});

test('a fresh answer is none that was under way before', async () => {
  backend.misbehave({ operation: 'list-coupons', kind: 'late', delay: 50 });
  const ask = () => query('list-coupons', {}, { fetchPolicy: 'no-cache' });
  const early = ask();
  await mutate('new-activate-coupon', { cds: 'APP15' });
  const inForce = dataOf(await ask()).listCoupons.coupons.filter(({ isActivated }) => isActivated);
  expect(inForce).toMatchObject([{ cds: 'APP15' }]);
  await early;
});

test('an answer that comes after a log-out is dropped', async () => {
  backend.misbehave({ operation: 'user', kind: 'late', delay: 20 });
  const update = session.updateVucCode();
  await session.logout();
  await update;
  expect(session.state.user).toBeNull();
  expect(await session.getTokenStorage()).toBeUndefined();
  expect(messages()).toEqual([]);
});

describe.each([
  ['gets lost', 'cut', 'address'],
  ['is still on its way', 'late', 'user'],
] as const)('a change whose answer %s as the session ends', (_, kind, refused) => {
  const address = { street: 'Rua Augusta', number: '77', zipCode: '01305-000' };
  const isIt = ({ number }: { number?: string | null }) => number === address.number;
  const whenLost = jest.fn(async (ask: Ask) => {
    const createAddress = (await ask('address')).addresses.find(isIt);
    return createAddress && { createAddress };
  });
  const save = () => mutate('create-address', { address }, { whenLost });
  const logIn = async (customer: typeof marina) => {
    const answer = await mutate('login', { ...customer, rcToken: '' });
    if (answer) await session.login(answer.login.user, answer.login, () => true);
  };

  beforeEach(async () => {
    backend.misbehave({ operation: 'create-address', kind, delay: 300 });
    for (const operation of [refused, 'relogin']) backend.misbehave({ operation, kind: 'expired-token' });
    const saving = save();
    await waitFor(() => expect(requests('CreateAddress')).toHaveLength(1));
    if (kind === 'late') await query('user');
    expect(await saving).toBeUndefined();
    expect(session.isLogged()).toBe(false);
  });

  test('is not made again when its customer is back and tries once more', async () => {
    await logIn(marina);
    expect(await save()).toBeDefined();
    expect(requests('CreateAddress')).toHaveLength(1);
  });

  test("is no concern of the next customer's", async () => {
    await logIn(otavio);
    whenLost.mockClear();
    expect(await save()).toBeDefined();
    expect(requests('CreateAddress')).toHaveLength(2);
    expect(whenLost).not.toHaveBeenCalled();
  });
});

test('what monitoring gets holds no secret', async () => {
  await mutate('login', { ...marina, rcToken: 'recaptcha' });
  await new Promise(resolve => setTimeout(resolve, 1100));
  const events = JSON.stringify(backend.state.events.get('monitoring'));
  expect(events).toContain('login');
  for (const secret of [marina.password, 'recaptcha', 'eyJ']) expect(events).not.toContain(secret);
});
