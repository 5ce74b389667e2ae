import { getSummaryRows } from './getSummaryRows';

const price = (value: number) => ({ value, label: `R$ ${value.toFixed(2).replace('.', ',')}` });
const percent = (value: number) => ({ value, label: `${value}%` });
const applied = (id: string, value: number) => ({ id, freeShipping: false, savingPrice: price(value) });
const own = (value: number, percentage = 10) => ({
  cds: '1',
  savingPercentage: percent(percentage),
  savingCartValue: price(value),
});
const ofProduct = { savingPercentage: percent(0), savingPrice: { priceValue: price(3) } };

test.each([
  ['nothing but products', {}, [], []],
  [
    'a coupon beside other discounts',
    { discount: price(15.5), appliedCoupons: [applied('DEZ', 10)] },
    [],
    ['Descontos: - R$ 5,50', 'Cupom (DEZ): - R$ 10,00'],
  ],
  [
    'coupons alone',
    { discount: price(0.3), appliedCoupons: [applied('A', 0.1), applied('B', 0.2)] },
    [],
    ['Cupom (A): - R$ 0,10', 'Cupom (B): - R$ 0,20'],
  ],
  [
    "the brand's coupon with another",
    { discount: price(15), appliedCoupons: [applied('DEZ', 10)], CouponZQ: own(5) },
    [],
    ['Cupom (DEZ + Cupom de 10%): - R$ 15,00'],
  ],
  [
    "the brand's coupon of an amount",
    { discount: price(5), CouponZQ: own(5, 0) },
    [],
    ['Cupom (Cupom de R$ 5,00): - R$ 5,00'],
  ],
  [
    "a product's coupon, where the cart's saves nothing",
    { discount: price(3), CouponZQ: own(0), products: [{}, { CouponZQ: ofProduct }] },
    [],
    ['Cupom (Cupom de R$ 3,00): - R$ 3,00'],
  ],
  [
    'a coupon that saves the freight',
    { appliedCoupons: [{ ...applied('FRETE', 0), freeShipping: true }] },
    [{ price: price(7.9) }],
    ['Cupom (FRETE): - R$ 7,90', 'Frete: R$ 7,90'],
  ],
  ['deliveries', {}, [{ price: price(7.9) }, { price: price(0) }, {}], ['Frete: R$ 7,90']],
])('the summary of %s', (_, cart, shippings, expected) => {
  const amounts = { products: [], oldSubtotal: price(100), ...cart } as never;
  const rows = getSummaryRows(amounts, shippings).map(({ title, description }) => `${title}: ${description}`);
  expect(rows).toEqual(['Subtotal: R$ 100,00', ...expected]);
});
