import { CartProvider } from '~/app/cart';
import type { FormSubmitResult } from '~/app/components/form';
import { Container } from '~/app/core/container';
import { FlashMessageDuration, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { mapSellersMarketplaceSorted } from '~/app/payment/shared';
import { isPrescriptionMissing } from '../prescriptions/checkoutPrescriptions';

const NO_ADDRESS = 'É necessário preencher o endereço de cadastro.';
const NO_DELIVERY = 'Selecione o tipo de entrega!!';
const NO_DELIVERIES = ' Selecione o tipo de entrega. Você pode ter mais de uma entrega neste pedido.';

function findMissing({ error }: FormSubmitResult): string | undefined {
  if (!Container.get(UserProvider).state.defaultAddress) return NO_ADDRESS;
  const wrong = Object.keys(error);
  if (wrong.some(name => name.startsWith('delivery-'))) {
    const products = Container.get(CartProvider).state.cart?.products ?? [];
    return mapSellersMarketplaceSorted(products).length > 1 ? NO_DELIVERIES : NO_DELIVERY;
  }
  // Asked for once it is settled that something is delivered: what waits in a store needs none here.
  if (isPrescriptionMissing()) return Localized.strings.controlled.prescription.please_add_prescription;
  return wrong.includes('payment') ? Localized.strings.checkout.payment.required : undefined;
}

/** Whether the order can go out. The form leads to its first wrong field; here the customer is told what is missing. */
export function validateCheckout(result: FormSubmitResult): boolean {
  const message = findMissing(result);
  if (message) {
    const type = FlashMessageType.Error;
    const messageDuration = FlashMessageDuration.Long;
    FlashMessageService.show({ type, message, messageDuration, hasPaddingBottom: true });
  }
  return !message && Object.keys(result.error).length === 0;
}
