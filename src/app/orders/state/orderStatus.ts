import dayjs from 'dayjs';
import { DeliveryType } from '~/app/core/enums';
import { Localized } from '~/app/core/texts';
import type { SellerOrder } from './Order';
import type { OrderState } from './standingOf';

const shortTitles: Record<string, string> = {
  'em processo de entrega': 'Processo de entrega',
  'pedido entregue': 'Entregue',
  'pedido retirado': 'Retirado',
  'pedido cancelado': 'Pedido cancelado',
  'pronto para retirada': 'Pronto para\n retirada',
  'aguardando pagamento': 'Aguardando\npagamento',
  'pagamento aprovado': 'Pagamento\naprovado',
};

export const TimelineStatusToTagStatus = (title = ''): string => shortTitles[title.toLowerCase()] ?? title;

interface StatusBanner {
  image: string;
  title: string;
}

export const isPickUp = ({ buyAndPickUp, delivery }: SellerOrder): boolean =>
  Boolean(buyAndPickUp?.store) && delivery?.type === DeliveryType.compreretire_compreretire;

/** A forecast without an offset is told in São Paulo's time, which has had no summer time since 2019. */
function forecastTime(forecast: string): string {
  const hasOffset = /(Z|[+-]\d{2}:?\d{2})$/.test(forecast);
  return dayjs(hasOffset ? forecast : `${forecast}-03:00`).format('HH:mm');
}

function deliveryTitle({ deadline, deliveryForecast }: NonNullable<SellerOrder['shipping']>): string {
  const texts = Localized.strings.orderDetail.orderBannerStatus;
  if (deadline === 1) return texts.delivery1day;
  if (deadline > 1) return `${texts.deliveryPersonalizedForecast} ${deadline} ${texts.workingDays}`;
  if (deadline !== 0) return texts.deliveryDisclaimer;
  if (!deliveryForecast) return texts.delivery;
  return `${texts.fastDeliveryPersonalizedForecast} ${forecastTime(deliveryForecast)}`;
}

/** What the head of an order, or of one seller's share, says about it, with its picture. */
export function getBannerImageStatus(order: SellerOrder, state: OrderState): StatusBanner {
  const texts = Localized.strings.orderDetail.orderBannerStatus;
  const pickedUp = isPickUp(order);
  const goods = pickedUp ? 'image.custom.pharmacyCalmiquorHalf' : 'image.custom.deliveryTruckCalmiquorHalf';
  switch (state) {
    case 'cancelled': {
      const { disclaimer } = Localized.strings.cancellationOrder.orderDetail.orderCancelled;
      return { image: 'image.custom.emptyBasketHalf', title: disclaimer };
    }
    case 'cancelling':
      return { image: 'image.custom.emptyBasketHalf', title: texts.cancelling };
    case 'expired':
      return { image: 'image.custom.prepaymentHalf', title: texts.paymentExpired };
    case 'unpaid': {
      const title = pickedUp ? texts.pendingPaymentBuyAndPickUp : texts.pendingPaymentDelivery;
      return { image: 'image.custom.prepaymentHalf', title };
    }
    case 'arrived':
      return { image: goods, title: pickedUp ? texts.pickedUp : texts.delivered };
    case 'ready':
      return { image: goods, title: texts.ready };
    case 'underWay': {
      const delivery = order.shipping ? deliveryTitle(order.shipping) : texts.deliveryDisclaimer;
      return { image: goods, title: pickedUp ? texts.pickUpForecast : delivery };
    }
  }
}
