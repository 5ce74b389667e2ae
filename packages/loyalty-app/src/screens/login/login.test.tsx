import { createHash } from 'node:crypto';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigate } from '../../core/navigation';
import { accessTokenStorage, memberNumberStorage, refreshTokenStorage } from '../../core/session';
import type { AuthConfig, SignInPages, SignInProof } from '../../platform';
import { arriveAt, backend, host, startOwnApp } from '../../testing/programme';

const code_verifier = 'v'.repeat(128);
const challenge = createHash('sha256').update(code_verifier).digest('base64url');

let asked: AuthConfig | undefined;
/** The member types their password, unless they give up. */
const pagesFor = (password?: string): SignInPages => ({
  redirectUrl: 'zolt:/oauth2redirect',
  async open(config) {
    asked = config;
    if (!password) throw new Error('The sign-in ended with "cancel"');
    const { memberNumber: cpf, flow } = config.additionalParameters;
    const code = flow === 'signup' ? '123456' : undefined;
    const body = JSON.stringify({ cpf, password, challenge, code });
    const address = config.serviceConfiguration.authorizationEndpoint.replace('authorize', 'sign-in');
    const answer = await backend.fetch(address, { method: 'POST', body });
    return { ...(await answer.json()), code_verifier };
  },
});

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const type = async (cpf: string) => fireEvent.changeText(await screen.findByLabelText('CPF *'), cpf);

async function signIn(cpf: string, password?: string) {
  await startOwnApp(pagesFor(password));
  await act(async () => navigate('Login'));
  await type(cpf);
  await press('Continuar');
}

