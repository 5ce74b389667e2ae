import { Container } from '~/app/core/container';
import { FlashMessageDuration, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { CryptoService } from '~/app/core/storage';
import { Localized } from '~/app/core/texts';
import type { OrderPaymentInput } from '~/app/data/graphql/operations.generated';
import { getCardToken, type TypedCard } from './cards/getCardToken';
import { PaymentOptionsId } from './PaymentOptionsId';

/** What the payment section puts into the checkout's form. */
export interface PaymentFields {
  payment: string;
  installments?: string;
  /** `choice` is a saved card's id, or `NEW_CARD`. */
  card?: Partial<TypedCard> & { choice?: string; gatewayId?: string; saveCreditCard?: readonly unknown[] };
}

export const NEW_CARD = 'new';

/** The back end reads a security code only together with its card. */
const encipher = (code: string | undefined, keySource: string) =>
  Container.get(CryptoService).tripleDESEncryptor(code, keySource);

function refuse(message: string): undefined {
  const type = FlashMessageType.Error;
  const messageDuration = FlashMessageDuration.Long;
  FlashMessageService.show({ type, message, messageDuration, hasPaddingBottom: true });
}

/** How the order is paid; nothing when the card can't be used, which the customer has then been told. */
export async function getPaymentInput({
  payment: id,
  installments: installmentId,
  card,
}: PaymentFields): Promise<OrderPaymentInput | undefined> {
  if (id !== PaymentOptionsId.CreditCard) return { id };
  const { choice = NEW_CARD, gatewayId, saveCreditCard = [], ...typed } = card ?? {};
  if (choice !== NEW_CARD) {
    const creditCardCode = encipher(typed.code, choice);
    return { id, installmentId, creditCardIdString: choice, creditCardIdMS: gatewayId, creditCardCode };
  }
  const answer = await getCardToken(typed as TypedCard);
  const { externalError } = Localized.strings.form.creditCard.expiration;
  if ('refusal' in answer) {
    return refuse(
      answer.refusal === 'data' ? externalError.message : Localized.strings.checkout.payment.cardUnavailable,
    );
  }
  const { token } = answer;
  return {
    id,
    installmentId,
    creditCard: { cardToken: token, saveCreditCard: saveCreditCard.length > 0 },
    creditCardCode: encipher(typed.code, token),
  };
}
