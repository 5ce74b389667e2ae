import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { cryptoClient } from '../../core/clients';
import { navigationRef } from '../../core/navigation';
import { useKepCoin } from '../../providers/KepCoinProvider';
import {
  backend,
  caetano,
  openProgramme,
  pressBack,
  renderProgrammeHook,
  requests,
  teodoro,
} from '../../testing/programme';
import { canConvert, findReceivable } from './directions';
import { useCoinRefresh } from './useCoinRefresh';

const openScreens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const pointsLeft = () => backend.state.customers.find(({ user }) => user.cpf === caetano)?.loyalty?.points;
const orders = () => requests.filter(({ asked }) => asked === 'POST api/v1/orders');

async function typeAmount(label: string, amount: string) {
  const field = await screen.findByLabelText(label);
  await fireEvent.changeText(field, amount);
  await fireEvent(field, 'blur');
}

test('whoever agrees to the terms comes to their tokens, and next time at once', async () => {
  await openProgramme(caetano, 'KepCoinWelcome');
  await press('Ler os termos de uso');
  await press('Li e estou de acordo');
  await screen.findByRole('button', { name: 'Converter' });
  expect(openScreens()).toEqual(['KepCoinHome']);
  await screen.unmount();

  await openProgramme(caetano, 'KepCoinWelcome');
  await screen.findByRole('button', { name: 'Converter' });
  expect(openScreens()).toEqual(['KepCoinHome']);
});

test('who has no tokens reads that they have none', async () => {
  await openProgramme(teodoro, 'KepCoinHome');
  await press('Mostrar valores');
  expect(await screen.findByText('R$ 0,00')).toBeOnTheScreen();
  expect(screen.getByText('0')).toBeOnTheScreen();
});

test('points become tokens once, and no way leads back to the form', async () => {
  await openProgramme(caetano, 'KepCoinHome');
  await press('Converter');
  await typeAmount('Zolt', '999');
  expect(screen.getByText('Limite mínimo de 1.000 zolt')).toBeOnTheScreen();
  await typeAmount('Zolt', '2000');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Confirmar' })).toBeEnabled());
  await press('Confirmar');

  expect(await screen.findByText(/^Você acabou de converter 2\.000 zolt em \d+ Kepcoins$/)).toBeOnTheScreen();
  expect([orders().length, pointsLeft()]).toEqual([1, 10_480]);
  await act(pressBack);
  expect(openScreens()).toEqual(['Home']);
});

test('a failed conversion begins again with the same amount', async () => {
  await openProgramme(caetano, 'KepCoinHome');
  await press('Converter');
  await fireEvent.press(await screen.findByRole('radio', { name: /^De Kepcoin para zolt/ }));
  await typeAmount('Kepcoin', '36');
  backend.misbehave({ operation: '/crypto/v1/api/v1/orders', kind: 'http', status: 500 });
  await waitFor(() => expect(screen.getByRole('button', { name: 'Confirmar' })).toBeEnabled());
  await press('Confirmar');
  await press('Tentar Novamente');
  expect(await screen.findByLabelText('Kepcoin')).toHaveDisplayValue('36');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Confirmar' })).toBeEnabled());
  await press('Confirmar');
  expect(await screen.findByText(/^Você acabou de converter 36 Kepcoins em /)).toBeOnTheScreen();
});

test('after a conversion that nobody has confirmed another try does not convert again, although the points are gone', async () => {
  await openProgramme(caetano, 'KepCoinHome');
  await press('Converter');
  await typeAmount('Zolt', '10000');
  backend.misbehave({ operation: '/crypto/v1/api/v1/orders', kind: 'cut' });
  backend.misbehave({ operation: '/crypto/v1/api/v1/orders', kind: 'http', status: 200, body: { ok: true } });
  await waitFor(() => expect(screen.getByRole('button', { name: 'Confirmar' })).toBeEnabled());
  await press('Confirmar');
  await screen.findByText(/a conversão não se repete/);
  await press('Tentar Novamente');
  // What they have by now tells whether it was made.
  expect(await screen.findByText(/^(?!36 )\d+ KEP disponíveis$/)).toBeOnTheScreen();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Confirmar' })).toBeEnabled());
  await press('Confirmar');
  await screen.findByText(/^Você acabou de converter 10\.000 zolt/);
  expect(pointsLeft()).toBe(2480);
});

const means = { points: 1500, coins: 36, price: 0.25, fee: 2, inWholeCoins: true };

test.each([
  ['PTSKEP', 999, {}, false],
  ['PTSKEP', 1000, {}, true],
  ['PTSKEP', 2000, {}, false],
  ['PTSKEP', 500_000, { points: 900_000 }, true],
  ['PTSKEP', 500_001, { points: 900_000 }, false],
  ['PTSKEP', 1000, { fee: null }, false],
  ['KEPPTS', 36, {}, true],
  ['KEPPTS', 37, {}, false],
  ['KEPPTS', 0, {}, false],
  ['KEPPTS', 1, { price: 0 }, false],
] as const)('%s of %d with %j', (type, amount, others, expected) => {
  expect(canConvert(type, amount, { ...means, ...others })).toBe(expected);
});

test('the fee is taken from what arrives', () => {
  expect(findReceivable('PTSKEP', 1000, means)).toBe(39);
  expect(findReceivable('PTSKEP', 1000, { ...means, inWholeCoins: false })).toBe('39,20');
  expect(findReceivable('KEPPTS', 4, means)).toBe(98);
});

describe('the balance of the tokens', () => {
  const MINUTE = 60_000;
  const answer = (intervals: number[]) =>
    jest.spyOn(cryptoClient, 'get').mockImplementation(async () => ({
      status: 200,
      headers: {},
      data: { millisecondsToRefresh: intervals.length > 1 ? intervals.shift() : intervals[0] } as never,
    }));
  const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

  beforeEach(() => jest.useFakeTimers());
  afterEach(() => {
    jest.useRealTimers();
    jest.restoreAllMocks();
  });

  const open = () =>
    renderProgrammeHook(() => {
      useCoinRefresh();
      return useKepCoin();
    });

  test('is asked for every so often, and not while the form is open', async () => {
    const get = answer([MINUTE]);
    const { result } = await open();
    await wait(0);
    expect(get).toHaveBeenCalledTimes(2);
    await wait(MINUTE);
    await wait(MINUTE);
    expect(get).toHaveBeenCalledTimes(4);

    await act(async () => result.current.updateRefreshRequestOnPage('KepCoinConversion'));
    await wait(5 * MINUTE);
    expect(get).toHaveBeenCalledTimes(5);
    await act(async () => result.current.updateRefreshRequestOnPage('KepCoinHome'));
    expect(get).toHaveBeenCalledTimes(6);
  });

  test('is not asked for without a pause when each answer brings another interval', async () => {
    const get = answer(Array.from({ length: 50 }, (_, index) => MINUTE - index));
    await open();
    await wait(MINUTE / 2);
    expect(get).toHaveBeenCalledTimes(2);
    await wait(MINUTE);
    expect(get).toHaveBeenCalledTimes(4);
  });
});
