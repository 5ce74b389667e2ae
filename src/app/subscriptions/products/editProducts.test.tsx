/*
 * Drives the product editing page inside the rendered app, against a simulated backend whose state
 * and recorded operations the tests can read. Every test first goes through openProducts, which
 * starts on the details page so that there is a page to return to. The tests then press buttons by
 * their spoken names and check the navigation stack, the messages and what was sent. Failures and
 * changes made elsewhere are set on the backend before the save that is to meet them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Navigation } from '~/app/core/navigation';
import { backend, renderApp } from '~/testing';
// Loaded here, so that no test waits for the pages' code.
import '../detail/SubscriptionDetailsPage';
import '../sheet/SubscriptionBottomSheet';
import './EditProductsPage';
import './search/SubscriptionAddProductsPage';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };
/**
 * Waits until at least one button has the name, then presses the last match, since a lookup for a
 * single button would fail where several share a name.
 */
const press = async (name: string | RegExp) =>
  fireEvent.press((await screen.findAllByRole('button', { name })).at(-1) as never);
/**
 * Counts what was really sent, so an empty list proves that no request went out.
 */
const sent = (name: string) => backend.operations.filter(operation => operation.name === name);
const pageNames = () => Navigation.ref?.getRootState()?.routes.map(({ name }) => name);

/** A subscription of which no order is under way: 2 units of one product, 1 of two others. */
async function openProducts() {
  await renderApp({ customer, page: 'SubscriptionDetailsPage', params: { subscriptionId: 7001 } });
  await press('Editar produtos');
  await screen.findByTestId('edit-products-page-save-changes-button');
}
const save = () => screen.getByTestId('edit-products-page-save-changes-button');
/**
 * The pop runs inside act, so that what it causes to render is there before the next query.
 */
const leave = () => act(async () => Navigation.pop());

test('changed quantities are saved together, and the page closes without a question', async () => {
  await openProducts();
  // Another phone removes the last product.
  backend.state.subscriptions[0]?.products.pop();
  // Both buttons taken here belong to the first product, which starts at 2 units.
  const [more] = screen.getAllByRole('button', { name: /^Aumentar/ });
  const [less] = screen.getAllByRole('button', { name: /^Diminuir/ });
  await fireEvent.press(more as never);
  await fireEvent.press(less as never);
  // The quantity went 2, 3, 2 and equals the opening one again, so there is nothing to save. The
  // next press makes it 3 and enables the button.
  expect(save()).toBeDisabled();
  await fireEvent.press(more as never);
  await fireEvent.press(save());
  await waitFor(() => expect(pageNames()).toEqual(['BottomBar', 'SubscriptionDetailsPage']));
  expect(await screen.findByText('Assinatura alterada com sucesso')).toBeOnTheScreen();
  // Arrays must agree in length here, so exactly one update went out, with two products: the
  // third, gone from the backend since the page opened, is not sent along.
  expect(sent('SubscriptionUpdateProducts')).toMatchObject([
    {
      variables: {
        subscriptionId: 7001,
        products: [{ quantity: 3 }, { cpfPbm: '52998224725' }],
      },
    },
  ]);
  expect(await screen.findByText('3 unidades')).toBeOnTheScreen();
});

test('what fails stays for another try, unless the subscription was cancelled elsewhere', async () => {
  await openProducts();
  // Only one answer fails, so a later save gets through to the backend.
  backend.misbehave({ operation: 'subscription-update-products', kind: 'error', times: 1 });
  await fireEvent.press(screen.getAllByRole('button', { name: /^Aumentar/ })[0] as never);
  await fireEvent.press(save());
  const refusal = 'Não foi possível atualizar sua assinatura, tente novamente';
  expect(await screen.findByText(refusal)).toBeOnTheScreen();
  expect(pageNames()?.at(-1)).toBe('EditProductsPage');
  await waitFor(() => expect(save()).toBeEnabled());

  // With no subscriptions left, the second save meets one that no longer exists. The details page
  // has to leave the stack too, as it would show that same subscription.
  backend.state.subscriptions = [];
  await fireEvent.press(save());
  expect(await screen.findByText('Esta assinatura já foi cancelada')).toBeOnTheScreen();
  expect(pageNames()).toEqual(['BottomBar', 'MySubcriptionPage']);
});

