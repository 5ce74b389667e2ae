import { couponSaving, priceLines, subtotalOf } from '../cartPrices.ts';
import { findCoupon } from '../data/coupons.ts';
import { toCents, toPrice } from '../money.ts';
import type {
  CreditCard,
  Installment,
  PaymentOption,
  QueryDefaultCreditCardArgs,
  QueryListPaymentV3Args,
} from '../schema.generated.ts';
import type { Context } from './Context.ts';
import { openCart } from './cart.ts';
import { requireCustomer } from './customerOf.ts';
import { regionOf } from './regionOf.ts';

const MOST_INSTALLMENTS = 6;
const SMALLEST_INSTALLMENT = 3000;
/** Deliveries that can't wait for a bank slip, which takes days to be paid. */
const FIXED_DAY = ['Expressa', 'Agendada'];

function installmentsOf(cents: number): Installment[] {
  const count = Math.min(MOST_INSTALLMENTS, Math.max(1, Math.floor(cents / SMALLEST_INSTALLMENT)));
  return Array.from({ length: count }, (_, index) => ({
    id: String(index + 1),
    label: `${index + 1}x de ${toPrice(Math.round(cents / (index + 1))).label}`,
  }));
}

/** What the deliveries that the customer has chosen cost, by their last quotes. */
function freightOf({ shippings }: QueryListPaymentV3Args, { state, sessionId }: Context): number {
  const quotes = state.sessionQuotes.get(sessionId ?? '') ?? [];
  const chosen = quotes.filter(({ sellerId, type }) =>
    shippings?.some(shipping => shipping.sellerId === sellerId && shipping.deliveryMode === type),
  );
  return chosen.reduce((sum, { price }) => sum + toCents(price.value), 0);
}

function listPaymentV3(asked: QueryListPaymentV3Args, context: Context): PaymentOption[] {
  const { cart } = openCart(asked, context);
  const subtotal = subtotalOf(cart, priceLines(cart, regionOf(null, context), context.benefitCard));
  const [coupon = ''] = cart.coupons;
  const freight = findCoupon(coupon)?.freeShipping ? 0 : freightOf(asked, context);
  const byDebit = asked.secondFormPaymentEnabled ? toCents(cart.debit?.limitUsed ?? 0) : 0;
  const cents = subtotal - couponSaving(coupon, subtotal) + freight - byDebit;
  const card = {
    type: 'esmart_creditcard',
    title: 'Cartão de crédito',
    disable: false,
    installments: installmentsOf(cents),
  };
  const pix = {
    type: 'pix',
    title: 'Pix',
    tag: asked.infoMessage || 'Aprovação imediata',
    disable: !asked.pixEnabled,
    message: asked.pixEnabled ? null : 'O Pix não vale para produtos de lojas parceiras.',
    installments: [],
  };
  const isDayFixed =
    asked.shippings?.some(({ deliveryMode }) => FIXED_DAY.includes(deliveryMode ?? '')) ?? false;
  const billet = {
    type: 'mundipagg_boleto',
    title: 'Boleto bancário',
    disable: isDayFixed,
    message: isDayFixed ? 'O boleto não vale para entrega por motoboy nem agendada.' : null,
    installments: [],
  };
  const debit = { type: 'quorcalmitov_benvira', title: 'Débito em folha', disable: false, installments: [] };
  if (asked.secondFormPaymentEnabled) return [card, billet];
  const usual = asked.prioritizePix ? [pix, card, billet] : [card, pix, billet];
  return asked.benviraDebitEnabled ? [debit, ...usual] : usual;
}

function defaultCreditCard(asked: QueryDefaultCreditCardArgs, context: Context): CreditCard | null {
  return requireCustomer(asked, context).cards.find(({ isDefault }) => isDefault) ?? null;
}

export const paymentQueries = { defaultCreditCard, listPaymentV3 };
