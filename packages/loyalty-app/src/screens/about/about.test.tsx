/*
 * Tests the about pages by opening the whole programme and pressing through it as a member would,
 * so routes and parameters are exercised along with the screens. The first test runs once embedded
 * in a shop and once as the programme's own app; the others start embedded.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { arriveAt, caetano, openOwnApp, openProgramme, pressBack } from '../../testing/programme';

test.each([
  [
    'the app inside a shop names its own club alone',
    () => openProgramme(caetano, 'AllRegulations'),
    ['Regulamento Zolt', 'Regulamento Calmitov e Você'],
    /^Mini App Zolt versão \d/,
  ],
  [
    "the programme's own app names all clubs",
    () => openOwnApp('AllRegulations'),
    [
      'Regulamento Zolt',
      'Regulamento Pomar Doce Mais',
      'Regulamento Clube Ultri',
      'Regulamento Sua Calmi Quor',
      'Regulamento Calmitov e Você',
    ],
    /^Aplicativo versão \d/,
  ],
])('%s', async (_, open, regulations, version) => {
  await open();
  expect(await screen.findByText(version)).toBeOnTheScreen();
  // getAllByText doesn't wait, which is why the version is awaited first. The space at the end of
  // the pattern leaves out the page's title, Regulamentos, and toEqual checks the order as well as
  // the names.
  expect(screen.getAllByText(/^Regulamento /).map(({ props }) => props.children)).toEqual(regulations);
});

test('the account menu leads to the regulations and to the privacy notice', async () => {
  await openProgramme(caetano, 'MyAccount');
  await fireEvent.press(await screen.findByText('Sobre a Zolt'));
  await fireEvent.press(await screen.findByText('Regulamentos'));
  await fireEvent.press(await screen.findByText('Regulamento Zolt'));
  await arriveAt('RegulationHtml');
  // Twice back: from the document to the list of regulations, then to About, which has the privacy
  // row.
  await act(pressBack);
  await act(pressBack);
  await fireEvent.press(await screen.findByText('Aviso de Privacidade'));
  await arriveAt('RegulationHtml');
});

test('a member reads who runs the programme, and finds the networks that it is on', async () => {
  await openProgramme(caetano, 'About');
  // Replaced before the press, so that no real link is opened and the address can be checked.
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  await fireEvent.press(await screen.findByTestId('About Instagram'));
  expect(open).toHaveBeenCalledWith('https://www.instagram.com/zolt.exemplo');
  // The programme names no address there.
  expect(screen.queryByText('Twitter')).toBeNull();

  await fireEvent.press(screen.getByText('Quem somos'));
  expect(await screen.findByText(/^Somos o primeiro ecossistema/)).toBeOnTheScreen();
});
