import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { LocalDataSource } from '~/app/core/storage';
import { backend, renderApp } from '~/testing';
// Loaded here, so that no test waits for the pages' code.
import './AddressMenuBottomSheet';
import '../form/AddressUpdatePage';
import './NewAddressListPage';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };
const press = async (name: string | RegExp) =>
  fireEvent.press((await screen.findAllByRole('button', { name })).at(-1) as never);
const pageNames = () => Navigation.ref?.getRootState()?.routes.map(({ name }) => name);
async function openBook(params?: object, who = customer) {
  await renderApp({ customer: who });
  await Container.get(LocalDataSource).set('addressTooltipHasBeenSeen', true);
  await act(async () => Navigation.push({ name: 'NewAddressListPage', params }));
}
const openMenuOf = async (name: string) =>
  fireEvent.press(await screen.findByLabelText(`Editar endereço ${name}`));
const subscription = { from: 'subscription', subscriptionId: 7001, subscriptionAddress: { id: '10013' } };
const changes = () =>
  backend.operations
    .filter(({ name }) => name === 'UpdateSubscriptionDetails')
    .map(({ variables }) => variables);

test('an address of the book becomes the subscription’s once the customer agrees', async () => {
  await openBook(subscription);
  await openMenuOf('Trabalho');
  await screen.findByText('Usar na assinatura');
  expect(screen.queryByText('Excluir endereço')).toBeNull();
  await press('Usar na assinatura');
  await press('Confirmar');
  expect(await screen.findByText('Você alterou o endereço da sua assinatura')).toBeOnTheScreen();
  await waitFor(() => expect(pageNames()).toEqual(['BottomBar']));
  expect(changes()).toMatchObject([{ id: 7001, data: { addressIdMSCustomers: '10012' } }]);
});

test.each([
  ['another address is corrected', 'Trabalho', false, 'Endereço atualizado'],
  ['it gets another address', 'Trabalho', true, 'Você alterou o endereço da sua assinatura'],
  ['its own address is corrected', 'Mãe', false, 'Você alterou o endereço da sua assinatura'],
])('what is said of the subscription when %s', async (_, name, isTicked, message) => {
  await openBook(subscription);
  await openMenuOf(name);
  await press('Editar endereço');
  const box = await screen.findByRole('checkbox', { name: 'Usar nesta assinatura' });
  if (isTicked) await fireEvent.press(box);
  await press('Salvar endereço');
  expect(await screen.findByText(message)).toBeOnTheScreen();
  if (!isTicked) return;

  await openMenuOf('Mãe');
  await press('Editar endereço');
  await press('Salvar endereço');
  expect(await screen.findByText('Endereço atualizado')).toBeOnTheScreen();
});

test('a refusal closes sheet and list too, and no page that was opened since', async () => {
  await openBook(subscription);
  await openMenuOf('Trabalho');
  await press('Usar na assinatura');
  // They were deleted elsewhere.
  for (const { addresses } of backend.state.customers) addresses.length = 0;
  backend.misbehave({ operation: 'update-subscription-details', kind: 'late', delay: 1000 });
  await press('Confirmar');
  await act(async () => Navigation.push('CartPage'));
  const message = 'Não foi possível alterar o endereço da assinatura. Tente novamente';
  expect((await screen.findAllByText(message)).length).toBeGreaterThan(0);
  await waitFor(() => expect(pageNames()).toEqual(['BottomBar', 'CartPage']));
});

test('whoever’s subscription was cancelled elsewhere reads that, among the others', async () => {
  await renderApp({ customer, page: 'SubscriptionDetailsPage', params: { subscriptionId: 7001 } });
  await act(async () => Navigation.push({ name: 'NewAddressListPage', params: subscription }));
  await openMenuOf('Trabalho');
  await press('Usar na assinatura');
  backend.state.subscriptions = [];
  await press('Confirmar');
  expect(await screen.findByText('Esta assinatura já foi cancelada')).toBeOnTheScreen();
  await waitFor(() => expect(pageNames()).toEqual(['BottomBar', 'MySubcriptionPage']));
});

test('an address that a subscription needs can’t be removed', async () => {
  await openBook();
  await openMenuOf('Trabalho');
  await press('Excluir endereço');
  expect(await screen.findByText('Este endereço é usado em uma assinatura')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Excluir' })).toBeNull();
});

test('whoever chose an address that has gone gets the first one, and none when none is left', async () => {
  const onAddressTap = jest.fn();
  const choice = { from: 'customize-subscription', onAddressTap };
  await openBook({ ...choice, selectedAddress: { id: 'gone' } });
  await waitFor(() => expect(onAddressTap).toHaveBeenCalledWith(expect.objectContaining({ name: 'Casa' })));
  expect(pageNames()?.at(-1)).toBe('NewAddressListPage');

  const lia = { username: 'lia@exemplo.com', password: 'lia12345' };
  await act(async () => Navigation.pop());
  await openBook(choice, lia);
  await waitFor(() => expect(onAddressTap).toHaveBeenLastCalledWith(undefined));
});
