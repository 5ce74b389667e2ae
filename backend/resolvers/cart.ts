import { randomUUID } from 'node:crypto';
import { couponSaving, ownCouponOf, type PricedLine, priceLines, sumOf } from '../cartPrices.ts';
import { findCoupon } from '../data/coupons.ts';
import { findProduct, stockIn } from '../data/products.ts';
import { findProgramme } from '../data/programmes.ts';
import type { Region } from '../data/regions.ts';
import { serviceError } from '../errors.ts';
import { toCents, toPercentage, toPrice } from '../money.ts';
import type {
  AddCartProductsResult,
  CartItem,
  CartOwnCoupon,
  CartProduct,
  CartResult,
  MutationAddCartCouponArgs,
  MutationAddCartProductsArgs,
  MutationRemoveCartCouponArgs,
  MutationUpdateCartProductsArgs,
  QueryCartArgs,
  SimpleProductInput,
} from '../schema.generated.ts';
import type { Cart } from '../state.ts';
import { regionOfZipCode } from './addresses.ts';
import type { Context } from './Context.ts';
import { clubOf } from './club.ts';
import { customerOf } from './customerOf.ts';
import { regionOf } from './regionOf.ts';
import { findSubscribed } from './subscriptionCart.ts';
import { toAvailability, toWholeProduct } from './toProduct.ts';

/** Some regions deliver this many of what the regular stock lacks. */
export const RARE_PRODUCTS = 5;
const MAX_QUANTITY = 30;

/** The cart of a token, else the customer's last one. A token that isn't known (any more) starts an empty cart. */
export function openCart(
  asked: { cartToken?: string | null; token?: string | null },
  context: Context,
): { cartToken: string; cart: Cart } {
  const { carts, lastCarts } = context.state;
  const customer = customerOf(asked, context);
  const token = asked.cartToken || (customer && lastCarts.get(customer.user.id)) || randomUUID();
  const cart = carts.get(token) ?? { lines: [], coupons: [] };
  carts.set(token, cart);
  if (context.programme) cart.programme = context.programme;
  cart.subscribed = findSubscribed(context);
  cart.newPrices = context.state.settings.newPrices;
  if (customer) {
    lastCarts.set(customer.user.id, token);
    cart.activatedOffers = customer.activatedOffers;
  }
  return { cartToken: token, cart };
}

function setQuantity(cart: Cart, sku: number, qty: number, region: Region): void {
  const product = findProduct(sku);
  if (!product) throw serviceError('Produto não encontrado.');
  if (!Number.isInteger(qty) || qty < 0) throw serviceError('Quantidade inválida.');
  const available = product.stocked === 'regionally' ? RARE_PRODUCTS : stockIn(product, region);
  if (qty > Math.min(available, MAX_QUANTITY)) {
    throw serviceError(`Temos só ${Math.min(available, MAX_QUANTITY)} unidades de ${product.name}.`);
  }
  const line = cart.lines.find(other => other.sku === sku);
  if (qty === 0) cart.lines = cart.lines.filter(other => other !== line);
  else if (line) line.qty = qty;
  else cart.lines.push({ sku, qty });
}

/** Changes all products or, when one can't be had, none. */
function changeCart(
  cart: Cart,
  products: SimpleProductInput[],
  region: Region,
  quantityOf: (qty: number, inCart: number) => number,
): void {
  const changed: Cart = { ...cart, lines: cart.lines.map(line => ({ ...line })) };
  for (const { sku, skuString, qty } of products) {
    const wanted = Number(sku ?? skuString);
    const inCart = changed.lines.find(line => line.sku === wanted)?.qty ?? 0;
    setQuantity(changed, wanted, quantityOf(qty ?? 1, inCart), region);
  }
  for (const { sku } of cart.lines) {
    // A product that leaves the cart gives its laboratory's discount back.
    if (!changed.lines.some(line => line.sku === sku)) cart.programme?.skus.delete(sku);
  }
  cart.lines = changed.lines;
  cart.debit = undefined;
}

function toCartItem({ product, qty, cents, isByProgramme = false }: PricedLine): CartItem {
  return {
    sku: product.sku,
    skuString: String(product.sku),
    qty,
    sellerId: product.sellerId,
    unitPrice: cents / 100,
    isPbmApplied: isByProgramme,
    idPbm: product.programme && String(product.programme.id),
    programName: findProgramme(product.programme?.id)?.name,
    accessAvailability: product.stocked === 'regionally',
  };
}

function addCartProducts(asked: MutationAddCartProductsArgs, context: Context): AddCartProductsResult {
  const region = regionOf(asked.branchIdBranchStockIdWhenUserOpenApp, context);
  const { cart, cartToken } = openCart(asked, context);
  changeCart(cart, asked.products, region, (qty, inCart) => inCart + Math.max(qty, 1));
  return { cartToken, products: priceLines(cart, region, context.benefitCard).map(toCartItem) };
}

function updateCartProducts(asked: MutationUpdateCartProductsArgs, context: Context): CartItem[] {
  const region = regionOf(asked.branchIdBranchStockIdWhenUserOpenApp, context);
  const { cart } = openCart(asked, context);
  changeCart(cart, asked.products, region, qty => qty);
  return priceLines(cart, region, context.benefitCard).map(toCartItem);
}

