import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { backend, renderApp } from '~/testing';
import { SubscriptionDetailsProvider } from '../data/SubscriptionDetailsProvider';
// Loaded here, so that no test waits for the pages' code.
import '../list/MySubcriptionPage';
import './SubscriptionCancelPage';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };
const pageNames = () => Navigation.ref?.getRootState()?.routes.map(({ name }) => name);
const variables = () => backend.operations.find(({ name }) => name === 'SubscriptionCancel')?.variables;

async function cancel(subscriptionId: number, isNssEnable = true) {
  await renderApp({ customer, page: 'SubscriptionCancelPage', params: { subscriptionId } });
  const details = Container.get(SubscriptionDetailsProvider);
  await details.refreshStateToggleNSS();
  details.setState({ isNssEnable });
  const button = await screen.findByTestId('subscription-cancel-page-cancel-button');
  expect(button).toBeDisabled();
  await fireEvent.press(screen.getByRole('radio', { name: 'Ruim' }));
  await fireEvent.press(button);
}

test.each([
  [true, { rating: 2, category: 'ASSINATURA', originScreen: 'SubscriptionCancel', city: 'São Paulo' }],
  [false, undefined],
])('with the switch of the feedback %s a cancellation says so much', async (isOn, feedback) => {
  await cancel(7001, isOn);
  expect(await screen.findByText('Sua assinatura foi cancelada com sucesso')).toBeOnTheScreen();
  expect(pageNames()).toEqual(['BottomBar', 'MySubcriptionPage']);
  if (feedback) expect(variables()).toMatchObject({ subscriptionId: 7001, feedback });
  else expect(variables()).not.toHaveProperty('feedback');
});

test('what could not be cancelled is told as a failure', async () => {
  const body = { data: { subscriptionCancel: false } };
  backend.misbehave({ operation: 'subscription-cancel', kind: 'http', status: 200, body });
  await cancel(7001);
  expect(await screen.findByText('Não foi possível cancelar sua assinatura')).toBeOnTheScreen();
  expect(pageNames()).toEqual(['BottomBar', 'MySubcriptionPage']);
});

test('who has gone on meanwhile stays there', async () => {
  backend.misbehave({ operation: 'subscription-cancel', kind: 'late', delay: 500 });
  await cancel(7001);
  await act(async () => {
    Navigation.pop();
    Navigation.push('CartPage');
  });
  await waitFor(() => expect(backend.state.subscriptions.some(({ id }) => id === 7001)).toBe(false));
  expect(await screen.findByText('Sua assinatura foi cancelada com sucesso')).toBeOnTheScreen();
  expect(pageNames()).toEqual(['BottomBar', 'CartPage']);
});

test.each([
  ['whose answer got lost', 'cut'],
  ['that the phone has sent twice, and the second one refused', 'twice'],
] as const)('a cancellation %s is found out about', async (_, kind) => {
  backend.misbehave({ operation: 'subscription-cancel', kind });
  await cancel(7001);
  expect(await screen.findByText('Sua assinatura foi cancelada com sucesso')).toBeOnTheScreen();
});

test('a cancellation about which nobody could be asked is in doubt, and the list shows it', async () => {
  backend.misbehave({ operation: 'subscription-cancel', kind: 'cut' });
  backend.misbehave({ operation: 'list-subscription', kind: 'lost' });
  await cancel(7001);
  expect(await screen.findByText(/^A conexão caiu.*se ela foi cancelada$/)).toBeOnTheScreen();
  expect(pageNames()).toEqual(['BottomBar', 'SubscriptionCancelPage', 'MySubcriptionPage']);
});
