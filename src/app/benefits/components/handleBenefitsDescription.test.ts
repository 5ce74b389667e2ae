import { Localized } from '~/app/core/texts';
import { handleBenefitsDescription } from './handleBenefitsDescription';

const texts = Localized.strings.subscriptions.benefitsDescription;
const plain = { texts, isPbm: false, isBenvira: false, hasDiscount: false, origin: 'CartPage' };
const discount = { percentage: 10, date: '31/12/2026' };
const { freeShipping, pbm, default: free } = texts;

test.each([
  ['nothing special', {}, [freeShipping.altDescription, free.altDescription]],
  ['a laboratory', { isPbm: true }, [freeShipping.altDescription, pbm.altDescription, free.altDescription]],
  ['a discount on the product page', { hasDiscount: true, origin: 'PDP' }, [free.description]],
])('with %s', (_, offer, descriptions) => {
  const rows = handleBenefitsDescription({ ...plain, ...offer });
  expect(rows.map(({ description }) => description)).toEqual(descriptions);
});

test('names the discount and its last day', () => {
  const [row] = handleBenefitsDescription({ ...plain, hasDiscount: true, discount });
  expect(row?.accessibilityLabel).toMatch(/^10%.*31\/12\/2026/);
});
