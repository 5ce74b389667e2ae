import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { headerParts } from '~/app/components/header';
import { Navigation } from '~/app/core/navigation';
import { backend, renderApp } from '~/testing';
import { renderComponent } from '~/testing/renderComponent';
// Loaded here, so that no test waits for the page's code.
import './CollectionPage';
import './SQAListPage';
import { ProgressSQAResult } from './ProgressSQAResult';

const banho = 'Escolha 4 para o banho';

test('a collection lists its products; searching in it leaves it', async () => {
  const replace = jest.spyOn(Navigation, 'replace').mockImplementation(() => {});
  await renderApp({ page: 'CollectionPage', params: { id: 702 } });
  expect(await screen.findByText(banho)).toBeOnTheScreen();
  expect(screen.queryByText(/do combo na cesta/)).toBeNull();
  const field = screen.getAllByRole('searchbox').at(-1);
  if (!field) throw new Error('There is no search bar');
  await fireEvent.changeText(field, 'dipirona');
  await fireEvent(field, 'submitEditing');
  const params = { categoryId: null, campaignId: null, term: 'dipirona' };
  expect(replace).toHaveBeenCalledWith('SearchResultsPage', params);
});

test('a failed load offers another try', async () => {
  backend.misbehave({ operation: 'search-products-by-collection', kind: 'error' });
  await renderApp({ page: 'CollectionPage', params: { collectionId: 702 } });
  await fireEvent.press(await screen.findByRole('button', { name: 'Tentar novamente' }));
  expect(await screen.findByText(banho)).toBeOnTheScreen();
});

test('the combos can be asked for again, and one without an ad takes no place', async () => {
  backend.misbehave({ operation: 'list-trade-slot', kind: 'error', times: 99 });
  await renderApp({ page: 'SQAListPage' });
  const again = await screen.findByRole('button', { name: 'Tentar novamente' });
  backend.state.misbehaviours.length = 0;
  backend.misbehave({ operation: '/ads', kind: 'http' });
  await fireEvent.press(again);
  expect(await screen.findAllByText(/^Leve \d produtos e ganhe$/)).toHaveLength(2);
  await waitFor(() => expect(screen.queryByLabelText('Carregando')).toBeNull());
});

test('the progress ends on the answer for the last size of the cart', async () => {
  await renderApp();
  const listeners = new Set<() => void>();
  const cart = {
    state: { simpleProductList: [] as { qty: number }[] },
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    loadLocalSimpleProductList: async () => {},
  };
  const fill = (qty: number) =>
    act(() => {
      cart.state = { simpleProductList: [{ qty }] };
      for (const listener of listeners) listener();
    });
  headerParts.setState({ cart });
  const answer = (currentQuantity: number) => ({
    showProgress: true,
    quantityForDiscount: 4,
    currentQuantity,
  });
  const { CollectionProvider } = jest.requireActual('./CollectionProvider');
  const late = Promise.withResolvers();
  jest
    .spyOn(CollectionProvider.prototype, 'checkProgressToGetDiscount')
    .mockResolvedValueOnce(answer(0))
    .mockReturnValueOnce(late.promise)
    .mockResolvedValueOnce(answer(2));

  await renderComponent(<ProgressSQAResult collectionId={702} />);
  expect(await screen.findByText('Nenhum produto do combo na cesta')).toBeOnTheScreen();
  await fill(1);
  await fill(2);
  expect(await screen.findByText('2 produtos do combo na cesta')).toBeOnTheScreen();
  await act(async () => late.resolve(answer(1)));
  expect(screen.getByText('2 produtos do combo na cesta')).toBeOnTheScreen();
});
