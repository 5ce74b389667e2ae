import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { query } from '~/app/core/graphql';
import { backend, logInAbove, renderApp } from '~/testing';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };
const changes = () =>
  backend.operations.filter(({ name }) => name === 'UpdateUser').map(({ variables }) => variables.user);

async function saveName(name: string) {
  await fireEvent.changeText(await screen.findByLabelText('Nome completo'), name);
  await fireEvent.press(screen.getByRole('button', { name: 'Salvar' }));
}

it('sends only what was changed, so that what was corrected elsewhere stays', async () => {
  await renderApp({ customer, page: 'AccountEditPage' });
  await saveName('Marina T. Teles');
  await waitFor(() => expect(changes()).toEqual([{ name: 'Marina T. Teles' }]));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Salvar' })).toBeEnabled());
  await saveName('Marina Teles');
  await waitFor(() => expect(changes().at(-1)).toEqual({ name: 'Marina Teles' }));
});

it('keeps what was typed when the session has ended, and saves it after the login', async () => {
  await renderApp({ customer, page: 'AccountEditPage' });
  for (const operation of ['UpdateUser', 'Relogin']) backend.misbehave({ operation, kind: 'expired-token' });
  await saveName('Marina T. Teles');
  await logInAbove(customer);
  expect(screen.getByLabelText('Nome completo')).toHaveDisplayValue('Marina T. Teles');
  await fireEvent.press(screen.getByRole('button', { name: 'Salvar' }));
  expect(await screen.findByText('Seus dados foram atualizados!')).toBeOnTheScreen();
  expect(backend.state.customers.find(({ user }) => user.id === 1001)?.user.name).toBe('Marina T. Teles');
});

it('takes back what was saved as the session ended, though nobody heard the answer', async () => {
  await renderApp({ customer, page: 'AccountEditPage' });
  const before = (await screen.findByLabelText('Nome completo')).props.value;
  backend.misbehave({ operation: 'UpdateUser', kind: 'late', delay: 500 });
  await saveName('Marina T. Teles');
  await waitFor(() => expect(changes()).toHaveLength(1));
  for (const operation of ['Address', 'Relogin']) backend.misbehave({ operation, kind: 'expired-token' });
  void query('address', undefined, { fetchPolicy: 'no-cache' });
  // The answer comes while nobody is logged in.
  await act(() => new Promise(resolve => setTimeout(resolve, 700)));
  await logInAbove(customer);
  await saveName(before);
  await waitFor(() => expect(changes().at(-1)).toEqual({ name: before }));
});
