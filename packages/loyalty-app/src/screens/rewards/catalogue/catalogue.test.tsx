/*
 * Drives the catalogue, its filter screen and its sort sheet by opening the programme for a member
 * and pressing what is on screen. Results are read in two places: the text that is shown, and the
 * searches recorded in `requests`. Failures are arranged through `backend.misbehave`, before the
 * request that should meet them. Since screens load on their own time, the tests wait for a
 * product count or another text before they go on.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { navigate, navigationRef } from '../../../core/navigation';
import { backend, caetano, openProgramme, pressBack, requests } from '../../../testing/programme';

/**
 * The slash is optional, so both `GET search?…` and `GET /search?…` count as searches; other
 * requests are left out.
 */
const searches = () => requests.map(({ asked }) => asked).filter(asked => /^GET \/?search/.test(asked));
/**
 * Decoded, so that tests can look for a plain `orderBy=sku.activePrice|0` even if the pipe was
 * escaped. Before any search this is an empty string.
 */
const lastSearch = () => decodeURIComponent(searches().at(-1) ?? '');
const screenName = () => navigationRef.getCurrentRoute()?.name;
const press = (text: string | RegExp) => fireEvent.press(screen.getByText(text));

async function openCatalogue() {
  await openProgramme(caetano, 'Catalog', { contentEventCategory: 'home' });
  // The first page holds `PAGE_SIZE` rewards, so this text appears once it has arrived and the bar
  // can be used.
  await screen.findByText(/^12 de \d+ produtos$/);
}

async function openFilter() {
  await fireEvent.press(screen.getByTestId('btn Filtrar'));
  await screen.findByText('Faixa de pontos');
}

test('filters add up, go one by one, and count as soon as the list is back', async () => {
  await openCatalogue();
  await openFilter();
  await press('De 2.501 a 5.000 zolt');
  await screen.findByLabelText('Remover filtro De 2.501 a 5.000 zolt');
  await fireEvent.press(await screen.findByTestId('Filter Parceiro Ultri'));
  // By now a price range and a partner are both in force. Only the price range goes, which leaves
  // the partner to be counted below.
  await fireEvent.press(await screen.findByLabelText('Remover filtro De 2.501 a 5.000 zolt'));
  await waitFor(() => expect(screen.queryByLabelText(/^Remover filtro De/)).toBeNull());
  // What was taken away can be chosen again.
  await screen.findByText('De 2.501 a 5.000 zolt');

  await press('Aplicar');
  expect(await screen.findByText('Filtrado (1)')).toBeOnTheScreen();
  await screen.findByText(/^\d+ de \d+ produtos$/);
  // Applying starts from the first page again, hence offset 0 with the page size as limit. The
  // count isn't fixed at 12 above, since a narrowed search may find fewer.
  expect(lastSearch()).toMatch(/^GET search\?N=91\d\d&offset=0&limit=12/);
});

test('a long list of choices shows five, and all when asked', async () => {
  await openCatalogue();
  await openFilter();
  // The link that shows the rest has a test id with the same beginning, so the lookahead keeps it
  // out: five choices and the link count as 5, not 6.
  const prices = () => screen.getAllByTestId(/^Filter Faixa de pontos (?!Exibir)/).length;
  expect(prices()).toBe(5);
  const link = screen.getByTestId('Filter Faixa de pontos Exibir tudo');
  await fireEvent(link, 'pressIn', { nativeEvent: {} });
  expect(prices()).toBe(6);
  expect(screen.queryByTestId('Filter Faixa de pontos Exibir tudo')).toBeNull();
});

test('a category without parts is chosen at once', async () => {
  await openCatalogue();
  await openFilter();
  await fireEvent.press(screen.getByTestId('Filter Categoria Celular'));
  expect(await screen.findByLabelText('Remover filtro Celular')).toBeOnTheScreen();
  // Still on the filter screen: the choice took effect without a further screen in between.
  expect(screenName()).toBe('Filter');
});

