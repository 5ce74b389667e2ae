import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { AuthProvider, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { backend, renderApp } from '~/testing';
import type { User } from '../../../backend/schema.generated';
import { ForgotPasswordProvider } from './recovery/ForgotPasswordProvider';

let mockPost: (event: object) => void;
jest.mock('~/platform/WebView', () => ({
  WebView({ onMessage }: { onMessage: typeof mockPost }) {
    mockPost = onMessage;
    return null;
  },
}));

const beNoRobot = () => act(async () => mockPost({ nativeEvent: { data: '{"token":"rc"}' } }));
const press = async (text: string) => fireEvent.press((await screen.findAllByText(text)).at(-1) as never);
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);
const typeCode = (code: string) => type('Dígito 1 de 6', code);
const wrongCode = 'Código incorreto. Confira os números e tente novamente.';
const findUser = (cpf: string) => backend.state.customers.find(({ user }) => user.cpf === cpf)?.user as User;
const sent = (name: string) => backend.operations.filter(operation => operation.name === name);

async function openLogin() {
  await renderApp();
  await act(async () => Container.get(AuthProvider).navigateToLogin());
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});

it('leads through the confirmation of an account back to the login, and from there to what it was for', async () => {
  const onSuccess = jest.fn();
  await renderApp({ page: 'PbmListPage' });
  await act(async () => Container.get(AuthProvider).navigateToLogin({ props: { onSuccess } }));
  await type('CPF ou e-mail', '31415926590');
  await type('Senha', 'iara1234');
  await press('Entrar');
  await beNoRobot();
  expect(await screen.findByText('(**) *****-2099')).toBeTruthy();
  await press('Continuar');
  await typeCode('111111');
  expect(await screen.findByText(wrongCode)).toBeTruthy();
  backend.misbehave({ operation: 'AccountAuthCodeValidation', kind: 'lost', times: 2 });
  await typeCode('123456');
  expect(await screen.findByText(/Não recebemos a resposta/)).toBeTruthy();
  expect(screen.queryByText(wrongCode)).toBeNull();
  await press('Continuar');
  await press('Entrar na minha conta');
  expect((await screen.findByLabelText('CPF ou e-mail')).props.value).toBe('314.159.265-90');
  await type('Senha', 'iara1234');
  await press('Entrar');
  await beNoRobot();
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  expect(Navigation.ref?.getCurrentRoute()?.name).toBe('PbmListPage');
});

it('recovers a password by a code', async () => {
  await openLogin();
  await press('Esqueci minha senha');
  await type('CPF', '52998224725');
  await press('Receber código por e-mail');
  await press('Continuar');
  await beNoRobot();
  await typeCode('111111');
  expect(await screen.findByText(wrongCode)).toBeTruthy();
  await typeCode('123456');
  await type('Nova senha', 'outra123');
  await type('Repita a nova senha', 'outra12');
  await press('Salvar nova senha');
  expect(sent('RecoverPasswordValidateNewPassword')).toEqual([]);
  await type('Repita a nova senha', 'outra123');
  await press('Salvar nova senha');
  expect(await screen.findByText('Senha redefinida!')).toBeTruthy();
  expect(sent('NewRecoverPassword')[0]?.variables).toMatchObject({
    channelCodeRecovery: 'email',
    rcToken: 'rc',
  });
});

it('says when no code was sent, and sends another one at once', async () => {
  const asked = { cpf: '31415926590', channel: 'sms', telephone: '(**) *****-2099' };
  await renderApp();
  backend.misbehave({ operation: 'AccountAuthAuthenticationRequest', kind: 'error' });
  await act(async () => Navigation.push('AccountConfirmationSmsCodeVerificationPage', asked));
  expect(await screen.findByText('O código não foi enviado. Peça outro.')).toBeTruthy();
  await press('Reenviar código');
  expect(await screen.findByText('Enviamos o código por SMS para (**) *****-2099')).toBeTruthy();
  expect(screen.queryByText('Reenviar código')).toBeNull();
});

it('leads to no code that the back end has refused to send', async () => {
  await renderApp();
  await act(async () => Navigation.push('ForgotPasswordSelectorPage', { cpf: '31415926590' }));
  await press('Continuar');
  await beNoRobot();
  expect(await screen.findByText(Localized.strings.forgotPassword.notSent)).toBeTruthy();
  expect(Navigation.isOnTop('ForgotPasswordSelectorPage')).toBe(true);
});

it('keeps the page that a customer has gone on to from a changed password, and asks them to log in', async () => {
  const marina = { username: '52998224725', password: 'marina123' };
  await renderApp({ customer: marina, page: 'ChangePasswordPage' });
  await type('Senha atual', 'marina123');
  await type('Nova senha', 'outra123');
  await type('Repita a nova senha', 'outra123');
  await press('Salvar');
  await waitFor(() => expect(sent('ChangePassword')).toHaveLength(1));
  await screen.findByText(Localized.strings.changePassword.success);
  await act(async () => Navigation.push('HelpPage'));
  await waitFor(() => expect(Container.get(UserProvider).isLogged()).toBe(false));
  expect(Navigation.isOnTop('HelpPage')).toBe(true);
  const { loginButton } = Localized.strings.errors.expiredSession;
  expect(await screen.findByText(loginButton)).toBeTruthy();

  await act(async () => {
    const answer = await mutate('login', { username: marina.username, password: 'outra123' });
    if (!answer) throw new Error('The new password is not known');
    const { user, ...tokenData } = answer.login;
    await Container.get(UserProvider).login(user, tokenData, () => true);
  });
  expect(screen.queryByText(loginButton)).toBeNull();
});

