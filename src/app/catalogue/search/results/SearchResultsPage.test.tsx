import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GlobalAddressProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { SearchProvider } from '~/app/core/search';
import { backend, renderApp } from '~/testing';

interface SearchInput {
  term?: string;
  link?: string;
  categoryId?: string;
  sort?: { id: string; ascending: boolean };
  filters?: { id: string; values: { id: string }[] }[];
}

const searches = (): SearchInput[] =>
  backend.operations
    .filter(({ name }) => name === 'Search')
    .map(({ variables }) => (variables as { searchInput: SearchInput }).searchInput);
const open = (params: object) => renderApp({ page: 'SearchResultsPage', params });
/** The first test also loads the page's code. */
const results = () => screen.findByText(/^\d+ resultados?$/, {}, { timeout: 15_000 });
const topPages = () => Navigation.ref?.getRootState()?.routes.map(({ name }) => name);

async function search(term: string) {
  const field = screen.getAllByRole('searchbox').at(-1) as never;
  await fireEvent.changeText(field, term);
  await fireEvent(field, 'submitEditing');
}

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
});

test('a link brings filters and a sort along, already for the first search', async () => {
  await open({ term: 'shampoo', facets: '1:8001,1:8002,3:9002', order: 'price%3Aasc' });
  await results();
  expect(searches()).toHaveLength(1);
  expect(searches().at(0)).toMatchObject({
    sort: { id: 'price', ascending: true },
    filters: [
      { id: '1', values: [{ id: '8001' }, { id: '8002' }] },
      { id: '3', values: [{ id: '9002' }] },
    ],
  });
  expect(screen.getByLabelText('Filtrar, 2 em uso')).toBeOnTheScreen();
  expect(screen.getByText('Menor preço')).toBeOnTheScreen();
});

test('a new term starts without filters, and only a chosen suggestion carries its link', async () => {
  await open({ term: 'shampoo', facets: '3:9002' });
  await results();
  Container.get(SearchProvider).setLink('busca?categoria=1', 'vitamina');
  await search('vitamina');
  await waitFor(() => expect(searches().at(-1)).toMatchObject({ term: 'vitamina', filters: [] }));
  expect(searches().at(-1)?.link).toBeUndefined();

  Container.get(SearchProvider).setLink('busca?categoria=1', 'gaze');
  await act(async () => Navigation.push('SearchResultsPage', { term: 'gaze' }));
  await waitFor(() => expect(searches().at(-1)).toMatchObject({ link: 'busca?categoria=1' }));
});

test('the same term again is another search, also after one that failed', async () => {
  await open({ term: 'shampoo' });
  await results();
  await search('shampoo');
  await waitFor(() => expect(searches()).toHaveLength(2));
  expect(await screen.findByRole('button', { name: 'Filtrar' })).toBeOnTheScreen();

  backend.misbehave({ operation: 'search', kind: 'error' });
  await search('shampoo');
  expect(await screen.findByRole('button', { name: 'Tentar novamente' })).toBeOnTheScreen();
  await search('shampoo');
  await results();
  expect(searches()).toHaveLength(4);
});

test('advertised products stand before the others, and a place without one takes no room', async () => {
  // The home page beneath has no ads of its own then.
  backend.setRemoteConfig({ new_home_screen: '[]' });
  backend.misbehave({ operation: '/ads', kind: 'http' });
  await open({ categoryId: 12202 });
  expect(await screen.findByRole('heading', { name: 'Proteção solar' })).toBeOnTheScreen();
  expect(await screen.findAllByRole('link', { name: /Patrocinado/ })).toHaveLength(1);
  const [, first] = screen.getAllByTestId('product-productName');
  expect(screen.getAllByText(first?.props.children)).toHaveLength(1);
});

test("an advertised product keeps its place and gets another region's price, as the same one beside it", async () => {
  await open({ term: 'shampoo' });
  await results();
  const told = () =>
    screen.getAllByRole('link', { name: /Lumiara Hidratação/ }).map(link => link.props['aria-label']);
  const [advertised, listed] = told();
  expect(advertised).toBe(`${listed}. Patrocinado`);
  await act(() => Container.get(GlobalAddressProvider).setZipCode('22041-001'));
  await waitFor(() => expect(told()[1]).not.toBe(listed));
  await waitFor(() => expect(told()[0]).toBe(`${told()[1]}. Patrocinado`));
});

test('a term may lead to a page of its own, which takes the place of the results', async () => {
  await open({ term: 'cesta' });
  await waitFor(() => expect(topPages()).toEqual(['BottomBar', 'CartPage']));
});

test('the results stay when the page that the term leads to is unknown', async () => {
  await open({ term: 'cesta de natal' });
  expect(await screen.findByRole('button', { name: 'Fazer nova busca' })).toBeOnTheScreen();
  expect(topPages()).toEqual(['BottomBar', 'SearchResultsPage']);
});

test.each([
  ['Filtrar', 'Ver resultados'],
  ['Filtrar', 'Fechar filtros'],
  [/^Ordenação/, 'Ordenar por menor preço'],
])('behind %s, a second tap on "%s" closes nothing else', async (entry, name) => {
  await open({ term: 'shampoo' });
  await results();
  await fireEvent.press(screen.getByRole('button', { name: entry }));
  const button = await screen.findByRole(/button|radio/, { name });
  await fireEvent.press(button);
  await fireEvent.press(button);
  expect(topPages()).toEqual(['BottomBar', 'SearchResultsPage']);
});

test('another category opened on the same page starts without the filters of the first', async () => {
  await open({ term: 'shampoo', facets: '3:9002' });
  await results();
  await act(async () => Navigation.navigate('SearchResultsPage', { categoryId: 7967, term: null }));
  await waitFor(() => expect(searches().at(-1)).toMatchObject({ categoryId: '7967', filters: [] }));
  expect(searches()).toHaveLength(2);
  expect(topPages()).toEqual(['BottomBar', 'SearchResultsPage']);
});

test('a term that no loaded product of an offer has is looked for on its further pages', async () => {
  await open({ categoryId: 12103, isZivo: true, zivoTitle: 'banho e corpo' });
  await results();
  await search('INTIMO');
  expect(await screen.findAllByText(/Sabonete Íntimo/)).not.toHaveLength(0);

  await search('xyz');
  expect(await screen.findByText('Produtos de Banho e Corpo')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Voltar à oferta'));
  expect(screen.queryByText('Voltar à oferta')).toBeNull();
});
