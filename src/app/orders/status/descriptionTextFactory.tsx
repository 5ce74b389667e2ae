import type { ReactNode } from 'react';
import { Bold } from '~/app/components/typography';
import { DeliveryType } from '~/app/core/enums';
import { Localized } from '~/app/core/texts';

/** Without "creditcard", on purpose: its orders read the texts for other payments. */
const cardPayments = ['esmart_creditcard', 'credit_card'];

/** What a current step means for the customer. */
export function descriptionTextFactory(
  title: string,
  deliveryType: string | undefined,
  paymentType: string | undefined,
  sellerIsZQ: boolean,
  showTrackOrderButton: boolean,
): ReactNode {
  const { steps } = Localized.strings.orderDetail;
  const isCard = cardPayments.includes(paymentType ?? '');
  switch (title) {
    case 'Pedido recebido':
      return isCard && sellerIsZQ ? (
        <>
          {steps.received.card.start} <Bold>{steps.received.card.bold}</Bold> {steps.received.card.end}
        </>
      ) : (
        steps.received.other
      );
    case 'Pedido separado':
      return deliveryType === DeliveryType.receba_em_casa ? steps.packed.delivery : steps.packed.pickUp;
    case 'Aguardando pagamento':
      return paymentType === 'pix' ? steps.unpaid.pix : steps.unpaid.other;
    case 'Pagamento aprovado':
      return isCard ? steps.paid.card : steps.paid.other;
    case 'Nota fiscal emitida':
      return steps.invoiced;
    case 'Pronto para retirada':
      return steps.readyInStore;
    case 'Em processo de entrega':
      return showTrackOrderButton ? steps.onItsWay.tracked : steps.onItsWay.other;
    case 'Pedido retirado':
      return steps.fetched;
    case 'Pedido entregue':
      return sellerIsZQ ? steps.delivered.own : steps.delivered.partner;
    default:
      return undefined;
  }
}
