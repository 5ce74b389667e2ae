import { collections, isInSelection } from './data/campaigns';
import { findCoupon } from './data/coupons';
import { type CatalogueProduct, products, stockIn } from './data/products';
import { regions } from './data/regions';
import { OWN_SELLER } from './data/sellers';
import { backend, run } from './testing/runOperation';

const cartToken = 'cesta';
const available = products.filter(product => stockIn(product, regions[0]) > 10);
const isPlain = (product: CatalogueProduct) =>
  !product.bulk && !collections.some(collection => collection.deal && isInSelection(product, collection));

function find(test: (product: CatalogueProduct) => boolean): CatalogueProduct {
  const product = available.find(test);
  if (!product) throw new Error('The catalogue has no such product');
  return product;
}

const change = ({ sku }: CatalogueProduct, qty: number) =>
  run('update-cart-products.mutation', { cartToken, products: [{ sku, qty }] });
const readCart = async () => (await run('cart.query', { cartToken })).cart.cart;

beforeEach(() => backend.reset());

it('adds units, sets totals and removes at 0', async () => {
  const { sku } = find(isPlain);
  const add = (qty: number) => run('add-cart-products.mutation', { cartToken, products: [{ sku, qty }] });
  await add(1);
  expect((await add(2)).addCartProducts.products).toMatchObject([{ sku, qty: 3 }]);
  expect((await change(find(isPlain), 2)).updateCartProducts).toMatchObject([{ sku, qty: 2 }]);
  expect((await change(find(isPlain), 0)).updateCartProducts).toEqual([]);
});

it('changes nothing when one of the products cannot be had', async () => {
  const [one, other] = available.filter(isPlain);
  if (!one || !other) throw new Error('Too few products');
  await change(one, 1);
  const wanted = [
    { sku: one.sku, qty: 5 },
    { sku: other.sku, qty: 999 },
  ];
  await expect(run('update-cart-products.mutation', { cartToken, products: wanted })).rejects.toThrow(
    'Temos só',
  );
  expect((await readCart()).products).toMatchObject([{ sku: one.sku, qty: 1 }]);
});

it('sums to the cent, whatever lowers a price', async () => {
  const onSale = find(product => isPlain(product) && product.cents < product.listCents);
  const bulk = find(
    product => product.bulk?.qty === 3 && !collections.some(c => c.deal && isInSelection(product, c)),
  );
  await change(onSale, 3);
  await change(bulk, 2);
  const unit = async () => (await readCart()).products.find(({ sku }) => sku === bulk.sku)?.price.value;
  expect(await unit()).toBe(bulk.cents / 100);
  await change(bulk, 3);
  expect(await unit()).toBe((bulk.bulk?.cents ?? 0) / 100);

  const cart = await readCart();
  const cents = onSale.cents * 3 + (bulk.bulk?.cents ?? 0) * 3;
  const listCents = onSale.listCents * 3 + bulk.listCents * 3;
  expect(cart.subtotal.value).toBe(cents / 100);
  expect(cart.oldSubtotal.value).toBe(listCents / 100);
  expect(cart.discount.value).toBe((listCents - cents) / 100);
});

it('gives a collection its discount from its number of units on', async () => {
  const [collection] = collections;
  const [one, other] = available.filter(
    product =>
      collection &&
      isInSelection(product, collection) &&
      !product.bulk &&
      product.cents === product.listCents,
  );
  if (!one || !other || !collection?.deal) throw new Error('Too few products');
  await change(one, collection.deal.quantity - 1);
  expect((await readCart()).discount.value).toBe(0);
  await change(other, 1);
  const saved = (cents: number) => cents - Math.round(cents * (1 - (collection.deal?.discount ?? 0) / 100));
  const expected = saved(one.listCents) * (collection.deal.quantity - 1) + saved(other.listCents);
  expect((await readCart()).discount.value).toBe(expected / 100);
});

it('takes a coupon twice, but not below its minimum or after its time', async () => {
  const add = (coupon: string) => run('add-cart-coupon.mutation', { cartToken, cartCoupon: { coupon } });
  await change(find(isPlain), 1);
  await add('bemvindo10');
  await add('bemvindo10');
  const { subtotal, appliedCoupons } = await readCart();
  expect(appliedCoupons).toMatchObject([{ id: 'BEMVINDO10' }]);
  expect(appliedCoupons[0]?.savingPrice.value).toBeCloseTo(subtotal.value / 10, 1);
  expect(findCoupon('MENOS20')?.minimumCents).toBeGreaterThan(subtotal.value * 100);
  await expect(add('MENOS20')).rejects.toThrow('a partir de');
  await expect(add('NATAL2020')).rejects.toThrow('venceu');
});

it('lowers the sum by an activated coupon for the whole purchase, unless another is typed or none is wanted', async () => {
  const lia = { username: 'lia@exemplo.com', password: 'lia12345', rcToken: '' };
  const { token } = (await run('login.mutation', lia)).login;
  await run('new-activate-coupon.mutation', { token, cds: 'APP15' });
  const isOwn = ({ sellerId }: CatalogueProduct) => sellerId === OWN_SELLER;
  await change(
    find(product => isPlain(product) && isOwn(product)),
    2,
  );
  const read = async (asked = {}) => (await run('cart.query', { token, cartToken, ...asked })).cart.cart;
  const without = await read({ removeCoupon: true });
  const { CouponZQ, discount, subtotal } = await read();
  const saving = Math.round(without.subtotal.value * 15) / 100;
  expect(CouponZQ).toMatchObject({ cds: 'APP15', savingCartValue: { value: saving } });
  expect(subtotal.value).toBeCloseTo(without.subtotal.value - saving);
  expect(discount.value).toBeCloseTo(without.discount.value + saving);
  // What partners sell is no part of it.
  await change(
    find(product => !isOwn(product)),
    1,
  );
  expect((await read()).CouponZQ?.savingCartValue.value).toBe(saving);
  await run('add-cart-coupon.mutation', { token, cartToken, cartCoupon: { coupon: 'BEMVINDO10' } });
  expect((await read()).CouponZQ).toBeNull();
});
