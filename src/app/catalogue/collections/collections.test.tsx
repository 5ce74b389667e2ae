import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { backend, renderApp } from '~/testing';
import { renderComponent } from '~/testing/renderComponent';
// Loaded here, so that no test waits for the page's code.
import './CollectionPage';
import './SQAListPage';
import { ProgressSQAResult } from './ProgressSQAResult';

const banho = 'Escolha 4 para o banho';
const sabonete = { sku: 205001, qty: 1 };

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
  // A reload in the browser finds the collection by this name.
  expect(Navigation.ref?.getCurrentRoute()?.params).toMatchObject({ id: 702 });
});

test('the combos can be asked for again, and one without an ad takes no place', async () => {
  backend.misbehave({ operation: 'list-trade-slot', kind: 'error', times: 99 });
  await renderApp({ page: 'SQAListPage' });
  const again = await screen.findByRole('button', { name: 'Tentar novamente' });
  backend.state.misbehaviours.length = 0;
  backend.misbehave({ operation: '/ads', kind: 'http' });
  await fireEvent.press(again);
  expect(await screen.findAllByRole('button', { name: /^Leve \d produtos e ganhe/ })).toHaveLength(2);
  await waitFor(() => expect(screen.queryByLabelText('Carregando')).toBeNull());
});

test('the progress follows the cart', async () => {
  await renderApp();
  await renderComponent(<ProgressSQAResult collectionId={702} />);
  expect(await screen.findByText('Nenhum produto do combo na cesta')).toBeOnTheScreen();
  await act(() => Container.get(CartProvider).addItems([sabonete]));
  expect(await screen.findByText('1 produto do combo na cesta')).toBeOnTheScreen();
});
