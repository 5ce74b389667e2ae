/*
 * Runs the search screen against a simulated backend, and the list of searched terms against
 * storage. The screen tests open the programme, act as a member would, and then check both the
 * text on the screen and the latest search request. The last test calls the storage functions
 * directly, since what it checks is their order and their handling of damaged data.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '../../../core/navigation';
import { Redirect } from '../../../core/Redirect';
import { storage } from '../../../core/storage';
import { backend, caetano, openProgramme, requests } from '../../../testing/programme';
import { addItemToSearchabled, getItemsSearchabled, removeItemFromSearchabled } from './searchedTerms';

/**
 * The empty string stands for "no search yet", so that a check fails on its content instead of
 * throwing on undefined.
 */
const lastSearch = () => requests.findLast(({ asked }) => asked.startsWith('GET search?'))?.asked ?? '';
const texts = async () => (await getItemsSearchabled()).map(({ text }) => text);

/**
 * Typing and submitting are separate events: the first alone brings suggestions, the second starts
 * the search.
 */
async function searchFor(text: string) {
  const field = screen.getByLabelText('pesquisa');
  await fireEvent.changeText(field, text);
  await fireEvent(field, 'submitEditing', { nativeEvent: { text } });
}

test('a search finds rewards, is remembered, and can be narrowed without losing its text', async () => {
  await openProgramme(caetano, 'Search');
  await screen.findByText('Categorias');
  await searchFor('fone');
  await screen.findByText('3 de 3 produtos');
  expect(lastSearch()).toContain('search?offset=0&limit=12&searchExpression=fone');
  // The term is written asynchronously, so the list may still be empty when the results appear.
  await waitFor(async () => expect(await texts()).toEqual(['fone']));

  await fireEvent.press(screen.getByTestId('btn Filtrar'));
  await fireEvent.press(await screen.findByText('De 2.501 a 5.000 zolt'));
  await screen.findByLabelText(/^Remover filtro/);
  await fireEvent.press(screen.getByText('Aplicar'));
  await screen.findByText('1 de 1 produtos');
  // Narrowing must carry the text over exactly once, neither dropping it nor adding it a second
  // time.
  expect(lastSearch().match(/fone/g)).toHaveLength(1);

  // Without the filter the text alone counts again.
  await fireEvent.press(screen.getByText('Filtrado (1)'));
  await fireEvent.press(await screen.findByText('Limpar'));
  await screen.findByText('Nenhum filtro selecionado');
  await fireEvent.press(screen.getByText('Aplicar'));
  expect(await screen.findByText('3 de 3 produtos')).toBeOnTheScreen();
});

// Nothing is submitted here, so the reward found comes from the suggestions, after their pause of
// 300 ms. The full count appears only once the last row is pressed.
test('while the member types, a few rewards are offered', async () => {
  await openProgramme(caetano, 'Search');
  await screen.findByText('Categorias');
  await fireEvent.changeText(screen.getByLabelText('pesquisa'), 'fone');
  expect(await screen.findByText('Fone de ouvido sem fio')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Mostrar todos os resultados'));
  expect(await screen.findByText('3 de 3 produtos')).toBeOnTheScreen();
});

test('a link of the content opens the rewards of a campaign', async () => {
  await openProgramme(caetano, 'Home');
  await act(async () => Redirect.to(navigationRef, 'CampaignCategory::ct-gift-cards', 'Presentes', true));
  // The first page holds 12 rewards, while the total is left open to the test data.
  expect(await screen.findByText(/^12 de \d+ produtos$/)).toBeOnTheScreen();
  expect(lastSearch()).toContain('N=3100');
});

test('a category that could not be found says so, and can be asked for again', async () => {
  // The first request for the category fails; the one sent by the button must get through and lead
  // to the search.
  backend.misbehave({ operation: '/app/v3/zolt/products/categories', kind: 'http', status: 500 });
  await openProgramme(caetano, 'Search', { rootCategory: 'ct-gift-cards' });
  await fireEvent.press(await screen.findByText('Tentar novamente'));
  expect(await screen.findByText(/^12 de \d+ produtos$/)).toBeOnTheScreen();
  expect(lastSearch()).toContain('N=3100');
});

test('searched terms are kept once each, also when two come at the same time or the list is damaged', async () => {
  // Broken JSON must read as an empty list, so that the next addition can replace it.
  await storage('@SearchabledTexts').setItem('[{');
  // Four additions start together and run one after the other. The second "Vinho" finds the first
  // already stored, "vinho" differs by its case, and the empty text is ignored, which leaves two
  // terms.
  await Promise.all(['Vinho', 'vinho', 'Vinho', ''].map(addItemToSearchabled));
  expect(await texts()).toEqual(['Vinho', 'vinho']);
  await removeItemFromSearchabled('Vinho');
  expect(await texts()).toEqual(['vinho']);
});
