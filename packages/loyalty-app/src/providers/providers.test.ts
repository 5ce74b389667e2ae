import { act, waitFor } from '@testing-library/react-native';
import { Decision } from '../core/decisions';
import { getState } from '../store/store';
import { backend, caetano, lendTestPlatform, renderProgrammeHook, teodoro } from '../testing/programme';
import { useApiConfig } from './ApiConfigProvider';
import { toConfig } from './apiConfig';
import { useCatalog } from './CatalogProvider';
import { useMembreVoucher } from './MemberVoucherProvider';
import { useOrders } from './OrderProvider';
import { usePointsTransfer } from './PointsTransferProvider';
import { useProductDetail } from './ProductDetailProvider';
import { useTransaction } from './TransactionProvider';
import { useUser } from './UserProvider';
import { useVoucher } from './VoucherProvider';

const ofCustomer = (cpf: string) => backend.state.customers.find(({ user }) => user.cpf === cpf);

test('of two searches the later one counts, and a next page follows the first', async () => {
  const { result } = await renderProgrammeHook(useCatalog);
  backend.misbehave({ operation: '/app/v3/zolt/search', kind: 'late', delay: 200 });
  await act(() =>
    Promise.all([
      result.current.getCatalog('search?', 0, 12, undefined, 'vinho'),
      result.current.getCatalog('search', 0, 12, 'sku.activePrice|0'),
    ]),
  );
  const first = result.current.catalogData;
  expect([first.length, first[0]?.minActivePrice, result.current.lastRecNum]).toEqual([12, 500, 12]);

  await act(() => result.current.getCatalog('search', 12, 12, 'sku.activePrice|0'));
  expect(result.current.catalogData.slice(0, 12)).toEqual(first);
  expect(result.current.lastRecNum).toBe(24);
});

test.each([
  ['settings', '/app/v3/zolt/config', 2],
  ['switches', '/app/v3/zolt/config/features', 1],
])(
  '%s that could not be asked for at a start without internet come when there is one',
  async (_, operation, times) => {
    let tell: (isConnected: boolean) => void = () => {};
    lendTestPlatform({
      onConnectivityChange(listener) {
        tell = listener;
        return () => {};
      },
    });
    backend.misbehave({ operation, kind: 'lost', times });
    const { result } = await renderProgrammeHook(useApiConfig);
    const isWhole = () => result.current.config.imagesUrl !== '' && !getState().configFeatureReducer.error;
    await waitFor(() => expect(getState().configFeatureReducer.error).toBe(true));
    expect(isWhole()).toBe(false);
    await act(async () => tell(false));
    await act(async () => tell(true));
    await waitFor(() => expect(isWhole()).toBe(true));
  },
);

test.each([
  [true, true],
  ['true', true],
  ['false', false],
])('a rule that says %p is read as %p', (value, expected) => {
  expect(toConfig({ businessRules: [{ name: 'MGMEnabled', value }] }).MGMEnabled).toBe(expected);
});

test('each list of exchanges goes on by itself, and nothing stays for another member', async () => {
  const { result, changeMember } = await renderProgrammeHook(useOrders);
  await act(() => Promise.all([result.current.getOrders('RECENT'), result.current.getOrders('NOT_RECENT')]));
  await act(() => result.current.getMoreOrders('RECENT'));
  await act(() =>
    Promise.all([result.current.getMoreOrders('NOT_RECENT'), result.current.getMoreOrders('NOT_RECENT')]),
  );
  expect(result.current.ordersRecent?.items.length).toBe(3);
  expect(new Set(result.current.ordersFinished?.items.map(order => order.OrderNumber)).size).toBe(13);

  backend.misbehave({ operation: '/app/v3/zolt/member/', kind: 'late', delay: 200 });
  let late: Promise<void> | undefined;
  await act(async () => {
    late = result.current.getOrders('RECENT');
  });
  await changeMember(teodoro);
  await act(async () => late);
  expect(result.current.ordersRecent).toBeUndefined();
  expect(result.current.ordersFinished).toBeUndefined();
});

test("a reward's SKUs stand by partner, and those of the reward before are gone", async () => {
  const { result } = await renderProgrammeHook(useProductDetail);
  await act(() => result.current.getProductDetail('zlt1125', 'sku1125001'));
  await waitFor(() => expect(result.current.loading).toBe(false));
  const [vlo] = result.current.productDetailFormated;
  expect(result.current.productDetailFormated.map(({ partnerName }) => partnerName)).toEqual([
    'Vlo',
    'Passolé',
  ]);
  expect(vlo?.variantOptions.map(({ optionName }) => optionName)).toEqual(['Cor', 'Tamanho']);
  const size = vlo?.variantOptions[1];
  const chosen = size?.selected[size.mapKeyPropertyAttribute];
  expect(size?.options.find(({ id }) => id === chosen)?.value).toBe('38');
});

