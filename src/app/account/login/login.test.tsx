import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { AuthProvider, UserProvider } from '~/app/core/session';
import { ZoltProvider } from '~/app/loyalty';
import { ZivoProvider } from '~/app/offers';
import { backend, renderApp } from '~/testing';

interface Shown {
  source: { uri?: string };
  onMessage: (event: object) => void;
  onShouldStartLoadWithRequest: (request: object) => boolean;
}
let mockShown: Shown | undefined;
jest.mock('~/platform/WebView', () => ({
  WebView(props: Shown) {
    mockShown = props;
    return null;
  },
}));

const post = (message: object) =>
  act(async () => mockShown?.onMessage({ nativeEvent: { data: JSON.stringify(message) } }));
const load = (url: string) => act(async () => mockShown?.onShouldStartLoadWithRequest({ url }));
const stack = () => Navigation.ref?.getRootState()?.routes.map(({ name }) => name);
const requests = () => backend.operations.map(({ name }) => name);
const user = () => Container.get(UserProvider).state.user?.name;
const openLogin = (props: object = {}) =>
  act(async () => Container.get(AuthProvider).navigateToLogin({ props }));

async function logIn(username: string, password: string) {
  await fireEvent.changeText(await screen.findByLabelText('CPF ou e-mail'), username);
  await fireEvent.changeText(screen.getByLabelText('Senha'), password);
  await fireEvent.press(screen.getByText('Entrar'));
  await post({ token: 'rc' });
}

beforeEach(() => {
  mockShown = undefined;
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});

it('logs in, closes, and then does what the customer came for, in order', async () => {
  await renderApp();
  const steps: string[] = [];
  const note = (step: string) => () => void steps.push(`${step}: ${user()}, ${stack()}`);
  Container.set(ZivoProvider, { updateZivoLists: note('offer') } as never);
  const loyalty = Container.get(ZoltProvider);
  loyalty.setState({ fromZoltCard: true });
  jest.spyOn(loyalty, 'navigateZolt').mockImplementation(note('loyalty'));
  await openLogin({ onSuccess: note('opener'), zivo: { code: 'Z1' } });

  await logIn('529.982.247-25 ', 'marina123');
  await waitFor(() => expect(steps).toHaveLength(3));
  expect(steps).toEqual([
    'opener: Marina Teles, BottomBar',
    'offer: Marina Teles, BottomBar',
    'loyalty: Marina Teles, BottomBar',
  ]);
  expect(backend.operations.find(({ name }) => name === 'Login')?.variables).toMatchObject({
    username: '529.982.247-25',
    password: 'marina123',
    rcToken: 'rc',
  });
});

