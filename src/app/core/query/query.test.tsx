import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { backend, startApp } from '~/testing';
import { Container } from '../container';
import { dataOf, mutate } from '../graphql';
import { FlashMessageService } from '../messages';
import { PriceProvider } from '../region';
import { UserProvider } from '../session';
import { askForPage, LiveQuery, useQuery } from '.';
import { MutationContainer } from './MutationContainer';
import { QueryContainer } from './QueryContainer';

const marina = { username: '52998224725', password: 'marina123' };
const lia = { username: '16180339805', password: 'lia12345' };
const late = { operation: 'address-by-zipcode', kind: 'late', delay: 50 } as const;
const showMessage = jest.spyOn(FlashMessageService, 'show').mockImplementation();

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
  await startApp({ customer: marina });
  showMessage.mockClear();
});

describe('a container', () => {
  test('hears only the answer to its last question', async () => {
    const address = new LiveQuery('address-by-zipcode', { fetchPolicy: 'no-cache' });
    backend.misbehave(late);
    const first = address.ask({ zipCode: '01310100' });
    const last = await address.ask({ zipCode: '80010030' });
    expect(last && dataOf(last).addressByZipCode?.street).toBe('Avenida Santos Dumont');
    expect(await first).toBeUndefined();
    expect(address.state).toMatchObject({ loading: false, ...last });
  });

  test('asks anew when what it asked with has changed meanwhile', async () => {
    const address = new LiveQuery('address-by-zipcode', { fetchPolicy: 'no-cache' });
    let zipCode = '01310100';
    const answer = address.ask(() => ({ zipCode }));
    zipCode = '80010030';
    expect(await answer).toMatchObject({ data: { addressByZipCode: { street: 'Avenida Santos Dumont' } } });
  });

  test('keeps nothing of a customer who has left, and asks nobody to log in', async () => {
    const addresses = new LiveQuery('address', { fetchPolicy: 'no-cache', keepsLast: true });
    await addresses.ask();
    expect(addresses.state.data?.addresses).toHaveLength(3);
    const again = addresses.ask();
    await Container.get(UserProvider).logout();
    expect((await again)?.error?.kind).toBe('refused');
    expect(showMessage).not.toHaveBeenCalled();
    void addresses.ask();
    expect(addresses.state.data).toBeUndefined();
  });
});

describe('what a page asks while it opens', () => {
  const fetchPolicy = 'no-cache';
  const countQuestions = () => backend.operations.filter(({ name }) => name === 'Address').length;
  const ask = () => new LiveQuery('address', { fetchPolicy }).ask({});

  beforeEach(async () => {
    await Container.get(PriceProvider).getUserLocation();
    backend.operations.length = 0;
  });
  afterEach(() => jest.spyOn(Date, 'now').mockRestore());

  test.each<[string, () => unknown, questions: number]>([
    ['is answered once', () => {}, 1],
    [
      'is asked anew in another region',
      () => {
        const branchIdBranchStockIdWhenUserOpenApp = { branchId: 4, branchStockId: 401 };
        Container.get(PriceProvider).setState({ branchIdBranchStockIdWhenUserOpenApp });
      },
      2,
    ],
    ['is asked anew with another benefit card', () => Container.get(PriceProvider).setBenefitCard(7), 2],
    ['is asked anew after a log-out', () => Container.get(UserProvider).logout(), 2],
    [
      'is asked anew by whoever comes later',
      () => jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5000),
      2,
    ],
  ])('%s', async (_case, change, questions) => {
    askForPage('address', {}, fetchPolicy);
    await change();
    await ask();
    expect(countQuestions()).toBe(questions);
  });

  test('may fail, of which the customer hears, and is then asked anew', async () => {
    backend.misbehave({ operation: 'address', kind: 'lost' });
    askForPage('address', {}, fetchPolicy);
    expect((await ask())?.error?.kind).toBe('noConnection');
    expect(showMessage).toHaveBeenCalledTimes(1);
    expect(countQuestions()).toBe(1);
    expect((await ask())?.error).toBeUndefined();
  });
});

function Street({ zipCode }: { zipCode: string | null }) {
  const { data, error, loading, retry } = useQuery('address-by-zipcode', zipCode ? { zipCode } : null);
  if (loading) return <Text>…</Text>;
  return <Text onPress={retry}>{error?.message ?? data?.addressByZipCode?.street ?? 'Qual?'}</Text>;
}

test('a component follows its variables, and tries again what failed', async () => {
  const { rerender } = await render(<Street zipCode={null} />);
  expect(screen.getByText('Qual?')).toBeOnTheScreen();
  await rerender(<Street zipCode="01310100" />);
  expect(await screen.findByText('Avenida Paulista')).toBeOnTheScreen();

  backend.misbehave({ operation: 'address-by-zipcode', kind: 'error', error: { message: 'Tente de novo' } });
  await rerender(<Street zipCode="80010030" />);
  expect(screen.queryByText('Avenida Paulista')).toBeNull();
  await userEvent.press(await screen.findByText('Tente de novo'));
  expect(await screen.findByText('Avenida Santos Dumont')).toBeOnTheScreen();
});

function AddressCount() {
  const { data, error, loading } = useQuery('address');
  return <Text>{loading ? '…' : error ? 'ninguém' : data?.addresses.length}</Text>;
}

test('a component asks anew for another customer', async () => {
  await render(<AddressCount />);
  expect(await screen.findByText('3')).toBeOnTheScreen();
  const session = Container.get(UserProvider);
  await act(() => session.logout());
  expect(await screen.findByText('ninguém')).toBeOnTheScreen();
  expect(showMessage).not.toHaveBeenCalled();
  const answer = await mutate('login', { ...lia, rcToken: '' });
  if (!answer) throw new Error('Lia could not log in');
  await act(() => session.login(answer.login.user, answer.login, () => true));
  expect(await screen.findByText('0')).toBeOnTheScreen();
});

test('the containers draw by a function what the hooks give', async () => {
  const [told, changed] = [jest.fn(), jest.fn()];
  const { rerender } = await render(
    <QueryContainer document="address-by-zipcode" variables={{ zipCode: '01310100' }} onCompleted={told}>
      {({ data }) => <Text>{data?.addressByZipCode?.street ?? '…'}</Text>}
    </QueryContainer>,
  );
  expect(await screen.findByText('Avenida Paulista')).toBeOnTheScreen();
  expect(told).toHaveBeenCalledTimes(1);
  await rerender(
    <MutationContainer document="login" onCompleted={changed}>
      {(run, { data }) => (
        <Text onPress={() => void run({ ...lia, rcToken: '' })}>{data?.login.user.name ?? 'Entrar'}</Text>
      )}
    </MutationContainer>,
  );
  await userEvent.press(screen.getByText('Entrar'));
  expect(await screen.findByText('Lia Andrade')).toBeOnTheScreen();
  expect(changed).toHaveBeenCalledTimes(1);
});
