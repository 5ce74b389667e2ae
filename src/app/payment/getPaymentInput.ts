import { BenviraProvider } from '~/app/benefits';
import { CartProvider } from '~/app/cart';
import { sellerIsZQ } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { RemoteConfigService } from '~/app/core/remote-config';
import { CryptoService } from '~/app/core/storage';
import { Localized } from '~/app/core/texts';
import type { OrderPaymentInput } from '~/app/data/graphql/operations.generated';
import { getCardToken, type TypedCard } from './cards/getCardToken';
import { PaymentOptionsId } from './PaymentOptionsId';
import { showError } from './showError';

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

async function getCardPayment({
  installments: installmentId,
  card = {},
}: PaymentFields): Promise<OrderPaymentInput | undefined> {
  const id = PaymentOptionsId.CreditCard;
  const { payment } = Localized.strings.checkout;
  if (!canPayByCard()) {
    showError(payment.cardOnlyForOwn);
    return undefined;
  }
  const { id: savedId, gatewayId, saveCreditCard = [], isDefault: _, ...typed } = card;
  if (savedId) {
    const creditCardCode = encipher(typed.code, savedId);
    return {
      id,
      installmentId,
      creditCardId: null,
      creditCardIdString: savedId,
      creditCardIdMS: gatewayId,
      creditCardCode,
    };
  }
  const answer = await getCardToken(typed as TypedCard);
  if ('refusal' in answer) {
    const { externalError } = Localized.strings.form.creditCard.expiration;
    showError(answer.refusal === 'data' ? externalError.message : payment.cardUnavailable);
    return undefined;
  }
  const { token } = answer;
  return {
    id,
    installmentId,
    creditCard: { cardToken: token, saveCreditCard: saveCreditCard.length > 0 },
    creditCardCode: encipher(typed.code, token),
  };
}

/** How the order is paid; nothing when the card can't be used, which the customer has then been told. */
export async function getPaymentInput(fields: PaymentFields): Promise<OrderPaymentInput | undefined> {
  const { benviraDebitValidated, benviraDebit } = Container.get(BenviraProvider).state;
  const { payment, secondaryPayment } = fields;
  const isSplit = payment === PaymentOptionsId.QuorCalmitovBenvira && benviraDebitValidated;
  const id = (isSplit && secondaryPayment) || payment;
  const input = id === PaymentOptionsId.CreditCard ? await getCardPayment(fields) : { id };
  const limitUsed = id !== payment && benviraDebit?.debit.limitUsed;
  return input && limitUsed ? { ...input, benviraDebit: { limitUsed } } : input;
}
