import { View } from 'react-native';
import { navigate } from '../../../core/navigation';
import { getProductDetailStatus } from '../../../core/productStatus';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import { type Order, type OrderItem, useOrders } from '../../../providers/OrderProvider';
import { StatusLine } from '../StatusLine';
import { ExchangeDetail } from './ExchangeDetail';
import { ExchangeSteps } from './Steps';
import { usageRulesLink } from './usageRulesLink';
import { useExchangeDetails } from './useExchangeDetails';
import { VoucherCard } from './VoucherCard';

/** The reward as the member's orders have it by now */
function useCurrentItem(opened: OrderItem): OrderItem {
  const { ordersRecent, ordersFinished } = useOrders();
  return (
    [ordersRecent, ordersFinished]
      .flatMap(page => page?.items ?? [])
      .flatMap(({ Items }) => Items)
      .find(({ VoucherNumber }) => VoucherNumber === opened.VoucherNumber) ?? opened
  );
}

/** One reward of an order. */
export function VoucherDetailMultiItems({ item: opened, order }: { item: OrderItem; order: Order }) {
  const item = useCurrentItem(opened);
  const details = useExchangeDetails(item.VoucherNumber);
  const { trackLogEvent } = useAnalytics();
  const { LongDescription: longDescription, PartnerName: partner, StatusCode } = item;
  const hasDescription = Boolean(longDescription) && longDescription !== 'null';
  const descriptionPage = hasDescription ? 'ProductDetailDescription' : 'ProductDetail';

  const handleShowVoucherDetails = () => {
    void trackLogEvent('minhas-trocas', 'detalhes', 'detalhes-do-produto');
    navigate(descriptionPage, hasDescription ? { longDescription } : { id: item.ProductNumber });
  };
  const { TransactionPartnerID } = item;
  const links: [string, () => void][] = [
    ['Detalhes do produto', handleShowVoucherDetails],
    usageRulesLink(details.sku),
    ['Informações do pedido', () => navigate('OrderInfo', { order, TransactionPartnerID })],
  ];

  return (
    <ExchangeDetail
      hasSummary
      item={item}
      details={details}
      partner={partner}
      isAvailable={StatusCode === 'DELIVERY_IN_PROGRESS'}
      wasCancelled={item.AlreadyRequestedCancellation}
      onCancel={() =>
        navigate('CancelItem', { data: item, productDetails: { item, order }, skuDetails: details.sku })
      }
      onContinue={() => void trackLogEvent(`cancelar-item:${order.OrderNumber}`, 'clique:botao', 'continuar')}
      links={links}
    >
      <ExchangeSteps statusCode={StatusCode} />
      <View style={{ gap: 16, padding: 16 }}>
        <StatusLine look={getProductDetailStatus(StatusCode)} text={item.VoucherCustomStatus} />
        <VoucherCard
          description={item.Description}
          partner={partner}
          imgUrl={item.VoucherImage}
          sku={details.sku?.productVariantOptions}
          price={item.CurrencyAmount}
        />
      </View>
    </ExchangeDetail>
  );
}