test('filters that are on their way are no failure for screen readers', async () => {
  // The spy has to be in place before anything opens, or announcements made during loading would
  // be missed.
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  await openCatalogue();
  await openFilter();
  // A full second of real time passes, so that an announcement made late is caught too; `act` lets
  // the state changes of that time settle.
  await act(() => new Promise(resolve => setTimeout(resolve, 1000)));
  expect(say).not.toHaveBeenCalledWith(expect.stringContaining('Erro'), expect.anything());
});

test('filters that could not be loaded are not those of an earlier search', async () => {
  await openCatalogue();
  // Arranged only after the catalogue has loaded, so that the filter screen's search meets the
  // failure and not the list's. The second try must then succeed.
  backend.misbehave({ operation: '/app/v3/zolt/search', kind: 'http', status: 500 });
  await fireEvent.press(screen.getByTestId('btn Filtrar'));
  await fireEvent.press(await screen.findByText('Tentar novamente'));
  expect(await screen.findByText('Faixa de pontos')).toBeOnTheScreen();
});

test('the bar names the order that counts, also when the sheet is closed without a choice', async () => {
  await openCatalogue();
  await fireEvent.press(screen.getByTestId('btn Ordenar'));
  await press('Preço: Menor ao maior');
  await waitFor(() => expect(lastSearch()).toContain('orderBy=sku.activePrice|0'));
  await screen.findByText(/^12 de/);

  // The sheet offers an order with the same words, so the search for the text is confined to the
  // button in the bar.
  await fireEvent.press(within(screen.getByTestId('btn Ordenar')).getByText('Preço: Menor ao maior'));
  // Closing without a choice reaches `sort` in `FoundRewards` with nothing: it cleans the order
  // and loads again without `orderBy`.
  await fireEvent.press(screen.getByTestId('btn Fechar'));
  expect(within(screen.getByTestId('btn Ordenar')).getByText('Ordenar')).toBeOnTheScreen();
  await screen.findByText(/^12 de/);
  expect(lastSearch()).not.toContain('orderBy');
});

test('the order of a catalogue that lay over this one is not its own', async () => {
  await openCatalogue();
  // A push lays a second catalogue over the first, where a plain navigation could end on the one
  // already there. Both then share the provider's list.
  await act(() => navigationRef.dispatch(StackActions.push('Catalog')));
  await screen.findByText(/^12 de \d+ produtos$/);
  await fireEvent.press(screen.getByTestId('btn Ordenar'));
  await press('Preço: Menor ao maior');
  await waitFor(() => expect(lastSearch()).toContain('orderBy=sku.activePrice|0'));
  await screen.findByText(/^12 de/);
  // Back in front, the lower catalogue compares its own order with `catalogOrder`, finds the price
  // order of the other one, and searches again.
  await act(pressBack);
  await waitFor(() => expect(lastSearch()).not.toContain('orderBy=sku'));
  expect(await screen.findByText(/^12 de/)).toBeOnTheScreen();
});

test("the phone's back button leaves nothing of the filters to the next search", async () => {
  await openProgramme(caetano);
  await screen.findByText('12.480 zolt');
  // Opened from the first screen, so that the back button leaves the catalogue altogether instead
  // of closing something within it.
  await act(() => navigate('Catalog'));
  await screen.findByText(/^12 de/);
  await openFilter();
  await press('De 2.501 a 5.000 zolt');
  await screen.findByLabelText(/^Remover filtro/);
  await press('Aplicar');
  await screen.findByText('Filtrado (1)');
  await act(pressBack);
  await act(() => navigate('Search', {}));
  expect(await screen.findByText('Categorias')).toBeOnTheScreen();
  // Checked only after the search screen has drawn its categories; any earlier, the text could be
  // missing just because nothing was there yet.
  expect(screen.queryByText(/^Filtrado/)).toBeNull();
});

test('a catalogue that fails can be asked again', async () => {
  // Set before the programme opens, so that the catalogue's very first search fails and the button
  // to try again appears.
  backend.misbehave({ operation: '/app/v3/zolt/search', kind: 'http', status: 500 });
  await openProgramme(caetano, 'Catalog');
  await fireEvent.press(await screen.findByText('Tentar novamente'));
  expect(await screen.findByText(/^12 de \d+ produtos$/)).toBeOnTheScreen();
});
