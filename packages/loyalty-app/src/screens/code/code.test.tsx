import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigate, navigationRef } from '../../core/navigation';
import type { Outcome } from '../../core/outcome';
import type { CodeProof } from '../../core/protectedRequest';
import { loadConfigFeatureSuccess } from '../../store/configFeature';
import { dispatch, getState } from '../../store/store';
import { backend, caetano, host, openProgramme, requests } from '../../testing/programme';

const openScreens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const analyses = () =>
  requests.filter(({ asked }) => asked === 'POST fraud/analyse').map(({ body }) => JSON.parse(String(body)));

/** The clock of the countdown is the only one that the tests turn. */
const pass = (seconds: number) =>
  act(async () => {
    const now = Date.now();
    jest.spyOn(Date, 'now').mockReturnValue(now + seconds * 1000);
    await new Promise(resolve => setTimeout(resolve, 1100));
  });

const hasVoice = () => getState().configFeatureReducer.configFeature.enabledVoiceOnMFA;

async function openCheck(fraudInfo: object = {}, isVoiceOn = false) {
  await openProgramme();
  await waitFor(() => expect([openScreens(), hasVoice()]).toEqual([['Home'], true]));
  if (!isVoiceOn) await act(async () => dispatch(loadConfigFeatureSuccess({ config: [] })));
  const repeat = jest.fn(async (_: CodeProof): Promise<Outcome> => ({ kind: 'done', status: 200, data: {} }));
  const check = { fraudValidationOrigin: 'redemption', token: 'old', transactionID: 'first', repeat };
  await act(async () => navigate('Mfa', { fraudInfo: { ...check, ...fraudInfo } }));
  return repeat;
}

test('a new code can be had after a minute, and is the one that counts', async () => {
  const repeat = await openCheck();
  await fireEvent.press(await screen.findByText('Reenviar código'));
  expect(analyses()).toEqual([]);

  await pass(60);
  await fireEvent.press(screen.getByText('Reenviar código'));
  expect(screen.getByText('Aguarde 01:00 para solicitar outro código')).toBeOnTheScreen();
  await waitFor(() => expect(backend.state.loyaltyCodes.size).toBe(1));
  expect(analyses()).toMatchObject([
    { Token: 'old', Capability: 'sms', IntegrationContext: 'EMBEDDED_RESGATE', UpdateMember: false },
  ]);

  await fireEvent.changeText(screen.getByLabelText('Código de 6 dígitos'), '12a3456');
  await fireEvent.press(screen.getByText('Finalizar'));
  const [check] = [...backend.state.loyaltyCodes.values()];
  expect(repeat).toHaveBeenCalledWith({
    MFA_Code: '123456',
    MFA_Token: check?.token,
    MFA_TransactionID: check?.transaction,
    Capability: 'sms',
  });
});

test('after too many tries one request asks for the next code, by call if the member likes', async () => {
  await openCheck({ passcodeAttemptsLeft: '0', unlockIn: 20 }, true);
  expect(await screen.findByRole('button', { name: 'Tentar novamente em 00:20' })).toBeDisabled();
  await pass(20);
  await fireEvent.press(screen.getByText('Tentar novamente em 00:00'));
  await fireEvent.press(await screen.findByText(/^Ligação para/));
  await fireEvent.press(screen.getAllByText('Reenviar código').at(-1) as never);
  await waitFor(() => expect(analyses()).toMatchObject([{ Capability: 'call' }]));
  expect(openScreens()).toEqual(['Home', 'Mfa']);
});

test.each([
  ['who is taken for somebody else', () => Object.assign(backend.state.settings, { loyaltyCheck: 'fraud' })],
  [
    'whose question somebody else answers',
    () =>
      backend.misbehave({ operation: '/app/v3/zolt/fraud', kind: 'http', status: 403, body: 'Forbidden' }),
  ],
])('%s gets no code, and is told so', async (_, refuse) => {
  await openCheck();
  await screen.findByText('Reenviar código');
  refuse();
  await pass(60);
  await fireEvent.press(screen.getByText('Reenviar código'));
  await waitFor(() => expect(openScreens()).toContain('ErrorStatus'));
});

test('a change that needs a code leads to it, and not out of the programme', async () => {
  backend.state.settings.loyaltyCheck = 'code';
  await openProgramme(caetano, 'RegulationHtml', { name: 'CT', titlePage: 'Calmitov' });
  await fireEvent(await screen.findByRole('switch'), 'valueChange', true);
  expect(await screen.findByText('Insira o código de verificação')).toBeOnTheScreen();
  expect(openScreens()).toEqual(['RegulationHtml', 'Mfa']);
  expect(host.onGoBack).not.toHaveBeenCalled();
});
