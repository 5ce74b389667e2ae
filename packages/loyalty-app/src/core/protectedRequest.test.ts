import { act, waitFor } from '@testing-library/react-native';
import { useVoucher } from '../providers/VoucherProvider';
import { getState } from '../store/store';
import { backend, caetano, renderProgrammeHook } from '../testing/programme';
import { Decision } from './decisions';
import * as navigation from './navigation';
import type { FraudInfo } from './protectedRequest';

const cinema = { repositoryId: 'sku1011000', salePrices: { zoltPriceGroup: 2200 } };
const points = () => backend.state.customers.find(({ user }) => user.cpf === caetano)?.loyalty?.points;

test('the code that the programme asks for lets the same exchange go on', async () => {
  backend.state.settings.loyaltyCheck = 'code';
  const open = jest.spyOn(navigation, 'navigate').mockImplementation(() => {});
  const { result } = await renderProgrammeHook(useVoucher);
  const ends: string[] = [];
  await act(() => result.current.exchangeSku(new Decision(), cinema, ({ kind }) => ends.push(kind)));
  expect([ends, points(), result.current.isExchanging]).toEqual([[], 12_480, false]);

  const [screen, params] = open.mock.calls.at(-1) ?? [];
  const { token, transactionID, repeat } = (params as { fraudInfo: FraudInfo }).fraudInfo;
  const answer = (MFA_Code: string) => () =>
    repeat?.({ MFA_Code, MFA_Token: token, MFA_TransactionID: transactionID }) as Promise<unknown>;
  expect(screen).toBe('Mfa');
  await act(async () => expect(await answer('000000')()).toMatchObject({ kind: 'code' }));
  expect(ends).toEqual([]);
  await act(answer('123456'));
  expect([ends, points()]).toEqual([['done'], 12_480 - 2200]);
  await waitFor(() => expect(getState().balance.balance).toBe(12_480 - 2200));
});
