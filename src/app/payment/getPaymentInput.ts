import { BenviraProvider } from '~/app/benefits';
import { sellerIsZQ } from '~/app/core/address';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { RemoteConfigService } from '~/app/core/remote-config';
import { CryptoService } from '~/app/core/storage';
import { Localized } from '~/app/core/texts';
import type { OrderPaymentInput } from '~/app/data/graphql/operations.generated';
import { getCardToken, type TypedCard } from './cards/getCardToken';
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

/** Other sellers may take no cards. */
export const canPayByCard = (): boolean =>
  Container.get(RemoteConfigService).getBoolean('enable_card_order_3p') ||
  Container.get(CartProvider).state.simpleProductList.every(({ sellerId }) =>
    sellerIsZQ(String(sellerId ?? '')),
  );

/** How an order is paid, or why its card can't pay it. */
type PaymentInput = { payment: OrderPaymentInput } | { refusal: string };

async function getCardPayment({
  installments: installmentId,
  card = {},
}: PaymentFields): Promise<PaymentInput> {
  const id = PaymentOptionsId.CreditCard;
  const { id: savedId, gatewayId, saveCreditCard = [], isDefault: _, ...typed } = card;
  if (savedId) {
    const creditCardCode = encipher(typed.code, savedId);
    const saved = { creditCardId: null, creditCardIdString: savedId, creditCardIdMS: gatewayId };
    return { payment: { id, installmentId, ...saved, creditCardCode } };
  }
  const answer = await getCardToken(typed as TypedCard);
  if ('refusal' in answer) {
    const { checkout, form } = Localized.strings;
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