test('a newcomer is shown around, signs in, and is still signed in at the next start', async () => {
  const { unmount } = await startOwnApp(pagesFor('caetano123'));
  await arriveAt('OnboardingApp');
  await act(async () => navigate('Welcome'));
  await press('Entrar na minha conta');

  await type('271.828.182-00');
  expect(screen.getByText('Dados inválidos, tente novamente')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Continuar' })).toBeDisabled();
  await type('271.828.182-0');
  expect(screen.queryByText('Dados inválidos, tente novamente')).toBeNull();
  await type('271.828.182-05');
  await press('Continuar');
  expect(await screen.findByText('12.480 zolt')).toBeOnTheScreen();
  expect(asked?.additionalParameters).toMatchObject({
    memberNumber: '27182818205',
    device_dna: 'fingerprint',
  });

  await unmount();
  await startOwnApp();
  expect(await screen.findByText('12.480 zolt')).toBeOnTheScreen();
});

test('a visitor gets an account, though the confirmation is lost, and signs in to it', async () => {
  await startOwnApp(pagesFor('nova1234'));
  await act(async () => navigate('Home'));
  await press('Criar conta');
  await press('Criar conta');
  await press('Continuar sem código');
  const fields = {
    CPF: '123.456.789-09',
    Nome: 'Ana',
    Sobrenome: 'Prado',
    'Data de nascimento': '29/02/2000',
    Celular: '(11) 98888-7766',
    'E-mail': 'ana@exemplo.com',
    CEP: '01310-100',
  };
  for (const [label, text] of Object.entries(fields))
    await fireEvent.changeText(await screen.findByLabelText(label), text);
  await press('Continuar');
  await fireEvent.press(await screen.findByRole('checkbox', { name: /^Li e aceito/ }));
  await press('Concluir e criar minha conta Zolt');
  await fireEvent.changeText(await screen.findByLabelText('Código de 6 dígitos'), '123456');
  backend.misbehave({ operation: '/public/v3/zolt/members', kind: 'cut' });
  await press('Finalizar');
  await screen.findByText('Boas-vindas à Zolt!');
  await press('Entrar na minha conta');
  await type('123.456.789-09');
  await press('Continuar');
  expect(await screen.findByText('0 zolt')).toBeOnTheScreen();
});

test('who is no member yet finds the way to an account', async () => {
  await signIn('529.982.247-25', 'marina123');
  await press('Ainda não participo: criar conta');
  await arriveAt('CodeVerification');
});

test.each([
  ['has no connection', { kind: 'lost' }],
  ["gets a hotel's page", { kind: 'http', status: 403 }],
  ['comes while the programme fails', { kind: 'http', status: 500, body: {} }],
] as const)('who %s is no fraud, and tries again', async (_, failure) => {
  await startOwnApp(pagesFor('caetano123'));
  await act(async () => navigate('Login'));
  await type('271.828.182-05');
  backend.misbehave({ operation: '/public/v3/zolt/members/path-redirect', ...failure });
  await press('Continuar');
  expect(await screen.findByText(/^Sem conexão com a Zolt/)).toBeOnTheScreen();
  await press('Tentar novamente');
  await press('Continuar');
  expect(await screen.findByText('12.480 zolt')).toBeOnTheScreen();
});

test('the number of whoever has signed in comes from their token', async () => {
  const pages = pagesFor('teodoro1');
  const open: SignInPages['open'] = config =>
    pages.open({
      ...config,
      additionalParameters: { ...config.additionalParameters, memberNumber: '31622776631' },
    });
  await startOwnApp({ ...pages, open });
  await act(async () => navigate('Login'));
  await type('271.828.182-05');
  await press('Continuar');
  expect(await screen.findByText('950 zolt')).toBeOnTheScreen();
  expect(await memberNumberStorage.getItem()).toBe('31622776631');
});

test('who comes back from the browser by a link signs in, and reads of tokens that did not come', async () => {
  const pages = pagesFor('caetano123');
  let comeBack = async () => {};
  await startOwnApp({
    ...pages,
    async open(config) {
      asked = config;
      return undefined;
    },
    onReturn(listener) {
      comeBack = async () => {
        if (asked) listener(asked, (await pages.open(asked)) as SignInProof);
      };
      return () => {};
    },
  });
  await act(async () => navigate('Login'));
  await type('271.828.182-05');
  await press('Continuar');
  // Meanwhile they look for the code in their mail.
  await screen.findByRole('button', { name: 'Continuar' });
  backend.misbehave({ operation: '/identity/zolt/connect/token', kind: 'lost' });
  await act(comeBack);
  expect(await screen.findByText(/^Não foi possível concluir sua entrada/)).toBeOnTheScreen();
  await press('Tentar novamente');
  await screen.findByLabelText('CPF *');
  await act(comeBack);
  expect(await screen.findByText('12.480 zolt')).toBeOnTheScreen();
});

test.each([
  ['whose registration is incomplete', '264.575.131-82', 'noemi123', 'IncompleteMemberError'],
  ['whom the programme has refused', '141.421.356-51', 'benedita1', 'FraudError'],
  ['who gives up on the way', '271.828.182-05', undefined, 'Home'],
  ['who comes back without a code', '271.828.182-05', 'errada', 'Home'],
])('somebody %s stays a visitor', async (_, cpf, password, expected) => {
  await signIn(cpf, password);
  await arriveAt(expected);
  expect(await accessTokenStorage.getItem()).toBeUndefined();
});

const signOut = () => act(async () => navigate('ExpiredSession'));
const goHome = () => press('Continuar no modo anônimo');

test('who signs out stays signed in while the identity service is away; then their tokens no longer count', async () => {
  await signIn('271.828.182-05', 'caetano123');
  await screen.findByText('12.480 zolt');
  const tokens = [await refreshTokenStorage.getItem(), await accessTokenStorage.getItem()];

  backend.misbehave({ operation: '/identity/zolt/connect/revoke', kind: 'http', status: 500, times: 2 });
  await signOut();
  await waitFor(() => expect(host.reportCrash).toHaveBeenCalled());
  expect(JSON.stringify(host.reportCrash.mock.calls)).toContain('LOGOUT ERROR');
  expect(JSON.stringify(host.reportCrash.mock.calls)).not.toContain(tokens[0]);
  await goHome();
  expect(await screen.findByText('12.480 zolt')).toBeOnTheScreen();

  await signOut();
  await waitFor(() => expect([...backend.state.revokedTokens]).toEqual(tokens));
  await goHome();
  expect(await screen.findByText('Criar conta')).toBeOnTheScreen();
});

test('a session that is no longer renewed ends, with all that was known of the member', async () => {
  await signIn('271.828.182-05', 'caetano123');
  await screen.findByText('12.480 zolt');
  backend.misbehave({ operation: '/app/v3/zolt/', kind: 'http', status: 401, times: 9 });
  const refusal = { kind: 'http', status: 400, body: { error: 'invalid_grant' } } as const;
  backend.misbehave({ operation: '/identity/zolt/connect/token', ...refusal, times: 9 });
  await act(async () => navigate('Extract'));
  await arriveAt('ExpiredSession');
  await goHome();
  expect(await screen.findByText('Criar conta')).toBeOnTheScreen();
});
