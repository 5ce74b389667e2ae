import dayjs from 'dayjs';
import { DeliveryType } from '~/app/core/enums';
import { Localized } from '~/app/core/texts';
import { type SellerOrder, TimelineStatusValues } from './Order';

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

export interface StatusBanner {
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

/** What an order's head says about it, with its picture. */
export function getBannerImageStatus(order: SellerOrder): StatusBanner {
  const texts = Localized.strings.orderDetail.orderBannerStatus;
  if (order.currentStatus?.isCanceled) {
    const { disclaimer } = Localized.strings.cancellationOrder.orderDetail.orderCancelled;
    return { image: 'image.custom.emptyBasketHalf', title: disclaimer };
  }
  const { paymentAccept } = Localized.strings.orderList.statusTag;
  const awaitsPayment = order.statusHistoryV2?.some(
    ({ title, status }) => title === paymentAccept && status === TimelineStatusValues.PENDING,
  );
  if (awaitsPayment) {
    const title = isPickUp(order) ? texts.pendingPaymentBuyAndPickUp : texts.pendingPaymentDelivery;
    return { image: 'image.custom.prepaymentHalf', title };
  }
  if (isPickUp(order)) return { image: 'image.custom.pharmacyCalmiquorHalf', title: texts.pickUpForecast };
  const title = order.shipping ? deliveryTitle(order.shipping) : texts.deliveryDisclaimer;
  return { image: 'image.custom.deliveryTruckCalmiquorHalf', title };
}
