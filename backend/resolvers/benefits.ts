import { beginBenefitSession, findActiveCard, findBenefitSession, priceWithCard } from '../benefitPrices.ts';
import { couponSaving, priceLines, subtotalOf, sumOf } from '../cartPrices.ts';
import type { BenefitAccount, BenefitCard } from '../data/benefits.ts';
import { findProduct, priceIn } from '../data/products.ts';
import { serviceError } from '../errors.ts';
import { toPercentage } from '../money.ts';
import type {
  BenviraActivation,
  BenviraBestBenefit,
  BenviraDiscounts,
  BenviraProductOffer,
  BenviraUserInfos,
  CartBenviraDebit,
  MutationActiveBenviraCardArgs,
  MutationBenviraDebitArgs,
  MutationCancelDebitArgs,
  MutationDisabledBenviraCardArgs,
  QueryCalculateBestBenefitCardFromCartArgs,
  QueryGetBenviraCardInfosArgs,
  QueryGetBenviraListDiscountArgs,
  QueryGetBenviraUserInfosArgs,
} from '../schema.generated.ts';
import type { Context } from './Context.ts';
import { openCart } from './cart.ts';
import { requireCustomer } from './customerOf.ts';
import { regionOf } from './regionOf.ts';

/** Every code that customers are sent is this one. */
const APP_TOKEN = '123456';

const accountOf = (asked: { token?: string | null }, context: Context): BenefitAccount =>
  context.state.benefits.get(requireCustomer(asked, context).user.id) ?? { cards: [], creditLimit: 0 };

const toDiscounts = ({ rules }: BenefitCard): BenviraDiscounts => ({ PD: [rules], LO: [] });

function getBenviraUserInfos(asked: QueryGetBenviraUserInfosArgs, context: Context): BenviraUserInfos {
  const customer = requireCustomer(asked, context).user.id;
  const account = accountOf(asked, context);
  const { cards, creditLimit } = account;
  const active = findActiveCard(account);
  return {
    cards: cards.map(card => ({ ...card, cardDefault: card === active })),
    activeCard: active ?? null,
    customerData: cards.length
      ? { tokenCart: beginBenefitSession(customer, account), useDebit: creditLimit > 0, creditLimit }
      : null,
  };
}

function activeBenviraCard(asked: MutationActiveBenviraCardArgs, context: Context): BenviraActivation {
  const account = accountOf(asked, context);
  const card = account.cards.find(({ customerId }) => customerId === asked.clientId);
  if (!card?.allowsOnlineBuy) throw serviceError('Este benefício não vale para compras no aplicativo.');
  account.activeCode = card.cardCode;
  return { card, discounts: toDiscounts(card) };
}

function disabledBenviraCard(asked: MutationDisabledBenviraCardArgs, context: Context): boolean {
  const account = accountOf(asked, context);
  if (findActiveCard(account)?.customerId === asked.clientId) account.activeCode = undefined;
  return true;
}

function getBenviraCardInfos({ cardNumber, ...asked }: QueryGetBenviraCardInfosArgs, context: Context) {
  const card = accountOf(asked, context).cards.find(({ cardCode }) => cardCode === cardNumber);
  return card ? { discounts: toDiscounts(card) } : null;
}

const nameCard = ({ customerId, cardCode, companyName, isBenvira }: BenefitCard) => ({
  customerId,
  cardCode,
  companyName,
  isBenvira,
});

function getBenviraListDiscount(
  { products, ...asked }: QueryGetBenviraListDiscountArgs,
  context: Context,
): BenviraProductOffer[] {
  const region = regionOf(null, context);
  const { cards } = accountOf(asked, context);
  return products.flatMap(({ sku }) => {
    const product = findProduct(sku);
    if (!product) return [];
    const listCents = priceIn(product.listCents, region);
    return cards
      .filter(({ allowsOnlineBuy }) => allowsOnlineBuy)
      .map(card => {
        const cents = priceWithCard(product, region, card) ?? priceIn(product.cents, region);
        return {
          ...nameCard(card),
          name: card.name,
          valueFrom: listCents / 100,
          valueTo: cents / 100,
          valueDiscount: (listCents - cents) / 100,
          discountPercentage: Math.round(toPercentage(cents, listCents).value),
        };
      });
  });
}

function calculateBestBenefitCardFromCart(
  { productCart, benviraCartToken }: QueryCalculateBestBenefitCardFromCartArgs,
  context: Context,
): BenviraBestBenefit | null {
  const { account } = findBenefitSession(benviraCartToken, context.state);
  const lines = productCart.map(({ sku, qty }) => ({ sku: Number(sku), qty: qty ?? 1 }));
  const worthWith = (card?: BenefitCard) =>
    sumOf(priceLines({ lines, coupons: [] }, regionOf(null, context), card));
  const ordinary = worthWith();
  const offers = (account?.cards ?? [])
    .filter(({ allowsOnlineBuy }) => allowsOnlineBuy)
    .map(card => ({ card, cents: worthWith(card) }))
    .sort((one, other) => one.cents - other.cents);
  const [best] = offers;
  if (!best || best.cents >= ordinary) return null;
  return {
    ...nameCard(best.card),
    valueFrom: ordinary / 100,
    valueTo: best.cents / 100,
    valueDiscount: (ordinary - best.cents) / 100,
  };
}

function benviraDebit(asked: MutationBenviraDebitArgs, context: Context): CartBenviraDebit {
  const { account } = findBenefitSession(asked.benviraCartToken, context.state);
  if (!account || asked.tokenApp !== APP_TOKEN) {
    throw serviceError('Token expirado ou incorreto. Por favor, tente novamente.');
  }
  const { cart } = openCart(asked, context);
  const cents = subtotalOf(cart, priceLines(cart, regionOf(null, context), context.benefitCard));
  const [coupon = ''] = cart.coupons;
  const subtotalValue = (cents - couponSaving(coupon, cents)) / 100;
  const limitUsed = Math.min(subtotalValue, account.creditLimit);
  cart.debit = { subtotalValue, limitUsed, surplus: Math.round((subtotalValue - limitUsed) * 100) / 100 };
  return { debit: cart.debit };
}

function cancelDebit(asked: MutationCancelDebitArgs, context: Context): boolean {
  openCart(asked, context).cart.debit = undefined;
  return true;
}

export const benefitQueries = {
  getBenviraUserInfos,
  getBenviraCardInfos,
  getBenviraListDiscount,
  calculateBestBenefitCardFromCart,
  benefitBalanceCheck: (_: unknown, { benefitAccount }: Context) => benefitAccount ?? null,
  benviraDebitEnabled: (_: unknown, { benefitAccount }: Context) => ({
    benviraDebitEnabled: (benefitAccount?.creditLimit ?? 0) > 0,
  }),
  benviraDebitCancelEnabled: () => ({ benviraDebitCancelEnabled: true }),
};

export const benefitMutations = { activeBenviraCard, disabledBenviraCard, benviraDebit, cancelDebit };
