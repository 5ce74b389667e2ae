import { couponSaving, priceLines, sumOf } from '../cartPrices.ts';
import { toPrice } from '../money.ts';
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

function installmentsOf(cents: number): Installment[] {
  const count = Math.min(MOST_INSTALLMENTS, Math.max(1, Math.floor(cents / SMALLEST_INSTALLMENT)));
  return Array.from({ length: count }, (_, index) => ({
    id: String(index + 1),
    label: `${index + 1}x de ${toPrice(Math.round(cents / (index + 1))).label}`,
  }));
}

function listPaymentV3(asked: QueryListPaymentV3Args, context: Context): PaymentOption[] {
  const { cart } = openCart(asked, context);
  const subtotal = sumOf(priceLines(cart, regionOf(null, context), context.benefitCard));
  const cents = subtotal - couponSaving(cart.coupons[0] ?? '', subtotal);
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
  const billet = { type: 'mundipagg_boleto', title: 'Boleto bancário', disable: false, installments: [] };
  const debit = { type: 'quorcalmitov_benvira', title: 'Débito em folha', disable: false, installments: [] };
  if (asked.secondFormPaymentEnabled) return [card, billet];
  const usual = asked.prioritizePix ? [pix, card, billet] : [card, pix, billet];
  return asked.benviraDebitEnabled ? [debit, ...usual] : usual;
}

function defaultCreditCard(asked: QueryDefaultCreditCardArgs, context: Context): CreditCard | null {
  return requireCustomer(asked, context).cards.find(({ isDefault }) => isDefault) ?? null;
}

export const paymentQueries = { defaultCreditCard, listPaymentV3 };
