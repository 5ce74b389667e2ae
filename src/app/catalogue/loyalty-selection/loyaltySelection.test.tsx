import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AnalyticsService } from '~/app/core/analytics';
import { Navigation } from '~/app/core/navigation';
import { backend, renderApp, startApp } from '~/testing';
import { renderComponent } from '~/testing/renderComponent';
import { AcceleratorHeader } from './AcceleratorHeader';
import { loadSelection } from './loadSelection';
// Loaded here, so that no test waits for the page's code.
import './SearchResultsPageZolt';

const sunCare = 12202;
const searches = () =>
  backend.operations.filter(({ name }) => name === 'Search').map(({ variables }) => variables);

test.each([
  [null, 0],
  [undefined, null],
  ['31', 31],
])('the accelerator %p is searched as %p', async (zoltAcceleratorId, expected) => {
  await startApp();
  await loadSelection({ scope: { zoltAcceleratorId, categoryId: sunCare }, term: '', filters: [] }, 0);
  expect(searches()[0]).toMatchObject({
    isZoltNewAccelerator: true,
    searchInput: { zoltAcceleratorId: expected, categoryId: String(sunCare) },
  });
  for (const name of ['hierarchyId', 'enableMarketplace', 'link', 'deviceId']) {
    expect(searches()[0]?.searchInput).not.toHaveProperty(name);
  }
});

const accelerator = {
  title: 'Proteção Solar',
  points: 5,
  amountValue: 10,
  categoryId: sunCare,
  zoltAcceleratorId: null,
  hideSearchBar: true,
  complementaryText: 'Como funciona;Vale em uma compra só.;Não aparece',
};

test("an accelerator's page tells its rule and explains it, and opens its products", async () => {
  const sendEvent = jest.spyOn(AnalyticsService.prototype, 'sendEvent').mockClear();
  await renderApp({ page: 'SearchResultsPageZolt', params: accelerator });
  expect(await screen.findByText('Vale em uma compra só.')).toBeOnTheScreen();
  expect(screen.queryByText('Não aparece')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Entendi' }));
  expect(
    screen.getByText(/^Ganhe 5 zolt a cada R\$ 10 em proteção solar na mesma compra\.$/),
  ).toBeOnTheScreen();

  const showModal = jest.spyOn(Navigation, 'showModal').mockImplementation(() => {});
  const [name] = await screen.findAllByText(/^Protetor Solar/);
  if (!name) throw new Error('The accelerator has no products');
  await fireEvent.press(name);
  expect(showModal).toHaveBeenCalledWith('ProductDetailPage', { sku: expect.any(Number) });
  const list = sendEvent.mock.calls.find(([sent]) => sent === 'view_item_list');
  await waitFor(() => expect(list).toBeDefined());
  expect(sendEvent.mock.calls.find(([sent]) => sent === 'select_item')?.[1]).toMatchObject({
    screenName: '/seus_pontos/selecao_de_produtos_protecao_solar',
    item_list_name: 'Seleção de produtos',
  });
});

test('an accelerator that names no points promises none above its products', async () => {
  await renderComponent(<AcceleratorHeader title="Fraldas" amountValue={100} />);
  expect(screen.queryByText(/^Ganhe/)).toBeNull();
});
