import type { Customer } from '../data/customers.ts';
import { serviceError } from '../errors.ts';
import { readCardHash } from '../http/partnerCards.ts';
import type { Context } from '../resolvers/Context.ts';
import type { OrderPayment, OrderPaymentInput } from '../schema.generated.ts';

const HALF_AN_HOUR = 1_800_000;
const THREE_DAYS = 3 * 86_400_000;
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

export function pay(
  payment: OrderPaymentInput,
  customer: Customer,
  id: number,
  context: Context,
): OrderPayment {
  const type = payment.id;
  const until = (time: number) => new Date(Date.now() + time).toISOString();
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
          expirationDate: until(HALF_AN_HOUR),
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
      return { type, title: 'Débito em folha' };
  }
}
