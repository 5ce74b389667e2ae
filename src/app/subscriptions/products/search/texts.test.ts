/*
 * Checks the plain functions behind the product search: reading prices from labels, choosing which
 * prices to show, wording them for speech and marking typed words. No app is started, as they work
 * on their arguments and the texts alone.
 */
import { splitPrice } from '@zq-bc/ports';
import type { Product } from '~/app/catalogue';
import { toNumber } from '../toNumber';
import { describePrices } from './describePrices';
import { markWords } from './markWords';

test.each([
  ['R$ 1.99', ['1', '99'], 1.99],
  ['R$ 1,99', ['1', '99'], 1.99],
  ['R$ 1.234,50', ['1234', '50'], 1234.5],
  ['R$ 1234,5', ['1234', '50'], 1234.5],
  ['R$ 1.234', ['1234', '00'], 1234],
  ['', ['0', '00'], 0],
])('%s is read in both ways of writing', (label, parts, value) => {
  // A separator before three digits parts thousands, so "R$ 1.234" is 1234, while one before two
  // digits parts cents. Cents are filled up to two digits: "5" becomes "50".
  expect(splitPrice(label)).toEqual(parts);
  expect(toNumber({ label })).toBe(value);
});

const money = (value: number) => ({ value, label: `R$ ${value.toFixed(2).replace('.', ',')}` });
/**
 * Fills in only the fields that describePrices reads, hence the cast. A least of 0 stands for no
 * laboratory price, as only amounts above 0 count.
 */
const product = (price: number, oldPrice: number, least: number) =>
  ({ price: money(price), oldPrice: money(oldPrice), pbm: { minPrice: money(least) } }) as Product;

test.each([
  ['a dearer old price', product(2.99, 1.01, 0), false, { at: 'R$ 2,99' }],
  ['the price before', product(2.99, 5, 1), false, { from: 'R$ 5,00', at: 'R$ 2,99' }],
  ["the laboratory's price", product(2.99, 5, 1.01), true, { from: 'R$ 2,99', at: 'R$ 1,01' }],
  ['the same price', product(2.99, 5, 2.99), true, { at: 'R$ 2,99' }],
  ["a dearer one of the laboratory's", product(2.99, 5, 3), true, { from: 'R$ 5,00', at: 'R$ 2,99' }],
])('of %s only what helps is shown', (_, found, showsLaboratoryPrice, shown) => {
  // The spoken text is taken out first, so that the table needs to list only the visible prices.
  // It must exist exactly where a former price is shown. With equal prices of 2.99 the
  // laboratory's is chosen, nothing was dearer, and so the old price of 5 stays hidden.
  const { spoken, ...prices } = describePrices(found, showsLaboratoryPrice);
  expect(prices).toEqual(shown);
  expect(Boolean(spoken)).toBe('from' in shown);
});

test('prices are read aloud in reais and cents', () => {
  expect(describePrices(product(1.01, 2.99, 0), false).spoken).toBe(
    'De 2 reais e 99 centavos por 1 real e 01 centavo',
  );
});

test.each([
  ['dipirona sódica', 'dipi', '[dipi]rona sódica'],
  ['Vitamina C 500 mg', 'c vita', '[Vita]mina [C] 500 mg'],
  ['gel (dental)', '(', 'gel [(]dental)'],
])('in "%s" the words of "%s" are marked', (suggestion, typed, marked) => {
  // Brackets make the marks visible and joining shows that no text is lost. For "c vita" the
  // pieces are "Vita", "mina ", "C" and " 500 mg": the order of typing does not matter, and the
  // suggestion keeps its capitals.
  const pieces = markWords(suggestion, typed).map(({ text, isTyped }) => (isTyped ? `[${text}]` : text));
  expect(pieces.join('')).toBe(marked);
});
