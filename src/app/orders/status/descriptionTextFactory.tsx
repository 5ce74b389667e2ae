import type { ReactNode } from 'react';
import { Bold } from '~/app/components/typography';
import { DeliveryType } from '~/app/core/enums';
import { Localized } from '~/app/core/texts';

const cardPayments = ['esmart_creditcard', 'credit_card'];

/** What a current step means for the customer. */
export function descriptionTextFactory(
  title: string,
  deliveryType: string | undefined,
  paymentType: string | undefined,
  sellerIsZQ: boolean,
  showTrackOrderButton: boolean,
): ReactNode {
  const isCard = cardPayments.includes(paymentType ?? '');
  switch (title) {
    case 'Pedido recebido':
      return isCard && sellerIsZQ ? (
        <>
          {Localized.strings.orderDetail.steps.received.card.start}{' '}
          <Bold>{Localized.strings.orderDetail.steps.received.card.bold}</Bold>{' '}
          {Localized.strings.orderDetail.steps.received.card.end}
        </>
      ) : (
        Localized.strings.orderDetail.steps.received.other
      );
    case 'Pedido separado':
      return deliveryType === DeliveryType.receba_em_casa
        ? Localized.strings.orderDetail.steps.packed.delivery
        : Localized.strings.orderDetail.steps.packed.pickUp;
    case 'Aguardando pagamento':
      return paymentType === 'pix'
        ? Localized.strings.orderDetail.steps.unpaid.pix
        : Localized.strings.orderDetail.steps.unpaid.other;
    case 'Pagamento aprovado':
      return isCard
        ? Localized.strings.orderDetail.steps.paid.card
        : Localized.strings.orderDetail.steps.paid.other;
    case 'Nota fiscal emitida':
      return Localized.strings.orderDetail.steps.invoiced;
    case 'Pronto para retirada':
      return Localized.strings.orderDetail.steps.readyInStore;
    case 'Em processo de entrega':
      return showTrackOrderButton
        ? Localized.strings.orderDetail.steps.onItsWay.tracked
        : Localized.strings.orderDetail.steps.onItsWay.other;
    case 'Pedido retirado':
      return Localized.strings.orderDetail.steps.fetched;
    case 'Pedido entregue':
      return sellerIsZQ
        ? Localized.strings.orderDetail.steps.delivered.own
        : Localized.strings.orderDetail.steps.delivered.partner;
    default:
      return undefined;
  }
}
