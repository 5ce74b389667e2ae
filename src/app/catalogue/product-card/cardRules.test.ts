/*
 * Pins down the pure rules of a card with small made-up products: which discount it tells, when
 * the programme's price replaces the normal one, which per cent and button label follow, when
 * stars appear, and when a card may skip a redraw. The numbers sit close to the limits, so a
 * changed comparison or order of precedence makes a case fail.
 */
import { RemoteConfigService } from '~/app/core/remote-config';
import type { Product } from '../Product';
import {
  getBadgePercent,
  getBuyLabel,
  getCardDiscount,
  hasEnoughRatings,
  isPbmPriceShown,
} from './cardRules';
import { isSameCard } from './isSameCard';

const money = (value: number) => ({ value, label: `R$ ${value}` });
const percent = (value: number) => ({ value, label: `${value}%` });
const programme = (minPrice: number, saving = 35) =>
  ({ minPrice: money(minPrice), savingPercentage: percent(saving) }) as Product['pbm'];
/**
 * The kit's price of 8 lies below the default price of 10, so it competes with the programme's
 * price in the cases below.
 */
const bulk = { qty: 3, price: money(8), savingPercentage: percent(20) };
const product = (values: Partial<Product>) => ({ price: money(10), ...values }) as Product;
const pageOrigin = 'HOME_PBM_PROGRAM_LIST';

// With each remote switch on, the outcomes depend on the products and the context alone.
beforeEach(() => {
  jest.spyOn(RemoteConfigService.prototype, 'getBoolean').mockReturnValue(true);
});

// The kit's 20 beats the plain 16, except in a personalised offer, where kits don't count. The
// programme's 35 counts only with the page origin of its own list.
test.each([
  ['a plain discount', product({ savingPercentage: percent(16) }), {}, 16],
  ['the kit before the plain one', product({ savingPercentage: percent(16), lmpm: bulk }), {}, 20],
  ['no kit in an offer', product({ savingPercentage: percent(16), lmpm: bulk }), { isZivo: true }, 16],
  ['a programme only on its own list', product({ pbm: programme(5) }), {}, 0],
  ['a programme on its own list', product({ pbm: programme(5) }), { pageOrigin }, 35],
  ['no prices, no discount', product({ savingPercentage: percent(16) }), { hidePrice: true }, 0],
])('discount of a card: %s', (_case, of, context, expected) => {
  expect(getCardDiscount(of, context)).toBe(expected);
});

// The programme must cost no more than the card's other price. At 10 against 10 it is shown, at
// 10.01 it isn't. A kit at 8 beats 9, but with isZivo the comparison is with 10 again. A programme
// price of 0 counts as none.
test.each([
  ['equal prices', product({ pbm: programme(10) }), {}, true],
  ['a dearer programme', product({ pbm: programme(10.01) }), {}, false],
  ['a programme without a price', product({ pbm: programme(0) }), {}, false],
  ['a cheaper kit', product({ pbm: programme(9), lmpm: bulk }), {}, false],
  [
    'a cheaper kit that does not hold in an offer',
    product({ pbm: programme(9), lmpm: bulk }),
    { isZivo: true },
    true,
  ],
  ['the programme’s own list', product({ pbm: programme(5) }), { pageOrigin }, false],
])("the programme's price on a card: %s", (_case, of, context, expected) => {
  expect(isPbmPriceShown(of, context)).toBe(expected);
});

// At 7 the programme is below the price of 10, so its 35 replaces the plain 16. At 12 its price
// isn't shown and the 16 stays.
test("the badge tells the programme's discount where its price is shown", () => {
  const onOffer = product({ pbm: programme(7), savingPercentage: percent(16) });
  expect(getBadgePercent(onOffer, {})).toBe(35);
  expect(getBadgePercent(product({ pbm: programme(12), savingPercentage: percent(16) }), {})).toBe(16);
  expect(getBuyLabel(true, false)).toBe('Saiba mais');
  expect(getBuyLabel(true, true)).toBe('Adicionar');
  expect(getBuyLabel(false, false)).toBe('Adicionar');
});

// Ten ratings are just enough and nine are not. A product that can't be sold gets no stars, even
// with 200.
test.each([
  [10, true, true],
  [9, true, false],
  [200, false, false],
])('stars with %i ratings, sellable %p: %p', (count, isSellable, expected) => {
  const rated = { ratings: { average: 4, count }, availability: { isSellable } };
  expect(hasEnoughRatings(rated as Product)).toBe(expected);
});

// Going from [2] to [2, 3] changes nothing for sku 1, while [1, 2] adds it and must redraw. A new
// product object counts as a change even when its values are equal.
test('a card redraws for its own product, not for others of the loyalty list', () => {
  const props = { product: product({ sku: 1 }), index: 0, productsZolt: [2] };
  expect(isSameCard(props, { ...props, productsZolt: [2, 3] })).toBe(true);
  expect(isSameCard(props, { ...props, productsZolt: [1, 2] })).toBe(false);
  expect(isSameCard(props, { ...props, product: product({ sku: 1 }) })).toBe(false);
  expect(isSameCard({ ...props, index: 1 }, props)).toBe(false);
});
