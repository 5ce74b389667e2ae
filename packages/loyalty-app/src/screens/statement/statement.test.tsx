import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getTransactionDataFormatted } from '../../core/transactions';
import { arriveAt, backend, caetano, host, openProgramme, pressBack, teodoro } from '../../testing/programme';
import { getTypeOfTransaction } from './renderTransactionList';

const press = async (name: string) => fireEvent.press(await screen.findByText(name));
const rows = () => screen.queryAllByRole('listitem').map(row => String(row.props['aria-label']));

test('a pressed notice opens the statement, and back leads to the shop', async () => {
  await openProgramme(caetano, 'Extract');
  await waitFor(() => expect(rows()).toHaveLength(12));
  expect(rows()[0]).toMatch(/^Compra em Calmi Quor, \+4\.095 zolt, Calmi Quor, \d\d\/\d\d\/\d\d$/);

  await press('Carregar mais');
  await waitFor(() => expect(rows()).toHaveLength(24));
  expect(new Set(rows()).size).toBe(24);
  expect(rows().find(row => row.includes('cancelado'))).toMatch(
    /^Troca: .+, cancelado, -[\d.]+ zolt, Pedido/,
  );

  await act(pressBack);
  expect(host.onGoBack).toHaveBeenCalledTimes(1);
});

test('what is pending shows apart; that it could not be loaded is no "none"', async () => {
  backend.misbehave({ operation: '/app/v3/zolt/provisions', kind: 'http', status: 500 });
  await openProgramme(caetano, 'Extract');
  await press('Pendentes');
  await press('Carregar novamente');
  await waitFor(() => expect(rows()).toHaveLength(12));
  // A purchase that was cancelled brings no points.
  expect(rows()[6]).toMatch(/^Compra em Estante Azul, cancelado, \+\d+ zolt, Pedido 40106,/);
});

test('who has nothing pending reads so, and how points end', async () => {
  await openProgramme(teodoro, 'Extract');
  await press('Pendentes');
  expect(await screen.findByText(/^Você não possui transações pendentes/)).toBeOnTheScreen();
  await press('Validade dos pontos');
  await arriveAt('PointsValidity');
  expect(screen.getByText(/^expiram em setembro de \d{4}$/)).toBeOnTheScreen();
  expect(screen.getAllByText(/^Expiram em 30 de setembro de \d{4}$/)).toHaveLength(2);
  await press('Expirados');
  expect(screen.getByText('Você não possui pontos expirados!')).toBeOnTheScreen();
});

test('that nobody could say when points end is no "never", and is asked again', async () => {
  const member = `/app/v3/zolt/members/${caetano}`;
  backend.misbehave({ operation: `${member}/getPointsToExpire`, kind: 'http', status: 500 });
  backend.misbehave({ operation: `${member}/getPointsExpired`, kind: 'http', status: 500 });
  await openProgramme(caetano, 'Extract');
  await press('Validade dos pontos');
  await arriveAt('PointsValidity');
  expect(screen.queryByText('Próxima expiração')).toBeNull();
  await press('Carregar novamente');
  expect(await screen.findByText('Próxima expiração')).toBeOnTheScreen();
  await press('Expirados');
  await press('Carregar novamente');
  expect(await screen.findAllByText(/^Expirados em/)).toHaveLength(2);
});

test.each([
  [{ TypeCode: 'ORA_TXN_ACC', RedemptionItems: { Value: 5 } }, 'add'],
  [{ TypeCode: 'ORA_TXN_RED', RedemptionItems: { Value: 5 } }, 'subtraction'],
  [{ RedemptionItems: { Value: 0 }, AccrualItems: { AccrualedValue: 5 } }, 'add'],
  [{ AccrualItems: { AccrualedValue: 0 } }, ''],
  [{}, ''],
])('the statement takes %j for "%s"', (activity, expected) => {
  expect(getTypeOfTransaction(activity)).toBe(expected);
});

const earned = { TypeCode: 'ORA_TXN_ACC' };
const spent = { TypeCode: 'ORA_TXN_RED' };
const expired = { AcrlStatusCode: 'ORA_LOY_EXPIRED' };

test.each([
  [undefined, ['Zolt', '', '', 'active', 0]],
  [
    { ...earned, PartyName: 'Ultri', AccrualedValue: 5, AccrualPromotionName: 'Missão' },
    ['Ultri', 'add', 'Missão', 'active', 5],
  ],
  [
    { ...spent, AccrualedValue: 0, RedemptionValue: 300, AccrualPromotionName: 'Troca' },
    ['Zolt', 'subtraction', 'Troca', 'active', 300],
  ],
  [{ ...spent, AccrualedValue: 50, RedemptionValue: 300 }, ['Zolt', 'subtraction', '', 'active', 50]],
  [{ ...expired, Points: 2, AccrualedValue: 2 }, ['Zolt', 'add', 'zolt expirados', 'expired', 0]],
  [{ ...expired, Points: 1 }, ['Zolt', '', 'zolt expirado', 'expired', 0]],
  [{ ...expired, Points: 0 }, ['Zolt', '', '', 'expired', 0]],
  [
    { ...expired, StatusCode: 'ORA_TXN_STAT_CNCL', TransactionEO_AlternativeDescription_c: 'Estorno' },
    ['Zolt', '', '', 'canceled', 0],
  ],
])('an activity on its own is told by its own fields (%#)', (activity, expected) => {
  const { vendor, typeOfTransaction, transactionDetail, transactionState, valueOfTransaction } =
    getTransactionDataFormatted(activity);
  expect([vendor, typeOfTransaction, transactionDetail, transactionState, valueOfTransaction]).toEqual(
    expected,
  );
});
