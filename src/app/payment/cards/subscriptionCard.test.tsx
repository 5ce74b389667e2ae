import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Navigation } from '~/app/core/navigation';
import { backend, logInAbove, renderApp } from '~/testing';
// Loaded here, so that no test waits for the page's code.
import './CreditCardListPage';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };
const changes = () =>
  backend.operations
    .filter(({ name }) => name === 'UpdateSubscriptionDetails')
    .map(({ variables }) => variables);

/** The first one pays it already, and may have been refused. */
test.each(['cartao-10011', 'cartao-10012'])(
  'the card that is chosen (%s) pays the subscription once the customer agrees',
  async walletIdMSWallet => {
    const params = { from: 'subscription', subscriptionId: 7001 };
    await renderApp({ customer, page: 'CreditCardListPage', params });
    const cards = backend.state.customers.find(({ user }) => user.id === 1001)?.cards ?? [];
    const digits = cards.find(({ idString }) => idString === walletIdMSWallet)?.lastNumbers.slice(-4);
    await fireEvent.press(await screen.findByRole('button', { name: new RegExp(`final ${digits}`) }));
    await fireEvent.press(await screen.findByRole('button', { name: 'Confirmar' }));
    expect(await screen.findByText('Você alterou o cartão da sua assinatura')).toBeOnTheScreen();
    await waitFor(() => expect(Navigation.ref?.getRootState()?.routes).toHaveLength(1));
    expect(changes()).toMatchObject([{ id: 7001, data: { walletIdMSWallet } }]);
  },
);

test('the question about another card waits for the login when the session has ended', async () => {
  const params = { from: 'subscription', subscriptionId: 7001 };
  await renderApp({ customer, page: 'CreditCardListPage', params });
  await fireEvent.press(await screen.findByRole('button', { name: /final 4242/ }));
  for (const operation of ['UpdateSubscriptionDetails', 'Relogin'])
    backend.misbehave({ operation, kind: 'expired-token' });
  await fireEvent.press(await screen.findByRole('button', { name: 'Confirmar' }));
  await logInAbove(customer);
  await fireEvent.press(await screen.findByRole('button', { name: 'Confirmar' }));
  expect(await screen.findByText('Você alterou o cartão da sua assinatura')).toBeOnTheScreen();
});

test('a refused card is named until another one pays the subscription', async () => {
  const { customers, subscriptions, settings } = backend.state;
  const cards = customers.find(({ user }) => user.id === 1001)?.cards ?? [];
  const due = subscriptions.find(({ name }) => name === 'Remédios da mãe');
  const refused = cards.find(({ idString }) => idString === due?.walletId);
  const other = cards.find(card => card !== refused);
  if (!due || !refused || !other) throw new Error('She has no two cards');
  refused.lastNumbers = '0002';
  settings.daysAhead = 45;

  await renderApp({ customer, page: 'SubscriptionDetailsPage', params: { subscriptionId: due.id } });
  await screen.findByText('O cartão final 0002 foi recusado');
  await fireEvent.press(screen.getByTestId('subscription-details-page-payment-methods-base-session-wrapper'));
  const name = new RegExp(`final ${other.lastNumbers}`);
  await fireEvent.press(await screen.findByRole('button', { name }));
  await fireEvent.press(await screen.findByRole('button', { name: 'Confirmar' }));
  await screen.findByText(/^Estamos preparando/);
  expect(screen.queryByText(/foi recusado/)).toBeNull();
});
