import type { BenefitDiscount } from '~/app/benefits';
import type { ProductDetail } from '../ProductDetail';
import { presentBenefit } from './presentBenefit';

const offer = { valueFrom: 50, valueTo: 40, discountPercentage: 20 } as BenefitDiscount;
const product = { price: { value: 50, label: 'R$ 50,00' }, savingPercentage: { value: 15 } } as ProductDetail;
const benefit = { loading: false, isActiveBenefit: false, selectedItem: offer, listDiscounts: [offer] };

test.each([
  ['one card, not active yet', {}, false, ['R$ 40,00', '-20%', true]],
  ['the card is active', {}, true, ['R$ 40,00', '-20%', false]],
  [
    'half a per cent',
    { selectedItem: { ...offer, discountPercentage: 12.5 } },
    false,
    ['R$ 40,00', '-13%', true],
  ],
  [
    "the product's own per cent",
    { selectedItem: { ...offer, discountPercentage: 0 } },
    false,
    ['R$ 40,00', '-15%', true],
  ],
  ['several cards, none counts here', { listDiscounts: [offer, offer] }, false, ['R$ 40,00', '', true]],
  ['no benefit', { selectedItem: undefined }, false, ['R$ 50,00', '', false]],
])('%s', (_case, change, hasActiveCard, expected) => {
  const shown = presentBenefit(product, { ...benefit, ...change }, hasActiveCard);
  expect([shown.product.price?.label, shown.discount, shown.showActivate]).toEqual(expected);
});

test("a laboratory's discount stands before a benefit", () => {
  const discounted = { ...product, pbm: { isApplied: true } } as ProductDetail;
  expect(presentBenefit(discounted, benefit, false)).toEqual({
    product: discounted,
    discount: '',
    showActivate: false,
  });
});
