import { AnalyticsService } from '~/app/core/analytics';
import { startApp } from '~/testing';
import { catalogueParts } from '../CatalogueParts';
import type { Product } from '../Product';
import { formatItemListName } from './formatItemListName';
import { ResultsAnalytics, type ResultsContext } from './ResultsAnalytics';

const product = (sku: number) =>
  ({
    sku,
    skuString: String(sku),
    categoria: 'Medicamentos',
    subCategoria: 'Gripe',
    price: { value: 5 },
  }) as Product;
const products = (...skus: number[]) => skus.map(product);

interface Item {
  item_id: string | number;
  index: number;
}

function createPage(context: ResultsContext) {
  const sendEvent = jest.spyOn(AnalyticsService.prototype, 'sendEvent').mockClear();
  const page = new ResultsAnalytics(() => context);
  const events = (name: string) =>
    sendEvent.mock.calls.filter(([sent]) => sent === name).map(([, params]) => params as { items: Item[] });
  const items = (name: string) =>
    events(name).map(event => event.items.map(item => [item.item_id, item.index]));
  return { page, events, items };
}

beforeEach(() => startApp());

test('each page tells only the products that it adds, at their places in the whole list', () => {
  const { page, items } = createPage({ term: 'dipirona' });
  page.handleArraySearchProductsAnalytics(products(1, 2));
  page.handleArraySearchProductsAnalytics(products(1, 2));
  page.handleArraySearchProductsAnalytics(products(1, 2, 3, 4));
  expect(items('view_search_results')).toEqual([
    [
      [1, 0],
      [2, 1],
    ],
    [
      [3, 2],
      [4, 3],
    ],
  ]);
});

test('a list without a term is a list view, an offer tells its discount', () => {
  const offer = { isZivo: true, zivoCode: '3_77', sectionName: '/ofertas/pra voce', zivoTitle: 'Vitaminas' };
  const { page, events } = createPage(offer);
  page.handleArraySearchProductsAnalytics([
    { ...product(1), savingPercentage: { value: 20, label: '20%' } } as Product,
  ]);
  expect(events('view_item_list')).toEqual([
    expect.objectContaining({
      item_list: 'ZIVO',
      screenName: '/ofertas/pra_voce/detalhe_oferta',
      items: [expect.objectContaining({ coupon: '/ofertas/pra voce/Vitaminas/Desconto de 20%' })],
    }),
  ]);
});

test('an opened product says whether the region of the customer can get it', async () => {
  const { availability } = catalogueParts.state;
  const checkProductsAvailability = jest.fn(async () => {});
  catalogueParts.setState({
    availability: {
      state: { zipcode: '01310-100' },
      isProductEligible: () => true,
      getDimension12: (_product, eligibleOnly) => (eligibleOnly ? 'elegivel' : 'disponivel'),
      checkProductsAvailability,
    },
  });
  const { page, events } = createPage({ term: 'dipirona' });
  page.handleProductTap(product(1), 8);
  expect(events('select_content')[0]?.items).toEqual([
    expect.objectContaining({ index: 2, dimension12: 'elegivel' }),
  ]);
  await Promise.resolve();
  await Promise.resolve();
  expect(checkProductsAvailability).toHaveBeenCalledWith([
    expect.objectContaining({ accessAvailability: true }),
  ]);
  expect(events('view_item')[0]?.items).toEqual([expect.objectContaining({ dimension12: 'disponivel' })]);
  catalogueParts.setState({ availability });
});

test.each([
  [['/busca', 'dipirona', '', '', true, 'gotas'], 'busca - dipirona'],
  [['/busca', '', '', '', true, ''], 'ZIVO'],
  [['/busca', '', '', '', true, 'gotas'], 'Resultado de Busca Zivo - gotas'],
  [['/categoria/a/categoria/b'], 'a/categoria/b'],
  [['/home', '', 'Mais vendidos'], 'Mais vendidos'],
  [['/produto/relacionados', '', '', 'Quem viu'], 'Quem viu'],
  [['/compre_novamente'], 'compre_novamente'],
  [['/outra'], '/outra'],
] as [Parameters<typeof formatItemListName>, string][])('the list of %j is %p', (input, name) => {
  expect(formatItemListName(...input)).toBe(name);
});