function toCartProduct(line: PricedLine, region: Region, context: Context): CartProduct {
  const { product, qty, cents, listCents } = line;
  const isCheaper = cents < listCents;
  const { bestPrice: _, maxQty, pbm, ...shown } = toWholeProduct(product, region, context);
  return {
    ...shown,
    pbm: pbm && { ...pbm, isApplied: Boolean(line.isByProgramme) },
    qty,
    maxQty: product.stocked === 'regionally' ? RARE_PRODUCTS : maxQty,
    price: toPrice(cents),
    oldPrice: isCheaper ? toPrice(listCents) : null,
    totalPrice: toPrice(cents * qty),
    savingPrice: isCheaper ? toPrice((listCents - cents) * qty) : null,
    bestPrice: isCheaper
      ? {
          discountPercent: toPercentage(cents, listCents).value,
          discountValue: (listCents - cents) / 100,
          totalPrice: cents / 100,
        }
      : null,
    availability: toAvailability(product, region),
    accessAvailability: product.stocked === 'regionally',
  };
}

const toOwnCoupon = ({ coupon, saving }: NonNullable<ReturnType<typeof ownCouponOf>>): CartOwnCoupon => ({
  cds: coupon.code,
  savingPercentage: coupon.percent ? toPercentage(100 - coupon.percent, 100) : null,
  savingCartValue: toPrice(saving),
});

/** Takes out what has sold out since it was put in, and says so. */
function dropSoldOut(cart: Cart, { settings }: Context['state']): string | undefined {
  const isGone = ({ sku }: { sku: number }) => settings.soldOut.includes(sku);
  const names = cart.lines.filter(isGone).map(({ sku }) => findProduct(sku)?.name);
  if (names.length === 0) return undefined;
  cart.lines = cart.lines.filter(line => !isGone(line));
  return `Esgotou e saiu da sua cesta: ${names.join(', ')}.`;
}

function cart(asked: QueryCartArgs, context: Context): CartResult {
  const pair = asked.branchIdBranchStockIdWhenUserOpenApp;
  const region = (!pair && regionOfZipCode(asked.location?.zipCode)) || regionOf(pair, context);
  const { cart: held, cartToken } = openCart(asked, context);
  const message = dropSoldOut(held, context.state);
  held.seenPrices = held.newPrices;
  const lines = priceLines(held, region, context.benefitCard);
  const cents = sumOf(lines);
  const listCents = lines.reduce((sum, line) => sum + line.listCents * line.qty, 0);
  held.hasNoOwnCoupon = Boolean(asked.removeCoupon || asked.removeNRP);
  const own = ownCouponOf(held, lines);
  const ownCents = own?.saving ?? 0;
  const couponCents = held.coupons.reduce((sum, id) => sum + couponSaving(id, cents), 0);
  return {
    cartToken,
    message,
    cart: {
      products: lines.map(line => toCartProduct(line, region, context)),
      // What payroll debit pays has left it; the app adds it to the total again.
      subtotal: toPrice(cents - ownCents - toCents(held.debit?.limitUsed ?? 0)),
      oldSubtotal: toPrice(listCents),
      discount: toPrice(listCents - cents + ownCents + couponCents),
      CouponZQ: own && toOwnCoupon(own),
      benviraDebit: held.debit && { debit: held.debit },
      appliedCoupons: held.coupons.map(id => ({
        id,
        freeShipping: findCoupon(id)?.freeShipping ?? false,
        savingPrice: toPrice(couponSaving(id, cents)),
      })),
    },
  };
}

function addCartCoupon(asked: MutationAddCartCouponArgs, context: Context): boolean {
  const { cart: held } = openCart(asked, context);
  const coupon = findCoupon(asked.cartCoupon.coupon);
  if (!coupon) throw serviceError('Cupom inválido.');
  if (coupon.isExpired) throw serviceError('Este cupom já venceu.');
  const customer = customerOf(asked, context);
  if (coupon.isClub && !clubOf(customer)) {
    throw serviceError('Este cupom é só para quem faz parte do clube.');
  }
  if (customer?.usedCoupons?.includes(coupon.id)) throw serviceError('Você já usou este cupom.');
  const cents = sumOf(
    priceLines(held, regionOf(asked.branchIdBranchStockIdWhenUserOpenApp, context), context.benefitCard),
  );
  if (cents < (coupon.minimumCents ?? 0)) {
    throw serviceError(
      `Este cupom vale para compras a partir de ${toPrice(coupon.minimumCents ?? 0).label}.`,
    );
  }
  // One coupon a cart; the app may send the same one twice.
  held.coupons = [coupon.id];
  return true;
}

function removeCartCoupon(asked: MutationRemoveCartCouponArgs, context: Context): boolean {
  const { cart: held } = openCart(asked, context);
  held.coupons = held.coupons.filter(id => id !== asked.coupon);
  return true;
}

export const cartQueries = { cart };

export const cartMutations = {
  addCartProducts,
  updateCartProducts,
  addCartCoupon,
  removeCartCoupon,
};
