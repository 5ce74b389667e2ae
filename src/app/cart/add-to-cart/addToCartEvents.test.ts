import type { Product } from '~/app/catalogue';
import { AnalyticsService, setTagifyOptions } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import * as analytics from '~/platform/analytics';
import { startApp } from '~/testing';
import {
  addToCartEvents,
  triggerEventAddToCartTrade,
  triggerEventRemoveFromCartTrade,
} from './addToCartEvents';
import type { AddCartCompleteProps } from './addToCartTypes';
import { getInfosPrice } from './tradeItems';

const money = (value: number) => ({ value, label: `R$ ${value}` });
const product = {
  sku: 101001,
  skuString: '101001',
  name: 'Dipirona Sódica',
  brand: 'Dorvilan',
  categoria: 'Medicamentos',
  subCategoria: 'Dor e febre',
  seller: { id: 'quor', name: 'Calmi Quor' },
  price: money(10.5),
  oldPrice: money(12),
} as Product;
const kit = {
  ...product,
  price: money(9.5),
  oldPrice: money(10),
  lmpm: { qty: 3, price: money(8) },
} as Product;

test.each([
  ['two units', product, 2, { price: 10.5, discount: 1.5 }],
  ['a kit that is not full', kit, 2, { price: 9.5, discount: 0.5 }],
  ['a full kit', kit, 3, { price: 8, discount: 2 }],
  ['a product that costs what it did', { ...product, oldPrice: null }, 1, { price: 10.5, discount: 0 }],
])('%s cost', (_what, bought, quantity, expected) => {
  expect(getInfosPrice(bought as Product, quantity)).toEqual(expected);
});

describe("the trade's events", () => {
  const logEvent = jest.spyOn(analytics, 'logEvent').mockImplementation();
  const props: AddCartCompleteProps = { product, indexTagify: 4, showCaseTitle: 'Mais vendidos' };
  const last = () =>
    logEvent.mock.lastCall?.[1] as { value: number; items: object[]; item_list_name?: string };
  beforeEach(() => logEvent.mockClear());
  afterAll(() => setTagifyOptions({ eventScreen: '' }));

  test.each([
    ['/home/', { item_list_name: 'mais vendidos', item_list_id: 'vitrine', index: 4 }],
    ['/category/higiene/', { item_list_name: 'higiene', item_list_id: 'categoria' }],
    ['/product/101001/', { item_list_name: 'nao disponivel', item_list_id: 'nao disponivel', index: 1 }],
  ])('name the list on %s', (eventScreen, item) => {
    setTagifyOptions({ eventScreen });
    triggerEventAddToCartTrade(props, 2);
    expect(last()).toMatchObject({ value: 21, items: [{ ...item, quantity: 2, discount: 1.5 }] });
  });

  test('tell removals on the search screen alone, whose list is named once', () => {
    setTagifyOptions({ eventScreen: '/home/' });
    triggerEventRemoveFromCartTrade(props, 1);
    expect(logEvent).not.toHaveBeenCalled();
    setTagifyOptions({ eventScreen: '/search/', itemListNameEventSearch: 'Dipirona' });
    triggerEventRemoveFromCartTrade(props, 1);
    expect(last().item_list_name).toBe('dipirona');
    expect(last().items[0]).not.toHaveProperty('item_list_name');
  });

  test('leave out what has no price', () => {
    setTagifyOptions({ eventScreen: '/home/' });
    triggerEventAddToCartTrade({ product: { ...product, price: money(0) } }, 1);
    expect(logEvent).not.toHaveBeenCalled();
  });
});

describe('a change of quantity', () => {
  const sent = () => jest.mocked(Container.get(AnalyticsService).sendEvent).mock.calls;
  beforeEach(async () => {
    await startApp();
    jest.spyOn(Container.get(AnalyticsService), 'sendEvent').mockImplementation();
  });

  test.each([
    [1, 4, 'add_to_cart', 3],
    [4, 1, 'remove_from_cart', 1],
  ])('from %d to %d is told as %s', (previous, next, name, quantity) => {
    addToCartEvents.logQuantityChanges({ product, screenName: '/busca' }, previous, next);
    const item = { item_id: '101001', quantity, dimension10: 'ZQ', dimension16: '1p', dimension12: 'n/a' };
    expect(sent()).toEqual([[name, expect.objectContaining({ items: [expect.objectContaining(item)] })]]);
  });

  test('is no concern of the product page, which reports its own purchases', () => {
    addToCartEvents.logQuantityChanges({ product, screenName: '/produto', maxPdp: true, minPdp: true }, 0, 1);
    expect(sent()).toEqual([]);
  });
});
