import { mapSellersMarketplaceSorted } from './mapSellersMarketplaceSorted';

const item = (sku: number, id: string, name = id) => ({ sku, seller: { id, name, zqLog: false } });

test('own stores come first, the others by their ids as text; one name is one seller', () => {
  const groups = mapSellersMarketplaceSorted([
    item(1, 'B3'),
    item(2, '2'),
    item(3, 'B20', 'Empório'),
    item(4, 'quor'),
    item(5, 'B1', 'Empório'),
  ]);
  expect(groups.map(({ id, products }) => [id, products.map(({ sku }) => sku)])).toEqual([
    ['2', [2]],
    ['quor', [4]],
    ['B20', [3, 5]],
    ['B3', [1]],
  ]);
});
