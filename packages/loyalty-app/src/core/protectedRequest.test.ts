import { act, waitFor } from '@testing-library/react-native';
import { useVoucher } from '../providers/VoucherProvider';
import { getState } from '../store/store';
import { backend, caetano, renderProgrammeHook } from '../testing/programme';
import * as navigation from './navigation';
import type { FraudInfo } from './protectedRequest';

const cinema = { repositoryId: 'sku1011000', salePrices: { zoltPriceGroup: 2200 } };
const skippingRope = { repositoryId: 'sku1123000', salePrices: { zoltPriceGroup: 1900 } };
const points = () => backend.state.customers.find(({ user }) => user.cpf === caetano)?.loyalty?.points;

test('the code that the programme asks for lets the same exchange go on', async () => {
  backend.state.settings.loyaltyCheck = 'code';
  const open = jest.spyOn(navigation, 'navigate').mockImplementation(() => {});
  const { result } = await renderProgrammeHook(useVoucher);
  const ends: string[] = [];
  await act(() => result.current.exchangeSku(cinema, ({ kind }) => ends.push(kind)));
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

test('after a time without any answer the same exchange, asked again, is the one that was made', async () => {
  const { result } = await renderProgrammeHook(useVoucher);
  const ends: string[] = [];
  const exchange = (reward = cinema) => result.current.exchangeSku(reward, ({ kind }) => ends.push(kind));
  backend.misbehave({ operation: `/app/v3/zolt/members/${caetano}/voucher`, kind: 'cut', times: 2 });
  await act(() => exchange());
  // Also when another one was made in between.
  await act(() => exchange(skippingRope));
  await act(() => exchange());
  expect([ends, points()]).toEqual([['failed', 'done', 'done'], 12_480 - 2200 - 1900]);

  await act(() => exchange());
  expect(points()).toBe(12_480 - 4400 - 1900);
  const VoucherNumber = result.current.confirmation?.voucherNumber ?? '';
  await act(() => result.current.cancelExchange({ VoucherNumber }, ({ kind }) => ends.push(kind)));
  expect([ends.at(-1), points()]).toEqual(['done', 12_480 - 2200 - 1900]);
});
