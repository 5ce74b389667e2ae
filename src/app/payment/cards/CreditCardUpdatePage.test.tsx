import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { backend, renderApp } from '~/testing';
import './CreditCardCreatePage';
import './CreditCardListPage';
import './CreditCardUpdatePage';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));

test.each([
  ['cut', 'Cartão excluído!', 1],
  ['lost', undefined, 2],
] as const)('a card is gone or not, as the back end has it (%s)', async (kind, message, count) => {
  await renderApp({ customer, page: 'CreditCardListPage' });
  await press(/final 4242/);
  await press('Excluir cartão');
  backend.misbehave({ operation: 'remove-credit-card', kind, times: 9 });
  await press('Remover');
  expect(await screen.findByText(message ?? /^Algo deu errado|conexão/)).toBeOnTheScreen();
  expect(backend.state.customers.find(({ user }) => user.id === 1001)?.cards).toHaveLength(count);
});

test('the card that pays the club stays, and its holder is led there', async () => {
  const member = { username: 'caetano@exemplo.com', password: 'caetano123' };
  await renderApp({ customer: member, page: 'CreditCardListPage' });
  await press(/final 3390/);
  await press('Excluir cartão');
  await press('Remover');
  await press('Abrir o clube');
  expect(backend.operations.map(({ name }) => name)).not.toContain('RemoveCreditCard');
});

test('the form for a new card opens once, and not for those who have left the list', async () => {
  await renderApp({ customer, page: 'CreditCardListPage' });
  const add = await screen.findByRole('button', { name: 'Adicionar cartão' });
  const tapTwice = async () => {
    Container.get(UserProvider).setDefaultAddress(null);
    backend.misbehave({ operation: 'DefaultAddress', kind: 'late', delay: 200, times: 2 });
    await fireEvent.press(add);
    await fireEvent.press(add);
  };
  const push = jest.spyOn(Navigation, 'push');
  await tapTwice();
  await waitFor(() => expect(push).toHaveBeenCalledWith('CreditCardCreatePage'));
  await act(async () => Navigation.pop());
  await tapTwice();
  await act(async () => Navigation.pop());
  await act(() => new Promise(resolve => setTimeout(resolve, 400)));
  expect(push).toHaveBeenCalledTimes(1);
});

test('a card stands in the list that was saved after a login over its form', async () => {
  await renderApp({ customer, page: 'CreditCardListPage' });
  await press('Adicionar cartão');
  await screen.findByLabelText('Número do cartão');
  const session = Container.get(UserProvider);
  await act(() => session.expire());
  await waitFor(() => expect(Navigation.isOnTop('LoginPage')).toBe(true));
  backend.misbehave({ operation: 'list-credit-cards', kind: 'late', delay: 300 });
  await act(async () => {
    const answer = await mutate('login', { ...customer, rcToken: '' });
    if (answer) await session.login(answer.login.user, answer.login, () => true);
  });
  await act(async () => Navigation.pop());
  const cards = backend.state.customers.find(({ user }) => user.id === 1001)?.cards;
  cards?.push({ ...cards[0], id: 99, idString: '99', lastNumbers: '1881' } as (typeof cards)[0]);
  await act(async () => Navigation.pop());
  expect(await screen.findByRole('button', { name: /final 1881/ })).toBeOnTheScreen();
});
