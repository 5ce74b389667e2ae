import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Navigation } from '~/app/core/navigation';
import { backend, renderApp } from '~/testing';
// Loaded here, so that no test waits for the page's code.
import './CreditCardListPage';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };
const changes = () =>
  backend.operations
    .filter(({ name }) => name === 'UpdateSubscriptionDetails')
    .map(({ variables }) => variables);

async function choose(walletIdMSWallet: string) {
  const params = {
    from: 'subscription',
    subscriptionId: 7001,
    creditCardFromSubscription: { walletIdMSWallet: 'cartao-10011' },
  };
  await renderApp({ customer, page: 'CreditCardListPage', params });
  const cards = backend.state.customers.find(({ user }) => user.id === 1001)?.cards ?? [];
  const digits = cards.find(({ idString }) => idString === walletIdMSWallet)?.lastNumbers.slice(-4);
  await fireEvent.press(await screen.findByRole('button', { name: new RegExp(`final ${digits}`) }));
}

test('another card pays the subscription once the customer agrees', async () => {
  await choose('cartao-10012');
  await fireEvent.press(await screen.findByRole('button', { name: 'Confirmar' }));
  expect(await screen.findByText('Você alterou o cartão da sua assinatura')).toBeOnTheScreen();
  await waitFor(() => expect(Navigation.ref?.getRootState()?.routes).toHaveLength(1));
  expect(changes()).toMatchObject([{ id: 7001, data: { walletIdMSWallet: 'cartao-10012' } }]);
});

test('the card that pays it already needs no answer', async () => {
  await choose('cartao-10011');
  await waitFor(() => expect(Navigation.ref?.getRootState()?.routes).toHaveLength(1));
  expect(changes()).toEqual([]);
});
