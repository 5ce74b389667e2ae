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

interface Missing {
  message: string;
  /** Where it is asked for. */
  field?: string;
}

function findMissing({ error }: FormSubmitResult): Missing | undefined {
  const { controlled, checkout } = Localized.strings;
  if (!Container.get(UserProvider).state.defaultAddress) return { message: NO_ADDRESS };
  const wrong = Object.keys(error);
  const field = wrong.find(name => name.startsWith('delivery-'));
  if (field) {
    const products = Container.get(CartProvider).state.cart?.products ?? [];
    const isOne = mapSellersMarketplaceSorted(products).length === 1;
    return { message: isOne ? NO_DELIVERY : NO_DELIVERIES, field };
  }
  // Asked for once it is settled that something is delivered: what waits in a store needs none here.
  if (isPrescriptionMissing())
    return { message: controlled.prescription.please_add_prescription, field: 'prescription' };
  return wrong.includes('payment') ? { message: checkout.payment.required, field: 'payment' } : undefined;
}

/**
 * Whether the order can go out. The form leads to its uppermost wrong field; when the customer is told that something is
 * missing, they are led there.
 */
export function validateCheckout(result: FormSubmitResult, showField?: (name: string) => void): boolean {
  const missing = findMissing(result);
  if (missing) {
    const { message, field } = missing;
    const type = FlashMessageType.Error;
    const messageDuration = FlashMessageDuration.Long;
    FlashMessageService.show({ type, message, messageDuration, hasPaddingBottom: true });
    if (field) showField?.(field);
  }
  return !missing && Object.keys(result.error).length === 0;
}
