import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { query } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { backend, logInAbove, renderApp } from '~/testing';
// Loaded here, so that no test waits for the page's code.
import './DeliveryFrequencyPage';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };

async function open(subscriptionId: number, scenary?: number) {
  const deliveryFrequency = { period: 2, frequency: 30 };
  const params = { subscriptionId, deliveryFrequency, tracking: scenary ? { scenary } : undefined };
  await renderApp({ customer, page: 'DeliveryFrequencyPage', params });
  return screen.findByTestId('subscription-delivery-frequency-save-button');
}
const choose = (text: string) => fireEvent.press(screen.getByText(text));

test("the days change, and the week stays as another phone has set it; it's told at once", async () => {
  const save = await open(7001);
  Object.assign(backend.state.subscriptions[0] ?? {}, { period: 3 });
  await choose('4ª Semana');
  expect(screen.getByText('22 ao último dia do mês')).toBeOnTheScreen();
  await choose('2ª Semana');
  expect(save).toBeDisabled();
  await choose('60 Dias');
  await fireEvent.press(save);
  const message = 'Você alterou a frequência de entrega da sua assinatura';
  expect(await screen.findByText(message)).toBeOnTheScreen();
  const sent = backend.operations.find(({ name }) => name === 'UpdateSubscriptionDetails');
  expect(sent?.variables).toMatchObject({ id: 7001, data: { period: 3, frequency: 60 } });
  await waitFor(() => expect(Navigation.ref?.getRootState()?.routes).toHaveLength(1));
});

test.each([
  ['refuses', 7002, () => {}, 'Não foi possível alterar a frequência de entrega da sua assinatura'],
  ['knows no such subscription any more', 9999, () => {}, 'Esta assinatura já foi cancelada'],
  [
    'fails',
    7001,
    () => backend.misbehave({ operation: 'update-subscription-details', kind: 'error' }),
    'Houve um problema ao tentar alterar a frequência de entrega da sua assinatura. Tente novamente',
  ],
])('a back end that %s is told apart', async (_, id, prepare, message) => {
  const save = await open(id);
  prepare();
  await choose('1ª Semana');
  await fireEvent.press(save);
  expect(await screen.findByText(message)).toBeOnTheScreen();
});

test('nothing changes while an order is under way', async () => {
  const save = await open(7001, 3);
  expect(screen.getByText('Pedido em preparação')).toBeOnTheScreen();
  await choose('1ª Semana');
  expect(save).toBeDisabled();
  expect(screen.getByText('8 a 14 do mês')).toBeOnTheScreen();
});

test('days that were saved as the session ended can be taken back, though nobody heard the answer', async () => {
  const changes = () => backend.operations.filter(({ name }) => name === 'UpdateSubscriptionDetails');
  const save = await open(7001);
  backend.misbehave({ operation: 'update-subscription-details', kind: 'late', delay: 500 });
  await choose('60 Dias');
  await fireEvent.press(save);
  await waitFor(() => expect(changes()).toHaveLength(1));
  for (const operation of ['Address', 'Relogin']) backend.misbehave({ operation, kind: 'expired-token' });
  void query('address', undefined, { fetchPolicy: 'no-cache' });
  await act(() => new Promise(resolve => setTimeout(resolve, 700)));
  await logInAbove(customer);
  await choose('30 Dias');
  await fireEvent.press(screen.getByTestId('subscription-delivery-frequency-save-button'));
  await waitFor(() => expect(changes().at(-1)?.variables).toMatchObject({ data: { frequency: 30 } }));
});