it('tells nothing of a customer before the link for a new password was found good', async () => {
  const { id, name, cpf } = findUser('52998224725');
  const openLink = () =>
    act(async () => Navigation.push('ChangePasswordDeepLinking', { userId: id, token: '123456' }));
  await renderApp();
  backend.misbehave({ operation: 'RecoverPasswordValidateCode', kind: 'lost', times: 2 });
  await openLink();
  await fireEvent.press(await screen.findByLabelText('Tentar novamente'));
  expect(await screen.findByText('Token inválido ou expirado')).toBeTruthy();
  expect(sent('GetUserById')).toEqual([]);

  await act(async () => Container.get(ForgotPasswordProvider).receiveSmsCode(cpf));
  await openLink();
  expect(await screen.findByText(name)).toBeTruthy();
  await type('Nova senha', 'outra123');
  await type('Repita a nova senha', 'outra123');
  await press('Salvar nova senha');
  await waitFor(() => expect(Container.get(UserProvider).state.user?.cpf).toBe(cpf));
});

it('ends a recovery at the login wherever it began', async () => {
  await renderApp();
  await act(async () => Navigation.push('ForgotPasswordSelectorPage', {}));
  await type('CPF', '52998224725');
  await press('Continuar');
  await beNoRobot();
  await typeCode('123456');
  await type('Nova senha', 'outra123');
  await type('Repita a nova senha', 'outra123');
  await press('Salvar nova senha');
  await screen.findByText('Senha redefinida!');
  const pages = Navigation.ref?.getRootState()?.routes.map(({ name }) => name);
  expect(pages).toEqual(['BottomBar', 'RecoverPasswordSuccessPage']);
  await press('Entrar');
  expect(await screen.findByLabelText('CPF ou e-mail')).toBeTruthy();
});

it('opens no next page for a customer who has left meanwhile', async () => {
  await renderApp();
  await act(async () => Navigation.push('ForgotPasswordSelectorPage', { cpf: '52998224725' }));
  backend.misbehave({ operation: 'NewRecoverPassword', kind: 'late', delay: 100 });
  await press('Continuar');
  await beNoRobot();
  await act(async () => Navigation.pop());
  await waitFor(() => expect(sent('NewRecoverPassword')).toHaveLength(1));
  await act(async () => new Promise(resolve => setTimeout(resolve, 200)));
  expect(Navigation.ref?.getRootState()?.routes.map(({ name }) => name)).toEqual(['BottomBar']);
});

it.each([
  [{ cpf: '31415926590', email: null }, /seu e-mail/],
  [{}, 'Cadastro confirmado!'],
])('tells an account that waits from one that is confirmed (%j)', async (params, text) => {
  await renderApp();
  await act(async () => Navigation.push('ConfirmRegisterAlert', { visible: true, ...params }));
  expect(await screen.findByText(text)).toBeTruthy();
});

it('keeps what was typed when a new account is refused', async () => {
  await openLogin();
  await press('Criar conta');
  await type('Nome completo', 'Nova Cliente');
  await type('CPF', '52998224725');
  await type('E-mail', 'nova@exemplo.com');
  await type('Celular', '11988887777');
  await type('Data de nascimento', '05031990');
  await type('Senha', 'segredo1');
  await type('Repita a senha', 'segredo1');
  await press('Criar conta');
  expect(await screen.findByText('Este CPF já tem cadastro.')).toBeTruthy();
  expect(screen.getByLabelText('Nome completo').props.value).toBe('Nova Cliente');

  await type('CPF', '12345678909');
  await type('Nome completo', ' Nova  Cliente ');
  await press('Criar conta');
  expect(await screen.findByText('Falta pouco!')).toBeTruthy();
  await waitFor(() => expect(sent('CreateUser')).toHaveLength(2));
  expect(sent('CreateUser')[1]?.variables.user).toMatchObject({
    name: 'Nova Cliente',
    birthdate: '1990-03-05',
    subscriber: false,
  });
});

it('takes the CPF along that was typed before the login', async () => {
  backend.setDocument('oauth', 'staging', { enable_pre_login: true });
  await renderApp();
  await waitFor(() => expect(Container.get(AuthProvider).state.enabledPreLogin).toBe(true));
  await act(async () => Container.get(AuthProvider).navigateToLogin({ props: { initialData: undefined } }));
  await type('CPF', '52998224725');
  await press('Continuar');
  expect((await screen.findByLabelText('CPF ou e-mail')).props.value).toBe('529.982.247-25');
});
