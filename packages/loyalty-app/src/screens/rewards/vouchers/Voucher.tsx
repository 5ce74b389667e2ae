import { View } from 'react-native';
import { formatToThousand } from '../../../core/formats';
import { formatNumber } from '../../../kit/formatNumber';
import { PartnerImages } from '../../../kit/PartnerImages';
import { Text } from '../../../kit/Text';

interface VoucherProps {
  prices: {
    /** What it is worth in money, where that is known */
    zoltPriceGroupReais?: number | string;
    /** What it costs in points */
    zoltPriceGroup: number;
  };
  /** In per cent; shown in place of the worth */
  discount?: number;
}

/** A voucher as a ticket */
export const Voucher = ({ prices, discount }: VoucherProps) => (
  <View style={{ height: 87, alignItems: 'center', justifyContent: 'center' }}>
    <PartnerImages.FrameTicket height={87} style={{ position: 'absolute' }} />
    <Text type="h3" bold>
      {discount ? `${discount}%` : formatNumber(Number(prices.zoltPriceGroupReais))}
    </Text>
    <Text>{`por ${formatToThousand(prices.zoltPriceGroup)} zolt`}</Text>
  </View>
);
