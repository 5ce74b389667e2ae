import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BackHandler, Platform } from 'react-native';
import { Navigation } from '~/app/core/navigation';
import { renderApp } from '~/testing';
// Loaded here, so that no test waits for the page's code.
import './EmbeddedZolt';

type Listener = Parameters<typeof BackHandler.addEventListener>[1];
const listeners: Listener[] = [];
const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const pressBack = () => act(async () => void listeners.findLast(listener => listener({} as never)));
const openOver = () => act(async () => Navigation.push('CartPage'));

const openProgramme = (initialRoute: string) =>
  renderApp({
    customer: { username: 'caetano@exemplo.com', password: 'caetano123' },
    page: 'EmbeddedZolt',
    params: { initialRoute },
  });

beforeEach(() => {
  listeners.length = 0;
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_name, listener) => {
    listeners.push(listener);
    return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
  });
});

test("Android's back key closes a page over the programme before it closes the programme's screens", async () => {
  await openProgramme('About');
  await press('Quem somos');
  await waitFor(() => expect(screen.queryByText('Aviso de Privacidade')).toBeNull());
  await openOver();
  await pressBack();
  await waitFor(() => expect(Navigation.isOnTop('EmbeddedZolt')).toBe(true));
  expect(screen.queryByText('Aviso de Privacidade')).toBeNull();
  await pressBack();
  expect(await screen.findByText('Aviso de Privacidade')).toBeOnTheScreen();
});

test("a window of the programme's makes room for a page over it, and keeps what was typed", async () => {
  await openProgramme('CreditCard');
  await press('Adicionar endereço');
  expect(await screen.findByText('Buscar CEP')).toBeOnTheScreen();
  await fireEvent.changeText(screen.getByLabelText('Cidade'), 'Recife');
  await openOver();
  const isLeft = () => screen.queryByText('Buscar CEP', { includeHiddenElements: true }) !== null;
  await waitFor(() => expect(isLeft()).toBe(false));
  await pressBack();
  expect(await screen.findByLabelText('Cidade')).toHaveDisplayValue('Recife');
});
