import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LocationProvider } from '~/app/core/location';
import { Navigation } from '~/app/core/navigation';
import { backend, renderApp } from '~/testing';
// Loaded here, so that no test waits for the pages' code.
import './detail/StoreDetailPage';
import './filter/StoreFilterPage';
import './flyer/TabloidViewerPage';
import './list/StoreListPage';

const paulista = { latitude: '-23.561400', longitude: '-46.655900' };
const getLocation = jest.spyOn(LocationProvider.prototype, 'getLocation');
const topPage = () => Navigation.ref?.getCurrentRoute()?.name;
const lastSearch = () => backend.operations.findLast(({ name }) => name.startsWith('ListStore'));

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
  getLocation.mockResolvedValue({ location: paulista, hasChosenToActivateLocation: true });
});
afterEach(() => jest.useRealTimers());

it('leads from the list to a store and its flyer', async () => {
  await renderApp({ page: 'StoreListPage' });
  await fireEvent.press(await screen.findByText('Centro'));
  expect(await screen.findByText('Contato')).toBeOnTheScreen();
  await fireEvent.press(screen.getByLabelText('Folheto'));
  expect(await screen.findByText(/As ofertas valem/)).toBeOnTheScreen();
  expect(screen.getByTestId('pdf').props.source.uri).toMatch(/^data:application\/pdf;base64,JVBERi/);
});

it('tells a price range without a flyer from one that could not be loaded', async () => {
  backend.misbehave({ operation: 'GetTabloid', kind: 'lost' });
  await renderApp({ page: 'TabloidViewerPage', params: { priceRangeId: 4 } });
  await fireEvent.press(await screen.findByLabelText('Tentar novamente'));
  await screen.findByText('Folheto indisponível');
  const [, ownButton] = screen.getAllByLabelText('Voltar');
  if (ownButton) await fireEvent.press(ownButton);
  expect(topPage()).not.toBe('TabloidViewerPage');
});

it('takes filters only when they leave something to show', async () => {
  await renderApp({ page: 'StoreListPage' });
  await screen.findByText('Bela Vista');
  await fireEvent.press(screen.getByLabelText('Filtros'));
  expect(await screen.findByRole('button', { name: 'Aplicar' })).toBeDisabled();
  await fireEvent.press(screen.getByText('Estacionamento gratuito'));

  backend.misbehave({ operation: 'list-store', kind: 'error' });
  await fireEvent.press(screen.getByText('Aplicar'));
  await waitFor(() => expect(screen.queryByTestId('overlay-loading')).toBeNull());
  expect(topPage()).toBe('Filtro de Lojas');

  await fireEvent.press(screen.getByText('Aplicar'));
  expect(await screen.findByLabelText('Filtros, 1 escolhidos')).toBeOnTheScreen();
  await waitFor(() => expect(lastSearch()?.variables).toMatchObject({ filters: { parking: true } }));
});

it('filters all stores again once the search was cleared', async () => {
  await renderApp({ page: 'StoreListPage' });
  await screen.findByText('Bela Vista');
  const field = screen.getByPlaceholderText('Buscar por endereço ou CEP');
  await fireEvent.changeText(field, 'Campinas');
  await fireEvent(field, 'submitEditing');
  expect(lastSearch()?.variables).toMatchObject({ query: 'Campinas' });
  await fireEvent.press(screen.getByLabelText('Limpar busca'));
  await fireEvent.press(screen.getByLabelText('Filtros'));
  await fireEvent.press(await screen.findByText('Estacionamento gratuito'));
  await fireEvent.press(screen.getByText('Aplicar'));
  await screen.findByLabelText('Filtros, 1 escolhidos');
  await waitFor(() =>
    expect(lastSearch()?.variables).toMatchObject({ query: '', filters: { parking: true } }),
  );
});

it('drops the check of filters whose page has been left', async () => {
  const onApplyFilters = jest.fn();
  const params = { onApplyFilters, activeFilters: ['parking'], location: paulista, query: '' };
  await renderApp({ page: 'StoreListPage' });
  await screen.findByText('Bela Vista');
  await act(async () => Navigation.push({ name: 'Filtro de Lojas', params }));
  backend.misbehave({ operation: 'list-store', kind: 'late', delay: 300 });
  await fireEvent.press(await screen.findByText('Aplicar'));
  await act(async () => {
    Navigation.pop();
    await new Promise(resolve => setTimeout(resolve, 500));
  });
  expect(onApplyFilters).not.toHaveBeenCalled();
  expect(topPage()).toBe('StoreListPage');
});

it('says when no store fits, and when nobody knows where the customer is', async () => {
  getLocation.mockResolvedValue({ hasChosenToActivateLocation: false });
  await renderApp({ page: 'StoreListPage', params: { title: 'Folheto de ofertas' } });
  expect(await screen.findByText('Não encontramos sua localização')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Filtros')).toBeNull();
  const search = screen.getByPlaceholderText('Buscar por endereço ou CEP');
  await fireEvent.changeText(search, 'Campinas');
  await fireEvent(search, 'submitEditing');
  expect(await screen.findAllByText('• Campinas')).not.toHaveLength(0);
  await fireEvent.changeText(search, '');
  await fireEvent(search, 'submitEditing');
  getLocation.mockResolvedValue({ location: paulista, hasChosenToActivateLocation: true });
  await fireEvent.press(await screen.findByLabelText('Ativar localização'));
  expect(await screen.findAllByText('Bela Vista')).not.toHaveLength(0);
  expect(lastSearch()?.name).toBe('ListStoreWithFlyers');

  const field = screen.getByPlaceholderText('Buscar por endereço ou CEP');
  await fireEvent.changeText(field, 'Atlântida');
  await fireEvent(field, 'submitEditing');
  await fireEvent.press(await screen.findByLabelText('Buscar de novo'));
  expect(await screen.findAllByText('Bela Vista')).not.toHaveLength(0);
});

it('closes the stores of a list that was opened in the afternoon and is looked at by night', async () => {
  jest.useFakeTimers({
    now: new Date('2027-01-05T16:00:00'),
    advanceTimers: true,
    doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'],
  });
  await renderApp({ page: 'StoreListPage' });
  await screen.findByText('Bela Vista');
  const countOpen = () => screen.queryAllByText('Aberta').length;
  const openByDay = countOpen();

  jest.setSystemTime(new Date('2027-01-06T03:00:00'));
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(countOpen()).toBeLessThan(openByDay);
});
