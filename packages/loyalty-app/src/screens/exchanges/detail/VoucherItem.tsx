import { View } from 'react-native';
import { formatDate } from '../../../core/formats';
import { setVariantValuesText } from '../../../core/variantText';
import { ImageCustom } from '../../../kit/ImageCustom';
import { Tag } from '../../../kit/Tag';
import { Text } from '../../../kit/Text';
import { ValuePx } from '../../../kit/theme';
import type { Voucher, VoucherSku } from '../../../providers/MemberVoucherProvider';
import type { OrderItem } from '../../../providers/OrderProvider';

interface ItemProps {
  imgUrl?: string | null;
  seller?: string;
  description?: string | null;
}

const Item = ({ imgUrl, seller, description }: ItemProps) => (
  <View style={{ flexDirection: 'row', alignItems: 'center' }}>
    <ImageCustom
      contentFit="contain"
      source={{ uri: imgUrl ?? undefined }}
      style={{ width: ValuePx(102), height: ValuePx(112), borderRadius: 4, marginLeft: 16 }}
    />
    <View style={{ flex: 1, marginHorizontal: 16 }}>
      {seller && (
        <View style={{ width: ValuePx(126), marginBottom: 8 }}>
          <Tag small text={seller} />
        </View>
      )}
      <Text align="left">{description}</Text>
    </View>
  </View>
);

interface VoucherItemProps {
  /** One of an order names its partner itself; for one that was exchanged alone, its SKU does. */
  data: OrderItem | Voucher;
  sku?: Partial<VoucherSku>;
}

/** An exchanged reward with its day and what was chosen of it. */
export function VoucherItem({ data, sku }: VoucherItemProps) {
  const options = setVariantValuesText(sku?.productVariantOptions);
  const isInOrder = 'PartnerName' in data;
  return (
    <View style={{ gap: 16, paddingVertical: 16 }}>
      <Text colorName="grey5" align="left" style={{ paddingHorizontal: 16 }}>
        {`Pedido realizado em: ${formatDate(data.CreationDate)}`}
      </Text>
      <Item
        imgUrl={isInOrder ? data.VoucherImage : data.VoucherImage_c}
        seller={isInOrder ? data.PartnerName : sku?.seller}
        description={data.Description}
      />
      {Boolean(options) && (
        <Text align="left" style={{ marginHorizontal: 16, maxWidth: ValuePx(400) }}>
          {options}
        </Text>
      )}
    </View>
  );
}
