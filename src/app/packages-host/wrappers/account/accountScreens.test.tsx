import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { packageService } from '@zq-bc/ports';
import { Linking, TextInput } from 'react-native';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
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
type AccountRoute = 'account/user/account-edit-screen' | 'account/auth/login-screen';
const top = () => Navigation.ref?.getRootState()?.routes.at(-1)?.name;

async function open(route: AccountRoute, switches: object = {}) {
  backend.setRemoteConfig({ enable_micro_account: true, enable_micro_4x_login_b2c: true, ...switches });
  await renderApp();
  await waitFor(() => expect(packageService('LoginNavigation')).toBeTruthy());
  await act(async () => packageService('Navigator')?.navigate(route));
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});

it("has customers log in before they see the account's own screens", async () => {
  await open('account/user/account-edit-screen');
  await fireEvent.changeText(await screen.findByLabelText('CPF ou e-mail'), '52998224725');
  await fireEvent.changeText(screen.getByLabelText('Senha'), 'marina123');
  await fireEvent.press(screen.getByRole('button', { name: 'Entrar' }));
  await post({ token: 'rc' });
  expect((await screen.findByLabelText('Nome completo')).props.value).toBe('Marina Teles');
  expect(Container.get(UserProvider).isLogged()).toBe(true);
  expect(top()).toBe('account/user/account-edit-screen');

  await fireEvent.changeText(screen.getByLabelText('E-mail'), 'nova@exemplo.com');
  await fireEvent.press(screen.getByRole('button', { name: 'Salvar' }));
  expect(await screen.findByText('Perfil alterado com sucesso!')).toBeTruthy();
  const update = backend.operations.find(({ name }) => name === 'UpdateUser');
  expect(update?.variables.user).toEqual({ email: 'nova@exemplo.com' });
});

it('leads to the first wrong field at each try to go on', async () => {
  await open('account/auth/login-screen');
  await fireEvent.changeText(await screen.findByLabelText('CPF ou e-mail'), '123.maria@exemplo.com');
  const focus = jest.mocked(TextInput.prototype.focus).mockClear();
  for (const _ of [1, 2]) await fireEvent.press(screen.getByRole('button', { name: 'Entrar' }));
  const focused = focus.mock.contexts as { props: { accessibilityLabel?: string } }[];
  expect(focused.map(({ props }) => props.accessibilityLabel)).toEqual(['Senha', 'Senha']);
  expect(screen.getByLabelText('Senha')).toHaveProp('accessibilityHint', 'Digite a senha');
});

it('says of the last try to log in what happened to it', async () => {
  await open('account/auth/login-screen', { enable_bc_account_azure_ad_b2c: true });
  await waitFor(() => expect(mockShown?.source.uri).toBeTruthy());
  await post({ error: 'INVALID_USERNAME_PASSWORD' });
  expect(await screen.findByText('CPF ou senha inválida')).toBeTruthy();

  backend.misbehave({ operation: 'Auth', kind: 'lost' });
  const url = 'http://localhost:4000/b2c/redirect#access_token=A&code=C';
  await act(async () => mockShown?.onShouldStartLoadWithRequest({ url }));
  expect(await screen.findByText('Sem conexão com a internet')).toBeTruthy();
  expect(screen.queryByText('CPF ou senha inválida')).toBeNull();
});

it('goes on by the submit key, from field to field and then as the button does', async () => {
  await open('account/auth/login-screen');
  const params = { code: '123456', device: 'phone' };
  await act(async () => packageService('Navigator')?.navigate('account/user/password-reset', params));
  const first = await screen.findByLabelText('Nova senha');
  const second = screen.getByLabelText('Repita a nova senha');
  const focus = jest.mocked(TextInput.prototype.focus).mockClear();
  await fireEvent.changeText(first, 'outra123');
  await fireEvent(first, 'submitEditing');
  expect(focus).toHaveBeenCalledTimes(1);
  await fireEvent.changeText(second, 'outra123');
  await fireEvent(second, 'submitEditing');
  await waitFor(() =>
    expect(backend.operations.map(({ name }) => name)).toContain('ValidateNewPasswordRecoverPassword'),
  );
});

it('says that a password was changed, and leaves no form behind', async () => {
  backend.setRemoteConfig({ enable_micro_account: true, enable_micro_4x_account_password_reset: true });
  await renderApp({ customer: { username: '52998224725', password: 'marina123' } });
  await waitFor(() => expect(packageService('ChangePasswordNavigator')).toBeTruthy());
  await act(async () => packageService('ChangePasswordNavigator')?.navigate());
  await fireEvent.changeText(await screen.findByLabelText('Senha atual'), 'marina123');
  await fireEvent.changeText(screen.getByLabelText('Nova senha'), 'marina456');
  await fireEvent.changeText(screen.getByLabelText('Repita a nova senha'), 'marina456');
  await fireEvent.press(screen.getByRole('button', { name: 'Salvar' }));
  expect(await screen.findByText('Senha atualizada!')).toBeOnTheScreen();
  await waitFor(() => expect(Container.get(UserProvider).isLogged()).toBe(false));
  const routes = Navigation.ref?.getRootState()?.routes.map(({ name }) => name);
  expect(routes).toEqual(['BottomBar', 'account/user/password-recovery-success']);
});

it('takes a code that got no answer for none that is wrong', async () => {
  await open('account/auth/login-screen');
  const code = { isForgotPasswordFlow: true, cpf: '529.982.247-25', channel: 'sms' };
  await act(async () => packageService('Navigator')?.navigate('account/available/code-screen', code));
  backend.misbehave({ operation: 'validateCodeRecoverPassword', kind: 'lost', times: 2 });
  const first = await screen.findByLabelText('Dígito 1 de 6');
  await fireEvent.changeText(first, '111111');
  await fireEvent.press(await screen.findByRole('button', { name: 'Tentar novamente' }));
  expect(await screen.findByText('Código inválido')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Tentar novamente' })).toBeNull();
});

it.each(['account/user/account-confirmation-success', 'account/user/password-recovery-success'] as const)(
  'goes on with a purchase after %s',
  async result => {
    await open('account/auth/login-screen');
    const goOn = jest.fn();
    await act(async () => packageService('LoginNavigation')?.navigate(goOn));
    await act(async () => packageService('Navigator')?.navigate(result));
    await fireEvent.press((await screen.findAllByRole('button', { name: 'Entrar' })).at(-1) as never);
    await waitFor(() => expect(top()).toBe('account/auth/login-screen'));
    await act(async () => packageService('CallbackNavigationLoginStrategy')?.execute());
    expect(goOn).toHaveBeenCalledTimes(1);
  },
);

it('leads whoever gets no code for a new password to customer service', async () => {
  await open('account/auth/login-screen');
  await fireEvent.press(await screen.findByText('Esqueci minha senha'));
  // An account that waits for its confirmation has no password to recover.
  await fireEvent.changeText(await screen.findByLabelText('CPF'), '31415926590');
  await fireEvent.press(screen.getByRole('button', { name: 'Continuar' }));
  await post({ token: 'rc' });
  expect(await screen.findByText(/^Não conseguimos enviar o código/)).toBeOnTheScreen();

  const call = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  await fireEvent.press(screen.getByText('Problemas para criar sua senha?'));
  await fireEvent.press(await screen.findByText('0800 002-3030'));
  expect(call).toHaveBeenCalledWith('tel:08000023030');
  const reported = expect.objectContaining({ name: 'redefinir_senha_ligar_sac' });
  await waitFor(() => expect(backend.state.events.get('analytics')).toContainEqual(reported));
});
