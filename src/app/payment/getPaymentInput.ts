import { BenviraProvider } from '~/app/benefits';
import { sellerIsZQ } from '~/app/core/address';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { isOn } from '~/app/core/remote-config';
import { CryptoService } from '~/app/core/storage/CryptoService';
import { Localized } from '~/app/core/texts';
import type { OrderPaymentInput } from '~/app/data/graphql/operations.generated';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { getCardToken, type TypedCard } from './cards/getCardToken';
import { PagarmeProvider } from './cards/PagarmeProvider';
import { PaymentOptionsId } from './PaymentOptionsId';

/** What the payment section puts into the checkout's form. */
export interface PaymentFields {
  payment: string;
  /** Pays what payroll debit doesn't cover. */
  secondaryPayment?: string;
  installments?: string;
  /** A saved card has an `id`; of another there is what was typed. */
  card?: Partial<TypedCard> & {
    id?: string;
    gatewayId?: string;
    isDefault?: boolean;
    saveCreditCard?: readonly unknown[];
  };
}

/** The back end reads a security code only together with its card. */
const encipher = (code: string | undefined, keySource: string) =>
  Container.get(CryptoService).tripleDESEncryptor(code, keySource);

/** Partners' products may need a card of which only their own gateway learns: a new one, that isn't saved. */
export const needsCardHash = (): boolean =>
  !isOn('enable_card_order_3p') &&
  Container.get(CartProvider).state.simpleProductList.some(
    ({ sellerId }) => !sellerIsZQ(String(sellerId ?? '')),
  );

/** A subscription goes on with a saved card. */
export const canPayByCard = (): boolean =>
  !needsCardHash() || Container.get(SubscriptionCartProvider).state.items.length === 0;

/** How an order is paid, or why its card can't pay it. */
type PaymentInput = { payment: OrderPaymentInput } | { refusal: string };

async function getCardPayment({
  installments: installmentId,
  card = {},
}: PaymentFields): Promise<PaymentInput> {
  const id = PaymentOptionsId.CreditCard;
  const { id: savedId, gatewayId, saveCreditCard = [], isDefault: _, ...typed } = card;
  const { checkout, form } = Localized.strings;
  if (needsCardHash()) {
    const cardToken = await Container.get(PagarmeProvider).getCardHash(typed);
    return cardToken
      ? { payment: { id, installmentId, creditCard: { cardToken, saveCreditCard: false } } }
      : { refusal: checkout.payment.cardUnavailable };
  }
  if (savedId) {
    const creditCardCode = encipher(typed.code, savedId);
    const saved = { creditCardId: null, creditCardIdString: savedId, creditCardIdMS: gatewayId };
    return { payment: { id, installmentId, ...saved, creditCardCode } };
  }
  const answer = await getCardToken(typed as TypedCard);
  if ('refusal' in answer) {
    const { message } = form.creditCard.expiration.externalError;
    return { refusal: answer.refusal === 'data' ? message : checkout.payment.cardUnavailable };
  }
  const { token } = answer;
  const creditCard = { cardToken: token, saveCreditCard: saveCreditCard.length > 0 };
  return { payment: { id, installmentId, creditCard, creditCardCode: encipher(typed.code, token) } };
}

export async function getPaymentInput(fields: PaymentFields): Promise<PaymentInput> {
  const { benviraDebitValidated, benviraDebit } = Container.get(BenviraProvider).state;
  const { payment, secondaryPayment } = fields;
  const isSplit = payment === PaymentOptionsId.QuorCalmitovBenvira && benviraDebitValidated;
  const id = (isSplit && secondaryPayment) || payment;
  const input = id === PaymentOptionsId.CreditCard ? await getCardPayment(fields) : { payment: { id } };
  const limitUsed = id !== payment && benviraDebit?.debit.limitUsed;
  if ('refusal' in input || !limitUsed) return input;
  return { payment: { ...input.payment, benviraDebit: { limitUsed } } };
}
