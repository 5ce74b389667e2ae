import { act, waitFor } from '@testing-library/react-native';
import type { FraudInfo } from '../core/protectedRequest';
import { useUser } from '../providers/UserProvider';
import { backend, renderProgrammeHook, requests, teodoro } from '../testing/programme';
import { usePinContext } from './PinProvider';
import { useCreatePin } from './useCreatePin';
import { useGetPin } from './useGetPin';

const service = '/app/v3/pin/v1/pin4';

/** What a screen would be told, in order */
const told: unknown[] = [];
const note = (what: string) => (detail?: unknown) => void told.push(detail === undefined ? what : detail);
let fraudInfo: FraudInfo | undefined;
const trustOutcomes = {
  onIncreaseAuth(info: FraudInfo) {
    told.push('code');
    fraudInfo = info;
  },
  onOtpInvalid: note('wrong code'),
  onFraud: note('fraud'),
};

const usePin = () => ({
  ...usePinContext(),
  ...useCreatePin({ ...trustOutcomes, onSuccess: note('saved'), onError: note('failed') }),
  ...useGetPin({ ...trustOutcomes, onPinReceived: note('fetched'), onError: note('failed') }),
});

const codeOf = (MFA_Code: string) => ({ MFA_Code, MFA_TransactionID: fraudInfo?.transactionID });

beforeEach(() => {
  told.length = 0;
});

test('each member is asked for once, and nobody sees the PIN of the one before', async () => {
  const { result, changeMember } = await renderProgrammeHook(() => ({ ...usePin(), ...useUser() }));
  await act(() => result.current.getUser());
  await waitFor(() => expect(result.current).toMatchObject({ hasPin: true, hasPinStatus: 'success' }));
  await act(() => result.current.getPin());
  expect(told).toEqual(['2580']);
  await act(async () => result.current.setPin('2580'));

  await changeMember(teodoro);
  expect(result.current).toMatchObject({ hasPin: false, pin: undefined });
  await act(() => result.current.getUser());
  await waitFor(() => expect(result.current).toMatchObject({ hasPin: false, hasPinStatus: 'success' }));
  expect(requests.filter(({ asked }) => asked === 'GET pin4/has')).toHaveLength(2);
  await act(() => result.current.getPin());
  expect(told.at(-1)).toBe('Pin não encontrado.');
});

test('a PIN that is held back is saved with the right code, and only then', async () => {
  backend.state.settings.loyaltyCheck = 'code';
  const { result } = await renderProgrammeHook(usePin);
  await act(() => result.current.createPin({ pin: '9146', action: 'update' }));
  expect(told).toEqual(['code']);
  await act(async () => expect(await fraudInfo?.repeat?.(codeOf('000000'))).toMatchObject({ kind: 'code' }));
  await act(async () => expect(await fraudInfo?.repeat?.(codeOf('123456'))).toMatchObject({ kind: 'done' }));
  expect(told).toEqual(['code', 'wrong code', 'saved']);

  backend.state.settings.loyaltyCheck = 'fraud';
  await act(() => result.current.getPin());
  expect(told.at(-1)).toBe('fraud');
});

test('the PIN before is refused, but not when it was this very change whose answer got lost', async () => {
  const { result } = await renderProgrammeHook(usePin);
  const save = (pin: string) => act(() => result.current.createPin({ pin, action: 'update' }));
  await save('2580');
  expect(told).toEqual(['A nova senha deve ser diferente da anterior']);
  backend.misbehave({ operation: service, kind: 'cut' });
  await save('9146');
  expect(told.at(-1)).toBe('saved');
  backend.misbehave({ operation: service, kind: 'http', status: 500, times: 2 });
  await save('7315');
  expect(told.at(-1)).toBe('Erro ao criar senha de 4 dígitos');
  expect(result.current.pin).toBeUndefined();
});

test('a PIN is saved although a gateway has given up, or the service closes', async () => {
  const { result } = await renderProgrammeHook(usePin);
  const save = () => act(() => result.current.createPin({ pin: '9146', action: 'update' }));
  const failOnce = (status: number) => backend.misbehave({ operation: service, kind: 'http', status });
  failOnce(504);
  await save();
  expect(told).toEqual(['saved']);

  backend.reset();
  backend.misbehave({ operation: service, kind: 'cut' });
  failOnce(503);
  await save();
  expect(told).toEqual(['saved', 'Erro ao criar senha de 4 dígitos']);
  await save();
  expect(told.at(-1)).toBe('saved');
});