test('changes are asked about before the page closes, and the last product stays', async () => {
  await openProducts();
  // Two of the three products are removed. The buttons are looked up anew each time, because the
  // list has changed after the first press.
  for (const _ of [1, 2]) {
    await fireEvent.press(screen.getAllByRole('button', { name: /^Remover/ })[0] as never);
  }
  expect(screen.getByRole('button', { name: /^Remover/ })).toBeDisabled();
  await leave();
  await press('Sair sem salvar');
  await waitFor(() => expect(pageNames()).toEqual(['BottomBar', 'SubscriptionDetailsPage']));
  expect(sent('SubscriptionUpdateProducts')).toEqual([]);
});

test('a found product is added once, however fast the customer taps', async () => {
  await openProducts();
  await press('Toque para começar a sua busca');
  const field = await screen.findByLabelText('Digite o nome do produto que gostaria de buscar');
  await fireEvent.changeText(field, 'vitamina');
  const [add] = await screen.findAllByRole('button', { name: /^Toque para adicionar/ });
  // Both calls reach the same rendered button within one act, before a new render could take it
  // away. Only the page's own check can stop the second one: 3 products and 1 added make 4.
  await act(async () => {
    add?.props.onClick();
    add?.props.onClick();
  });
  await waitFor(() => expect(pageNames()?.at(-1)).toBe('EditProductsPage'));
  expect(screen.getAllByRole('button', { name: /^Remover/ })).toHaveLength(4);
  expect(save()).toBeEnabled();
});

test('an added product comes at the price of the laboratory that the customer is registered with', async () => {
  await openProducts();
  await press('Toque para começar a sua busca');
  const field = await screen.findByLabelText('Digite o nome do produto que gostaria de buscar');
  await fireEvent.changeText(field, 'Pantorive');
  await fireEvent.press(
    (await screen.findAllByRole('button', { name: /^Toque para adicionar/ }))[0] as never,
  );
  await waitFor(() => expect(pageNames()?.at(-1)).toBe('EditProductsPage'));
  await fireEvent.press(save());
  await waitFor(() => expect(sent('SubscriptionUpdateProducts')).toHaveLength(1));
  const update = sent('SubscriptionUpdateProducts')[0]?.variables.products as object[] | undefined;
  // The added product stands last in the update, with a quantity of 1.
  expect(update?.at(-1)).toMatchObject({ quantity: 1, cpfPbm: '52998224725' });
});

test('who thinks better of a change whose answer got lost has the last word', async () => {
  await openProducts();
  const [more, moreOfOther] = screen.getAllByRole('button', { name: /^Aumentar/ });
  backend.misbehave({ operation: 'subscription-update-products', kind: 'cut', times: 2 });
  await fireEvent.press(more as never);
  await fireEvent.press(save());
  await waitFor(() => expect(save()).toBeEnabled());
  // The first product goes back from 3 to 2, its opening quantity, although the backend may have
  // taken the 3 whose answer was lost. The second goes from 1 to 2, so the page still differs from
  // the opening 2, 1, 1.
  await fireEvent.press(screen.getAllByRole('button', { name: /^Diminuir/ })[0] as never);
  await fireEvent.press(moreOfOther as never);
  await fireEvent.press(save());
  await waitFor(() => expect(pageNames()).toEqual(['BottomBar', 'SubscriptionDetailsPage']));
  // The backend itself is checked, not the request: a 3 in the first place would mean that the
  // earlier change had survived the later one.
  expect(backend.state.subscriptions[0]?.products).toMatchObject([
    { quantity: 2 },
    { quantity: 2 },
    { quantity: 1 },
  ]);
});
