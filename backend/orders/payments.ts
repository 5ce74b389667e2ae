import type { Customer } from '../data/customers.ts';
import { serviceError } from '../errors.ts';
import { readCardHash } from '../http/partnerCards.ts';
import { toCents } from '../money.ts';
import type { Context } from '../resolvers/Context.ts';
import type { OrderBenviraDebit, OrderPayment, OrderPaymentInput } from '../schema.generated.ts';
import type { PlacedOrder, State } from '../state.ts';

const THREE_DAYS = 3 * 86_400_000;
const DEBIT = 'Débito em folha';
/** Cards that end so are refused, each for its own reason. */
const refusals: Record<string, string> = {
  '0002': 'Revise os dados do cartão de crédito e tente novamente.',
  '0003': 'O código de segurança (CVV) não confere.',
};

function payWithCard(payment: OrderPaymentInput, customer: Customer, { state }: Context): OrderPayment {
  const cardToken = payment.creditCard?.cardToken ?? '';
  const card =
    customer.cards.find(({ idString }) => idString === payment.creditCardIdString) ??
    state.cardTokens.get(cardToken) ??
    readCardHash(cardToken, state);
  const refusal = card ? refusals[card.lastNumbers] : 'Revise os dados do cartão de crédito.';
  if (!card || refusal) throw serviceError(refusal ?? '');
  return {
    type: payment.id,
    title: 'Cartão de crédito',
    creditCard: { type: card.type, lastNumbers: card.lastNumbers },
  };
}

/** Takes what payroll debit pays from the limit that the customer's company grants. */
function payByDebit(limitUsed: number, { user }: Customer, { state }: Context): OrderBenviraDebit {
  const account = state.benefits.get(user.id);
  if (!account || limitUsed > account.creditLimit) {
    throw serviceError('O limite do seu desconto em folha não cobre esta compra.');
  }
  account.creditLimit = toCents(account.creditLimit - limitUsed) / 100;
  return { title: DEBIT, limitUsed };
}

/** Gives back what payroll debit paid of an order. */
export function returnDebit({ customerId, order }: PlacedOrder, state: State): void {
  const account = state.benefits.get(customerId);
  const limitUsed = order.payment.benviraDebit?.limitUsed ?? 0;
  if (account) account.creditLimit = toCents(account.creditLimit + limitUsed) / 100;
}

interface Bill {
  id: number;
  placedAt: number;
  /** All that is to be paid, in reais */
  total: number;
}

/** How an order is paid. A refused card takes nothing from the limit of payroll debit. */
export function pay(
  payment: OrderPaymentInput,
  customer: Customer,
  bill: Bill,
  context: Context,
): OrderPayment {
  const second = payBy(payment, customer, bill, context);
  const limitUsed = payment.id === 'quorcalmitov_benvira' ? bill.total : payment.benviraDebit?.limitUsed;
  return limitUsed ? { ...second, benviraDebit: payByDebit(limitUsed, customer, context) } : second;
}

function payBy(
  payment: OrderPaymentInput,
  customer: Customer,
  { id, placedAt }: Bill,
  context: Context,
): OrderPayment {
  const type = payment.id;
  const until = (time: number) => new Date(placedAt + time).toISOString();
  switch (type) {
    case 'esmart_creditcard':
    case 'creditcard':
      return payWithCard(payment, customer, context);
    case 'pix':
      return {
        type,
        title: 'Pix',
        pix: {
          qrCodeData: `00020126580014br.example.pix0136pedido-${id}5204000053039865802BR6304A1B2`,
          expirationDate: until(context.state.settings.pixTime),
        },
      };
    case 'mundipagg_boleto':
      return {
        type,
        title: 'Boleto bancário',
        billet: {
          number: `34191.79001 01043.510047 91020.150008 1 ${id}00000`,
          url: `${context.origin}/billets/${id}`,
        },
      };
    case 'payment_link':
      return {
        type,
        title: 'Link de pagamento',
        paymentLink: {
          url: `${context.origin}/payments/${id}`,
          expirationDate: until(THREE_DAYS),
          linkStatus: 'active',
        },
      };
    default:
      return { type, title: DEBIT };
  }
}
