import { fireEvent, screen } from '@testing-library/react-native';
import { startPackages } from '@zq-bc/ports/testing';
import business from '@zq-bc-store/business-impl';
import { Text } from 'react-native';
import screens from '.';

const store = {
  id: '7',
  name: 'BELA VISTA',
  address: { street: 'AVENIDA BRASIL', number: '10', district: 'Centro', city: 'São Paulo', state: 'SP' },
  location: { latitude: '-23.5', longitude: '-46.6' },
  distanceKMFromSearch: 1.7,
  fullTime: true,
  phones: ['(11) 3003-7074'],
  mobilePhone: ['11 93003-7074'],
  priceRange: 2,
};

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

function start() {
  const app = startPackages('Calmitov', business, screens);
  const getCurrentPosition = jest.fn(async () => ({ latitude: -23.5, longitude: -46.6 }));
  const permission = { isEnabled: async () => false, enableLocation: jest.fn() };
  const actions = { showRoute: jest.fn(), showFlyer: jest.fn(), call: jest.fn(), writeTo: jest.fn() };
  app.container
    .single('Locations', () => ({ getCurrentPosition }))
    .single('LocationPermission', () => permission)
    .single('StoreActions', () => actions)
    .single('PlacesMap', () => ({ places, onPress }) => (
      <Text onPress={() => onPress('7')}>{`${places.length} no mapa`}</Text>
    ));
  app.ask.mockResolvedValue({
    listStore: { stores: [store], pagination: { page: 0, totalPages: 1, hasNextPage: false } },
  });
  return { ...app, actions, getCurrentPosition, permission };
}

it('lists the stores, shows them on the map and opens one', async () => {
  const { open, navigate } = start();
  await open('store/store-screen');
  expect(await screen.findByText('Bela Vista')).toBeOnTheScreen();
  await fireEvent.press(screen.getByLabelText('Ver mapa'));
  expect(await screen.findByText('1 no mapa')).toBeOnTheScreen();
  await fireEvent.press(screen.getByLabelText('Ver loja'));
  expect(navigate).toHaveBeenCalledWith('store/detail-screen', { store });
});

it('goes on after a position or an answer that did not come', async () => {
  const { open, ask, getCurrentPosition } = start();
  getCurrentPosition.mockRejectedValueOnce(new Error('off'));
  ask.mockRejectedValueOnce(new Error('lost'));
  await open('store/store-screen');
  await screen.findByText('Ative a localização para ver as lojas mais perto de você.');
  await fireEvent.press(screen.getByLabelText('Tentar novamente'));
  await screen.findByText('Não conseguimos carregar as lojas.');
  await fireEvent.press(screen.getByLabelText('Tentar novamente'));
  expect(await screen.findByText('Bela Vista')).toBeOnTheScreen();
});

it('helps whoever has refused to be found, and can change filters that leave no store', async () => {
  const { open, ask, getCurrentPosition, permission, navigate } = start();
  getCurrentPosition.mockRejectedValueOnce(new Error('off')).mockRejectedValueOnce(new Error('off'));
  ask.mockResolvedValue({ listStore: { stores: [], pagination: { page: 0, totalPages: 0 } } });
  await open('store/store-screen', { filters: ['parking'] });
  await fireEvent.press(await screen.findByLabelText('Tentar novamente'));
  expect(permission.enableLocation).toHaveBeenCalledTimes(1);
  await fireEvent.press(await screen.findByLabelText('Tentar novamente'));
  await fireEvent.press(await screen.findByLabelText('Mudar filtros'));
  expect(navigate).toHaveBeenCalledWith('store/filter-screen', { filters: ['parking'] });
});

it('adds page after page to a search, and keeps what is there when one fails', async () => {
  const { open, ask } = start();
  const answer = (id: string, name: string, number: number) => ({
    listStore: {
      stores: [{ ...store, id, name }],
      pagination: { page: number, totalPages: 3, hasNextPage: true },
    },
  });
  ask.mockResolvedValue(answer('7', 'BELA VISTA', 0));
  await open('store/store-screen');
  await fireEvent.changeText(screen.getByLabelText('Buscar por endereço ou CEP'), 'Centro');
  await screen.findByText('Bela Vista');
  const more = async () => fireEvent.press(await screen.findByLabelText('Ver mais lojas'));
  ask.mockRejectedValueOnce(new Error('lost'));
  await more();
  expect(await screen.findByText('Não conseguimos carregar mais lojas.')).toBeOnTheScreen();
  ask.mockResolvedValue(answer('8', 'MOEMA', 1));
  await more();
  expect(await screen.findByText('Moema')).toBeOnTheScreen();
  expect(screen.getByText('Bela Vista')).toBeOnTheScreen();
});

it('finds stores by a text also where nobody knows the place', async () => {
  const { open, ask, getCurrentPosition } = start();
  getCurrentPosition.mockRejectedValue(new Error('refused'));
  await open('store/store-screen');
  await screen.findByText('Ative a localização para ver as lojas mais perto de você.');
  await fireEvent.changeText(screen.getByLabelText('Buscar por endereço ou CEP'), 'Bela Vista');
  expect(await screen.findByText('Avenida Brasil, 10, São Paulo')).toBeOnTheScreen();
  expect(screen.queryByText('1,7 km')).toBeNull();
  expect(ask.mock.lastCall?.[1]).toMatchObject({ query: 'Bela Vista' });
});

it('hands the chosen filters to the list', async () => {
  const { open, navigate } = start();
  await open('store/filter-screen', { filters: ['parking'] });
  await fireEvent.press(await screen.findByLabelText('Abertas agora'));
  await fireEvent.press(screen.getByLabelText('Estacionamento gratuito'));
  await fireEvent.press(screen.getByLabelText('Aplicar'));
  expect(navigate).toHaveBeenCalledWith('store/store-screen', { filters: ['openNow'] });
});

it('offers every way to the store', async () => {
  const { open, actions } = start();
  await open('store/detail-screen', { store });
  for (const label of ['Como chegar', 'Ligar (11) 3003-7074', 'WhatsApp', 'Folheto de ofertas'])
    await fireEvent.press(await screen.findByLabelText(label));
  expect(actions.showRoute).toHaveBeenCalledWith(store.location);
  expect(actions.call).toHaveBeenCalledWith('(11) 3003-7074');
  expect(actions.writeTo).toHaveBeenCalledWith('11 93003-7074');
  expect(actions.showFlyer).toHaveBeenCalledWith(2);
});
