import { act, fireEvent, screen } from '@testing-library/react-native';
import { nativeMap } from '~/testing/nativeViews';
import { renderComponent } from '~/testing/renderComponent';
import type { Store } from '../Store';
import { StoresMap } from './StoresMap';

const store = (id: number, latitude?: string): Store => ({
  id: String(id),
  name: `Loja ${id}`,
  address: { street: 'Rua', number: '1', complement: null, district: '', city: '', state: '', zipCode: '' },
  location: latitude ? { latitude, longitude: '-46.6' } : null,
  fullTime: true,
  schedule: null,
  phones: null,
  mobilePhone: null,
  hasParking: null,
  popularPharmacy: null,
  priceRange: 0,
});
const stores = [store(1, '-23.51'), store(2, '-23.52'), store(3), store(4, '-23.52')];
const here = { latitude: '-23.5', longitude: '-46.6' };
const region = { latitude: -23.7, longitude: -46.8, latitudeDelta: 0.2, longitudeDelta: 0.1 };

const props = () => ({
  stores,
  userLocation: here,
  hasLocationPermission: true,
  refreshStores: jest.fn(),
  onDetail: jest.fn(),
  toggleListMap: jest.fn(),
});
const map = () => screen.getByLabelText('Mapa');
const pass = (time: number) => act(async () => jest.advanceTimersByTime(time));
const centres = () => nativeMap.animateCamera.mock.calls.map(([{ center }]) => center.latitude);

async function open(given: ReturnType<typeof props> & { inTransition?: boolean }) {
  const view = await renderComponent(<StoresMap {...given} />);
  await fireEvent(map(), 'layout');
  await fireEvent(map(), 'mapReady');
  await fireEvent(screen.getByTestId('store-cards'), 'layout', { nativeEvent: { layout: { height: 200 } } });
  await pass(0);
  return view;
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

it('fits all pins, then goes to the first store; pins and cards choose together', async () => {
  const given = props();
  await open(given);
  expect(nativeMap.fitToCoordinates).toHaveBeenCalledTimes(1);
  expect(centres()).toEqual([-23.51]);
  // Two stores at the same place, and one without any
  expect(screen.getAllByLabelText(/^Loja \d$/)).toHaveLength(3);

  await fireEvent.press(screen.getByLabelText('Loja 2'));
  expect(centres()).toEqual([-23.51, -23.52]);
  await fireEvent.press(screen.getByText('Loja 2'));
  expect(given.onDetail).toHaveBeenCalledWith(stores[1]);
  await fireEvent.press(screen.getByText('Loja 1'));
  expect(given.onDetail).toHaveBeenCalledTimes(1);
  expect(centres()).toHaveLength(3);
});

it('offers to search the area only after the customer has moved the map', async () => {
  const given = props();
  await open(given);
  const offer = () => screen.queryByText('Buscar nesta área');
  await fireEvent(map(), 'regionChangeComplete', region);
  await pass(800);
  expect(offer()).toBeNull();

  await fireEvent(map(), 'regionChangeComplete', region);
  await pass(799);
  expect(offer()).toBeNull();
  await pass(1);
  await fireEvent.press(screen.getByText('Buscar nesta área'));
  expect(given.refreshStores).toHaveBeenCalledWith(-23.7, -46.8, 0.2, 0.1);
  expect(offer()).toBeNull();
});

it('catches up after the switch from the list', async () => {
  const given = props();
  const { rerender } = await open({ ...given, inTransition: true });
  expect(nativeMap.fitToCoordinates).not.toHaveBeenCalled();
  expect(screen.queryByLabelText('Ver lojas em lista')).toBeNull();
  await fireEvent.press(screen.getByText('Loja 1'));
  expect(given.onDetail).not.toHaveBeenCalled();

  await rerender(<StoresMap {...given} inTransition={false} />);
  await pass(0);
  expect(nativeMap.fitToCoordinates).toHaveBeenCalledTimes(1);
  await fireEvent.press(screen.getByText('Loja 1'));
  expect(given.onDetail).toHaveBeenCalledWith(stores[0]);
  await fireEvent.press(screen.getByLabelText('Ver lojas em lista'), { nativeEvent: { pageY: 500 } });
  expect(given.toggleListMap).toHaveBeenCalledWith(500);
});

it('leaves the camera alone when the same stores come again', async () => {
  const given = props();
  const { rerender } = await open(given);
  await rerender(<StoresMap {...given} stores={copyOf(stores)} />);
  await pass(0);
  expect(nativeMap.fitToCoordinates).toHaveBeenCalledTimes(1);
  await rerender(<StoresMap {...given} stores={stores.slice(1)} />);
  await pass(0);
  expect(nativeMap.fitToCoordinates).toHaveBeenCalledTimes(2);
  expect(centres().at(-1)).toBe(-23.52);
});

const copyOf = <Value,>(value: Value): Value => JSON.parse(JSON.stringify(value));