test('two taps and a lost answer exchange a reward once', async () => {
  const { result } = await renderProgrammeHook(useVoucher);
  const ends: string[] = [];
  const decision = new Decision();
  const exchange = () =>
    result.current.exchangeSku(
      decision,
      { repositoryId: 'sku1011000', salePrices: { zoltPriceGroup: 2200 } },
      ({ kind }) => ends.push(kind),
    );
  backend.misbehave({ operation: `/app/v3/zolt/members/${caetano}/voucher`, kind: 'cut' });
  await act(() => Promise.all([exchange(), exchange()]));
  expect(ends).toEqual(['done']);
  expect(ofCustomer(caetano)?.loyalty?.points).toBe(12_480 - 2200);
  await waitFor(() => expect(getState().balance.balanceFormated).toBe('10.280'));
  expect(result.current.confirmation?.Items).toHaveLength(1);
});

test('points are sent with the code that the programme asks for', async () => {
  backend.state.settings.loyaltyCheck = 'code';
  const { result } = await renderProgrammeHook(usePointsTransfer);
  await act(async () => {
    result.current.setToMemberNumber('316.227.766-31');
    result.current.setPoints('500');
  });
  await act(() => result.current.getPointsTransferValidation());
  expect(result.current.pointsTransferValidationData).toMatchObject({ Checked: true, FirstName: 'Teodoro' });

  await act(() => result.current.sendPointsTransfer());
  const { MFA_Token: token, MFA_TransactionID: transaction } = result.current.pointsTransferData;
  expect(result.current.pointsTransferData).toMatchObject({ status: 403, Authorized: false });
  await act(() => result.current.sendPointsTransfer('123456', token, transaction, 'sms'));
  expect(result.current.pointsTransferData).toEqual({ status: 200 });
  expect(ofCustomer(teodoro)?.loyalty?.points).toBe(1450);

  backend.state.settings.loyaltyCheck = 'none';
  await act(async () => result.current.setPoints('6000'));
  await act(() => result.current.sendPointsTransfer());
  expect(result.current.pointsTransferData).toMatchObject({
    status: 400,
    title: 'Quantidade máxima atingida',
    buttonText: 'Tentar outro valor',
  });
  expect(result.current.loading).toBe(false);
});

test('a member changes their e-mail, and takes an opt-in back', async () => {
  const { result } = await renderProgrammeHook(useUser);
  await act(() => result.current.getUser());
  const now = new Date().toISOString();
  let answer: unknown;
  await act(async () => {
    answer = await result.current.updateUser(
      null,
      'novo@exemplo.com',
      null,
      null,
      null,
      null,
      null,
      null,
      now,
    );
  });
  expect(answer).toBe(true);
  expect(result.current.user).toMatchObject({ Email_c: 'novo@exemplo.com', OptIn_CT_c: now });
  expect(ofCustomer(caetano)?.user.email).toBe('novo@exemplo.com');

  await act(() => result.current.updateUser(null, null, null, null, null, null, null, null, ''));
  expect(result.current.user.OptIn_CT_c).toBe('');
});

test('a page that fails says so, and the statement can be loaded again', async () => {
  const { result } = await renderProgrammeHook(useTransaction);
  await act(() => result.current.getTransaction());
  await act(() => result.current.getMore());
  expect([result.current.transaction?.length, result.current.offset]).toEqual([24, 24]);

  backend.misbehave({ operation: `/app/v3/zolt/members/${caetano}/activities`, kind: 'http', status: 500 });
  await act(() => result.current.getMore());
  expect([result.current.transaction, result.current.loadingGetMore]).toEqual([null, false]);
  await act(() => result.current.getTransaction());
  expect(result.current.transaction).toHaveLength(12);
});

test("a voucher's details never mix with those of the one before", async () => {
  const { result } = await renderProgrammeHook(useMembreVoucher);
  await act(() => result.current.getVouchers());
  const [first] = result.current.memberVoucherData ?? [];
  await act(() => result.current.getVoucherDetails(first?.VoucherNumber ?? ''));
  expect(result.current.skuDetails.seller).toBe('Hostra');
  expect(result.current.availableAmount).toBe(5);
});
