import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { accountOf } from '../../../../../backend/loyalty/accounts';
import { navigationRef } from '../../core/navigation';
import { useMembreVoucher, type VoucherSku } from '../../providers/MemberVoucherProvider';
import {
  backend,
  caetano,
  leaveOut,
  openProgramme,
  renderProgrammeHook,
  requests,
  teodoro,
} from '../../testing/programme';
import { dialogFlux } from './detail/dialogFlux';
import { useExchangeDetails } from './detail/useExchangeDetails';

const cancelPath = `/app/v3/zolt/members/${caetano}/voucher/cancel`;
const openScreen = () => navigationRef.getCurrentRoute()?.name;
const points = () => backend.state.customers.find(({ user }) => user.cpf === caetano)?.loyalty?.points;
const press = async (name: string | RegExp) => {
  const find = () => screen.getByRole('button', { name });
  await waitFor(() => expect(find()).toBeEnabled());
  await fireEvent.press(find());
};

test('an exchange is found with its code, cancelled after a failure, and gives its points back', async () => {
  await openProgramme(caetano, 'MyExchanges');
  expect(await screen.findAllByText(/^Pedido nº /)).toHaveLength(3);
  await press(/Consulta de pele/);
  await press('Ver código');
  expect(screen.getByText('VCH70010-ZLT')).toBeOnTheScreen();
  await fireEvent.press(screen.getByLabelText('Fechar'));

  await press('Cancelar item');
  expect(openScreen()).toBe('CancelItem');
  await fireEvent.press(screen.getByLabelText('Outro motivo. Qual?'));
  expect(screen.getByRole('button', { name: 'Confirmar cancelamento' })).toBeDisabled();
  await fireEvent.changeText(screen.getByLabelText('Conte o motivo'), 'Mudei de ideia');
  // The error page opens each time.
  backend.misbehave({ operation: cancelPath, kind: 'http', status: 500, times: 2 });
  await press('Confirmar cancelamento');
  for (const _ of [1, 2]) {
    expect(await screen.findByText(/^O item não foi cancelado/)).toBeOnTheScreen();
    await press('Tentar novamente');
  }
  expect(await screen.findByText(/^Você receberá o estorno de 4\.900 zolt/)).toBeOnTheScreen();
  expect(points()).toBe(12_480 + 4900);
  const sent = requests.filter(({ asked }) => asked.endsWith('/cancel')).map(({ body }) => String(body));
  expect(JSON.parse(sent[0] ?? '')).toMatchObject({
    VoucherNumber: 'VCH70010',
    CancellationReason_c: 'OTHER',
    CancReasonOtherTxt_c: 'Mudei de ideia',
  });
});

test('an exchange that was cancelled without a confirmation is no longer there to be used', async () => {
  await openProgramme(caetano, 'MyExchanges');
  await press(/Consulta de pele/);
  await press('Cancelar item');
  await fireEvent.press(screen.getByLabelText('Fiz a troca por engano.'));
  backend.misbehave({ operation: cancelPath, kind: 'cut', times: 2 });
  await press('Confirmar cancelamento');
  await screen.findByText(/tente novamente para saber/);
  const goBack = () => act(async () => navigationRef.goBack());
  await goBack();
  await goBack();
  expect(await screen.findByText('Cancelado')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Ver código' })).toBeNull();
  await goBack();
  expect(await screen.findByRole('button', { name: /Consulta de pele.*Cancelado/s })).toBeOnTheScreen();
});

test.each([
  [true, 'Por Calmitov'],
  [false, /^Realizado em/],
])('exchanges without a name are shown without one, in orders: %s', async (multItens, text) => {
  backend.state.settings.loyaltyFeatures = { multItens } as never;
  leaveOut(/"Description":"[^"]*",/g);
  await openProgramme(caetano, 'MyExchanges');
  const [exchange] = await screen.findAllByText(text);
  expect(screen.queryByText('undefined')).toBeNull();
  await fireEvent.press(exchange as never);
  if (multItens) await press('Informações do pedido');
  expect(screen.queryByText('undefined')).toBeNull();
});

test("an order's other rewards are found from each of them, with a code of their own", async () => {
  await openProgramme(caetano, 'MyExchanges');
  await press(/Consulta de pele/);
  await press('Informações do pedido');
  expect(screen.getByText('#o50299')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /Consulta de pele/ })).toBeNull();
  await press(/Quebra-cabeça/);
  await press('Ver código');
  expect(screen.getByText('VCH70011-ZLT')).toBeOnTheScreen();
});

