import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { NetworkStatusProvider, query } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { backend, logInAbove, renderApp } from '~/testing';
// Loaded here, so that no test waits for the pages' code.
import './detail/SubscriptionDetailsPage';
import './help/NeedHelpPage';
import './list/MySubcriptionPage';
import './personalization/SubscriptionPersonalizationPage';

const marina = { username: 'marina@exemplo.com', password: 'marina123' };
const caetano = { username: 'caetano@exemplo.com', password: 'caetano123' };
const openList = (customer = marina) => renderApp({ customer, page: 'MySubcriptionPage' });
const press = async (name: string | RegExp) =>
  fireEvent.press((await screen.findAllByRole('button', { name })).at(-1) as never);

test('the list says what happens next with each subscription, and what holds one up', async () => {
  await openList();
  expect(await screen.findByText('Olá, assinante Marina')).toBeOnTheScreen();
  expect(screen.getByText(/Receber a cada/)).toHaveTextContent('Receber a cada 30 dias na 2ª semana do mês.');
  expect(screen.getByText(/O seu pedido está/)).toHaveTextContent('O seu pedido está a caminho');
  expect(await screen.findByText('Revisar pagamento')).toBeOnTheScreen();
  // A code that the app doesn't know.
  expect(screen.getByText('Falha na assinatura.')).toBeOnTheScreen();
  expect(screen.getByText('Precisa de ajuda?')).toBeOnTheScreen();
});

test('who has none learns what speaks for it', async () => {
  await openList(caetano);
  expect(await screen.findByText('Assinatura Calmi Quor')).toBeOnTheScreen();
  expect(screen.getByTestId('banner_buy_and_pick_up')).toBeOnTheScreen();
  expect(screen.queryByText('Precisa de ajuda?')).toBeNull();
});

test('a list that could not be loaded says so, and can be asked for again', async () => {
  backend.misbehave({ operation: 'ListSubscription', kind: 'error' });
  await openList();
  expect(await screen.findByText('Por gentileza, tente novamente em 10 minutos')).toBeOnTheScreen();
  await press('Tentar novamente');
  expect(await screen.findByText('Remédios da mãe')).toBeOnTheScreen();
});

test('a list that could not be loaded is asked for again online', async () => {
  backend.misbehave({ operation: 'ListSubscription', kind: 'error' });
  await openList();
  await screen.findByText('Por gentileza, tente novamente em 10 minutos');
  const network = Container.get(NetworkStatusProvider);
  for (const hasInternetConnection of [false, true]) {
    await act(async () => network.setState({ hasInternetConnection }));
  }
  expect(await screen.findByText('Remédios da mãe')).toBeOnTheScreen();
});

test('a subscription can be renamed, but not like another one', async () => {
  await openList();
  await fireEvent.press(await screen.findByText('Remédios da mãe'));
  expect(await screen.findByText('Criada em:', { exact: false })).toBeOnTheScreen();
  expect(screen.getByText('2 unidades')).toBeOnTheScreen();
  await press('Toque para mudar o nome da sua assinatura');

  const field = await screen.findByTestId('subscription-personalization-page-text-field');
  await fireEvent.changeText(field, 'Casa ');
  await press('Toque salvar alteração');
  expect(await screen.findByText('Este nome já está em uso')).toBeOnTheScreen();
  await fireEvent.changeText(field, 'Mãe #1');
  expect(screen.getByText('Use apenas letras e números')).toBeOnTheScreen();
  expect(backend.operations.some(({ name }) => name === 'UpdateSubscriptionDetails')).toBe(false);

  await fireEvent.changeText(field, 'Mãe');
  backend.misbehave({ operation: 'SubscriptionDetails', kind: 'late', delay: 300 });
  await press('Toque salvar alteração');
  await waitFor(() => expect(screen.queryByText('Personalizar Assinatura')).toBeNull());
  // The old name is gone before the new one is there.
  expect(screen.queryByTestId('subscription-details-page-title-page')).toBeNull();
  expect(await screen.findByTestId('subscription-details-page-title-page')).toHaveTextContent('Mãe');
});

test('a name that was saved as the session ended can be taken back, though nobody heard the answer', async () => {
  const changes = () => backend.operations.filter(({ name }) => name === 'UpdateSubscriptionDetails');
  const params = { subscriptionId: 7001, subscriptionName: 'Remédios da mãe' };
  await renderApp({ customer: marina, page: 'SubscriptionPersonalizationPage', params });
  const field = await screen.findByTestId('subscription-personalization-page-text-field');
  backend.misbehave({ operation: 'update-subscription-details', kind: 'late', delay: 500 });
  await fireEvent.changeText(field, 'Mãe');
  await press('Toque salvar alteração');
  await waitFor(() => expect(changes()).toHaveLength(1));
  for (const operation of ['Address', 'Relogin']) backend.misbehave({ operation, kind: 'expired-token' });
  void query('address', undefined, { fetchPolicy: 'no-cache' });
  await act(() => new Promise(resolve => setTimeout(resolve, 700)));
  await logInAbove(marina);
  await fireEvent.changeText(field, 'Remédios da mãe');
  await press('Toque salvar alteração');
  const data = { subscriptionName: 'Remédios da mãe' };
  await waitFor(() => expect(changes().at(-1)?.variables).toMatchObject({ data }));
});

test('changed products wait for the login when the session has ended, however often it is closed', async () => {
  await openList();
  await fireEvent.press(await screen.findByText('Remédios da mãe'));
  await press('Editar produtos');
  await press(/^Aumentar Losartana/);
  for (const operation of ['SubscriptionDetails', 'Relogin'])
    backend.misbehave({ operation, kind: 'expired-token' });
  await press('Salvar alterações');
  const { message } = Localized.strings.errors.expiredSession;
  expect(await screen.findByText(message)).toBeOnTheScreen();
  await act(async () => Navigation.pop());
  expect(Navigation.isOnTop('EditProductsPage')).toBe(true);

  await press('Salvar alterações');
  await logInAbove(marina);
  expect(screen.queryByText(message)).toBeNull();
  await press('Salvar alterações');
  expect(await screen.findByText('Assinatura alterada com sucesso')).toBeOnTheScreen();
  const [{ products } = {}] = backend.state.subscriptions;
  expect(products?.[0]).toMatchObject({ sku: 109013, quantity: 3 });
});