it('closes the moment the session is open, whatever else the customer needs', async () => {
  await renderApp();
  const onSuccess = jest.fn();
  await openLogin({ onSuccess });
  for (const operation of ['associate-device', 'address'])
    backend.misbehave({ operation, kind: 'late', delay: 60_000 });
  await logIn('52998224725', 'marina123');
  await waitFor(() => expect(stack()).toEqual(['BottomBar']));
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

it('leads to the page that a notice has opened over it', async () => {
  await renderApp({ customer: { username: '52998224725', password: 'marina123' } });
  await act(async () => Navigation.push('AccountEditPage'));
  await act(async () => Container.get(UserProvider).expire());
  await waitFor(() => expect(stack()).toEqual(['BottomBar', 'AccountEditPage', 'LoginPage']));
  await act(async () => Navigation.push('OrderDetailPage', { id: 90001 }));
  await waitFor(() => expect(stack()).toEqual(['BottomBar', 'LoginPage']));
  await logIn('52998224725', 'marina123');
  await waitFor(() => expect(stack()).toEqual(['BottomBar', 'OrderDetailPage']));
});

it('ends with the offer when that can not be activated', async () => {
  await renderApp();
  const loyalty = Container.get(ZoltProvider);
  loyalty.setState({ fromZoltCard: true });
  const onLoyalty = jest.spyOn(loyalty, 'navigateZolt').mockImplementation();
  await openLogin({ zivo: { code: 'Z1' } });
  backend.misbehave({ operation: 'activate-zivo', kind: 'error' });
  await logIn('52998224725', 'marina123');
  expect(await screen.findByText('Algo deu errado')).toBeTruthy();
  expect(stack()).toEqual(['BottomBar']);
  expect(onLoyalty).not.toHaveBeenCalled();
});

it.each([
  ['a wrong password', () => {}, 'CPF, e-mail ou senha inválidos.'],
  [
    'a lost request',
    () => backend.misbehave({ operation: 'Login', kind: 'lost' }),
    'Algo deu errado. Tente novamente em instantes.',
  ],
])('says what happened after %s, and keeps what was typed', async (_, prepare, message) => {
  await renderApp();
  prepare();
  await openLogin();
  await logIn('marina@exemplo.com', 'errada1');
  expect(await screen.findByText(message)).toBeTruthy();
  expect(screen.getByLabelText('CPF ou e-mail').props.value).toBe('marina@exemplo.com');
  expect(screen.getByLabelText('Senha').props.value).toBe('errada1');
  expect(stack()).toEqual(['BottomBar', 'LoginPage']);
});

it('logs nobody in who has closed the login meanwhile', async () => {
  await renderApp();
  await act(async () => Navigation.push('WebViewPage'));
  const onSuccess = jest.fn();
  await openLogin({ onSuccess });
  backend.misbehave({ operation: 'Login', kind: 'late', delay: 100 });
  await logIn('52998224725', 'marina123');
  await act(async () => Navigation.pop());
  await act(() => new Promise(resolve => setTimeout(resolve, 200)));
  expect(requests()).toContain('Login');
  expect(user()).toBeUndefined();
  expect(stack()).toEqual(['BottomBar', 'WebViewPage']);
  expect(onSuccess).not.toHaveBeenCalled();
});

describe('with the identity service', () => {
  const start = async (props?: object) => {
    backend.setDocument('oauth', 'staging', { enable_azure_ad_b2c: true });
    await renderApp();
    await waitFor(() => expect(Container.get(AuthProvider).isAuthEnabled()).toBe(true));
    await openLogin(props);
    await waitFor(() => expect(mockShown?.source.uri).toBeTruthy());
  };
  const redirect = 'http://localhost:4000/b2c/redirect';

  it('exchanges what its page gives for a session, once', async () => {
    await start({ initialData: { cpf: '111.444.777-35' } });
    const uri = mockShown?.source.uri ?? '';
    expect(uri).toMatch(
      /&redirect_uri=http:\/\/localhost:4000\/b2c\/redirect&scope=openid%20offline_access%20/,
    );
    expect(uri).toMatch(/&userLogin=11144477735$/);

    const body = JSON.stringify({ login: '11144477735', password: 'otavio123' });
    const { accessToken } = await (await backend.fetch('/b2c/sign-in', { method: 'POST', body })).json();
    await load(uri);
    const { onShouldStartLoadWithRequest } = mockShown as Shown;
    await act(async () => {
      const url = `${redirect}#access_token=${accessToken}&code=C`;
      for (let times = 0; times < 2; times += 1) onShouldStartLoadWithRequest({ url });
    });
    await waitFor(() => expect(stack()).toEqual(['BottomBar']));
    expect(user()).toBe('Otávio Brandão');
    expect(requests().filter(name => name === 'Auth')).toHaveLength(1);
  });

  it.each([
    ['a cancelled sign-in', '#error=access_denied', 'Você ainda não entrou. Tente novamente.'],
    ['a refused one', '#access_token=A&code=C', 'Não foi possível entrar. Tente novamente.'],
  ])('shows its page again after %s', async (_, result, message) => {
    await start();
    const { uri } = (mockShown as Shown).source;
    await load(redirect + result);
    expect(await screen.findByText(message)).toBeTruthy();
    expect(mockShown?.source.uri).toBe(uri);
    expect(stack()).toEqual(['BottomBar', 'AzureAdB2cLoginPage']);
  });

  it('says that a password was wrong', async () => {
    await start();
    await post({ error: 'INVALID_USERNAME_PASSWORD' });
    expect(await screen.findByText('CPF ou senha inválida')).toBeTruthy();
  });
});

it.each([
  ['111.444.777-35', 'AzureAdB2cLoginPage'],
  ['529.982.247-25', 'LoginPage'],
])('asks for the CPF first and sends %s to %s', async (cpf, page) => {
  backend.setDocument('oauth', 'staging', { enable_azure_ad_b2c: true, enable_pre_login: true });
  await renderApp();
  await waitFor(() => expect(Container.get(AuthProvider).isAuthEnabled()).toBe(true));
  await openLogin();
  await fireEvent.press(await screen.findByText('Continuar'));
  expect(requests()).not.toContain('CheckIfUserIsInB2C');
  await fireEvent.changeText(screen.getByLabelText('CPF'), cpf);
  await fireEvent.press(screen.getByText('Continuar'));
  await waitFor(() => expect(stack()).toEqual(['BottomBar', page]));
});

it('opens a guarded page once the customer has logged in', async () => {
  await renderApp();
  await act(async () => Navigation.push('AccountEditPage'));
  await waitFor(() => expect(stack()).toEqual(['BottomBar', 'LoginPage']));
  await logIn('52998224725', 'marina123');
  await waitFor(() => expect(stack()).toEqual(['BottomBar', 'AccountEditPage']));
  expect(await screen.findByLabelText('Nome completo')).toBeTruthy();
});