test('a bag that was filled at another time is found from here', async () => {
  const member = backend.state.customers.find(({ user }) => user.cpf === caetano);
  if (member) accountOf(backend.state, member).bag = [{ id: 'ci1', sku: 'sku1011000', quantity: 2 }];
  await openProgramme(caetano, 'MyExchanges');
  expect(await screen.findByText('Total 4.400 zolt')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Sacola 1'));
  expect(await screen.findByText('Ingresso de cinema Telanova')).toBeOnTheScreen();
});

test('an exchange that could not be loaded says so also after another question was answered', async () => {
  backend.misbehave({ operation: `/app/v3/zolt/members/${caetano}/voucher/`, kind: 'http', status: 500 });
  const { result } = await renderProgrammeHook(() => ({
    details: useExchangeDetails('VCH70010'),
    vouchers: useMembreVoucher(),
  }));
  await waitFor(() => expect(result.current.details.hasFailed).toBe(true));
  await act(() => result.current.vouchers.getTotalAvailableVouchers());
  expect(result.current.details.hasFailed).toBe(true);
});

test('without the record of an exchange it shows no code and cancels nothing', async () => {
  await openProgramme(caetano, 'MyExchanges');
  await press(/Consulta de pele/);
  await screen.findByText('Ver código');
  await act(async () => navigationRef.goBack());
  backend.misbehave({ operation: `/app/v3/zolt/members/${caetano}/voucher/`, kind: 'http', status: 500 });
  await press(/Quebra-cabeça/);
  expect(await screen.findByText('Carregar novamente')).toBeOnTheScreen();
  expect(screen.queryByText('Ver código')).toBeNull();
  expect(screen.getByRole('button', { name: 'Cancelar item' })).toBeDisabled();
  await press('Carregar novamente');
  await press('Ver código');
  expect(screen.getByText('VCH70011-ZLT')).toBeOnTheScreen();
});

describe('where one reward is exchanged at a time', () => {
  beforeEach(() => {
    backend.state.settings.loyaltyFeatures = { multItens: false } as never;
  });

  test('both tabs offer the next vouchers, and one opens', async () => {
    await openProgramme(caetano, 'MyExchanges');
    expect(await screen.findByText('Passeio de barco')).toBeOnTheScreen();
    await fireEvent.press(screen.getByText('Concluídas'));
    await press('Carregar mais');
    await waitFor(() => expect(screen.queryByText('Carregar mais')).toBeNull());
    await fireEvent.press(screen.getByText('Recentes'));
    await press(/Passeio de barco/);
    // Hotels ask for both.
    expect(await screen.findByText('6036 0000 70000')).toBeOnTheScreen();
    expect(screen.getByText('VCH70000-ZLT')).toBeOnTheScreen();
    expect(screen.getByText('Transação aprovada')).toBeOnTheScreen();
    await press('Cancelar item');
    expect(screen.getByText(/segue as regras do parceiro/)).toBeOnTheScreen();
    await press('Continuar');
    expect(openScreen()).toBe('CancelItem');
  });

  test('who has exchanged nothing is led to the rewards', async () => {
    await openProgramme(teodoro, 'MyExchanges');
    await press('Explore prêmios para trocar');
    expect(openScreen()).toBe('Catalog');
  });
});

const sku = (isCancellable: boolean, ...rules: string[]): Partial<VoucherSku> => ({
  isCancellable,
  cancellationRules: Object.fromEntries(rules.entries()),
});

test.each([
  ['one that was cancelled, whatever is asked', 'isNotCancellable', { wasCancelled: true, asked: 'code' }],
  ['its code', 'itemCodeEmb', { sku: sku(false), asked: 'code' }],
  ['one that nobody takes back', 'isNotCancellable', { sku: sku(false) }],
  ['one without a record', 'continueAnyway', {}],
  ['one that is under way', 'continueAnyway', { sku: sku(true), isAvailable: false }],
  ['one with rules', 'hasNoRulesToCancellation', { sku: sku(true, 'a', 'b') }],
  ['one with a single rule', undefined, { sku: sku(true, 'a') }],
  ['one without rules', undefined, { sku: { isCancellable: true, cancellationRules: null } }],
] as const)('%s gets its dialog', (_, dialog, wish) => {
  expect(dialogFlux({ isAvailable: true, ...wish })).toBe(dialog);
});
