/*
 * Shows the figures of one order, then the other items that were exchanged with it, each as a card
 * that opens its voucher. Nothing is fetched here: the order arrives whole in the route's
 * parameters and is passed on to the voucher in the same way. `TransactionPartnerID` tells which
 * item the member came from, so that it isn't offered again.
 */
import { View } from 'react-native';
import { fortmatedDateDDMMAA } from '../../../core/formats';
import { formatPaid } from '../../../kit/formatPaid';
import { Separator } from '../../../kit/Separator';
import { Text } from '../../../kit/Text';
import type { Order } from '../../../providers/OrderProvider';
import type { ScreenProps } from '../../../routes/family';
import { Page } from '../../../routes/Page';
import { VoucherCard } from '../../exchanges/VoucherCard';

interface OrderInfoParams {
  order: Order;
  /** Of the reward from which the member has come */
  TransactionPartnerID: string;
}

/** An exchange's figures, and what else was exchanged with it */
export function OrderInfo({ route, navigation }: ScreenProps<OrderInfoParams>) {
  // Read without a fallback, so whoever navigates here must pass both.
  const { order, TransactionPartnerID } = route.params;
  const { occOrderId, OrderNumber, totalItems, CreationDate, Items } = order;
  // Pairs of label and value. The label is also the React key, so no two rows may share one.
  // `OrderNumber` is shown when `occOrderId` is empty or missing.
  const rows = [
    ['Nº do pedido', `#${occOrderId || OrderNumber}`],
    ['Quantidade de itens', totalItems],
    ['Valor total do pedido', formatPaid(order.totalCurrencyAmount, order.totalCashAmount)],
    ['Data de realização', fortmatedDateDDMMAA(CreationDate)],
  ];
  // A single item is taken to be the one the member came from, so the heading needs at least two.
  // Coming from B in an order of A, B and C leaves cards for A and C.
  return (
    <Page title="Informações do pedido">
      <View style={{ gap: 16, padding: 16 }}>
        {rows.map(([label, value]) => (
          <View key={label}>
            <Text type="cap1" bold colorName="grey5">
              {label}
            </Text>
            <Text>{value}</Text>
          </View>
        ))}
      </View>
      <Separator big />
      {Items.length > 1 && (
        <>
          <Text type="h4" role="heading" aria-level={2} style={{ padding: 16 }}>
            Mais itens desse pedido
          </Text>
          {Items.filter(item => item.TransactionPartnerID !== TransactionPartnerID).map(item => (
            <VoucherCard
              key={item.TransactionPartnerID}
              description={item.Description}
              partner={item.PartnerName}
              imgUrl={item.VoucherImage}
              onPress={() => navigation.navigate('VoucherDetail', { item, done: false, order })}
            />
          ))}
        </>
      )}
    </Page>
  );
}
