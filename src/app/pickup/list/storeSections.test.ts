import type { CartProduct } from '~/app/cart/shared';
import type { PickUpStore } from '../PickUpStore';
import { getPharmacySections, getStoreSections } from './storeSections';

const product = { sku: 7, qty: 3 } as CartProduct;
const store = (id: string, missing: number[] | null, quantity?: number) =>
  ({
    id,
    listIdItemsWithoutStock: missing,
    stocks: quantity === undefined ? null : [{ idProduct: 7, quantity }],
  }) as PickUpStore;
const idsOf = (stores: readonly PickUpStore[] = []) => stores.map(({ id }) => id).join('');

const complete = [
  store('a', [7], 3),
  store('b', null, 3),
  store('c', [], 2),
  store('d', [], 9),
  store('e', []),
];
const incomplete = [store('f', [7, 8]), store('g', [8]), store('h', [7, 8])];
const found = { storesWithCompleteStock: complete, storesWithoutCompleteStock: incomplete };

it('puts stores that miss the least first, each kind in the order in which it came', () => {
  const [section] = getPharmacySections(found, [product], false);
  expect(idsOf(section?.data)).toBe('bcdeagfh');
  expect(section?.title).toBe('8 farmácias próximas');
});

it('leaves only stores that have the whole cart', () => {
  expect(idsOf(getPharmacySections(found, [product], true)[0]?.data)).toBe('bd');
  expect(getPharmacySections({ ...found, storesWithCompleteStock: [] }, [product], true)).toEqual([]);
});

it('shows the two nearest complete stores, then those that lack something', () => {
  const sections = getStoreSections(found);
  expect(sections.map(({ type, data, otherStores }) => [type, idsOf(data), idsOf(otherStores)])).toEqual([
    ['CompleteStock', 'ab', 'cde'],
    ['IncompleteStock', 'fgh', ''],
  ]);
  expect(getStoreSections({ ...found, storesWithCompleteStock: [] })).toMatchObject([
    { title: '3 lojas próximas', data: incomplete },
  ]);
});
