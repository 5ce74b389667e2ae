import type { PartnerGroup, ProductSku } from '../../../providers/groupByPartner';
import {
  beginSelection,
  getCheapestSku,
  getSkuSelected,
  getVariantOptions,
  isChosen,
  setVariantValuesText,
} from './skuChoice';

const sku = (repositoryId: string, list: number | null, more: Partial<ProductSku> = {}) =>
  ({
    repositoryId,
    available: true,
    listPrices: { zoltPriceGroup: list },
    dynamicPropertyMapLong: {},
    ...more,
  }) as ProductSku;

const partner = (partnerName: string, childSkus: ProductSku[]): PartnerGroup => ({
  partnerName,
  partnerId: partnerName.length,
  partnerImgUrl: '',
  childSkus,
  variantOptions: [],
});

const soldOut = { available: false };

test.each<[string, PartnerGroup[], string | undefined, string | undefined]>([
  ['the fewest points', [partner('A', [sku('1', 900)]), partner('B', [sku('2', 700)])], undefined, 'B'],
  ['the first of two', [partner('A', [sku('1', 700)]), partner('B', [sku('2', 700)])], undefined, 'A'],
  [
    'a sale, unless it is for 0',
    [
      partner('A', [sku('1', 900, { salePrices: { zoltPriceGroup: 0 } })]),
      partner('B', [sku('2', 950, { salePrices: { zoltPriceGroup: 800 } })]),
    ],
    undefined,
    'B',
  ],
  ['never a missing price', [partner('A', [sku('1', null)]), partner('B', [sku('2', 700)])], undefined, 'B'],
  [
    'the preferred one when all are sold out',
    [partner('A', [sku('1', 700, soldOut)]), partner('B', [sku('2', 900, soldOut)])],
    'B',
    'B',
  ],
  ['nobody where nobody has it', [partner('A', [])], undefined, undefined],
])('the reward is had at %s', (_, partners, label, expected) => {
  expect(getCheapestSku(partners, label ? { label } : undefined)?.partnerName).toBe(expected);
});

const [red, blue, small, large] = [1, 2, 3, 4];
const option = (optionName: string, key: string, values: [number, string][]) => ({
  optionName,
  mapKeyPropertyAttribute: key,
  options: values.map(([id, value]) => ({ id, value })),
  selected: {},
});
const shirt: PartnerGroup = {
  ...partner('A', [
    sku('red-small', 700, { dynamicPropertyMapLong: { colour: red, size: small } }),
    sku('red-large', 700, { dynamicPropertyMapLong: { colour: red, size: large } }),
    sku('blue-large', 700, { dynamicPropertyMapLong: { colour: blue, size: large }, ...soldOut }),
  ]),
  variantOptions: [
    option('Cor', 'colour', [
      [red, 'vermelha'],
      [blue, 'azul'],
    ]),
    option('Tamanho', 'size', [
      [small, 'P'],
      [large, 'G'],
    ]),
  ],
};

test('a variant counts once every option is chosen', () => {
  expect(getSkuSelected(shirt, { colour: '1' })).toEqual({});
  expect(getSkuSelected(shirt, { size: '4', colour: '1' })).toMatchObject({ repositoryId: 'red-large' });
  expect(getSkuSelected(shirt, { colour: '2', size: '3' })).toBeUndefined();
  expect(isChosen(getSkuSelected({ ...shirt, variantOptions: [] }, {}))).toBe(true);
});

test('the lists hold what goes with the other choices', () => {
  const shown = getVariantOptions(shirt, { colour: '1', size: '3' }, 'colour');
  expect(shown.map(({ options }) => options.map(({ value }) => value))).toEqual([['vermelha'], ['P']]);
  expect(setVariantValuesText({ size: '3', colour: '1' }, shown)).toBe('Tamanho: P, Cor: vermelha');
});

test('another partner keeps a choice that they have', () => {
  expect(beginSelection(shirt, { colour: '1', size: '4' })).toEqual({ colour: '1', size: '4' });
  expect(beginSelection(shirt, { colour: '2', size: '4' })).toEqual({});
});
