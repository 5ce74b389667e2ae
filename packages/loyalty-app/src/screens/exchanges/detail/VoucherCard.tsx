import { View } from 'react-native';
import { formatToThousand } from '../../../core/formats';
import { type ChosenOption, setVariantValuesText } from '../../../core/variantText';
import { ImageCustom } from '../../../kit/ImageCustom';
import { Text } from '../../../kit/Text';

interface VoucherCardProps {
  description?: string | null;
  partner?: string;
  imgUrl?: string | null;
  sku?: ChosenOption[];
  price: number;
}

/** The reward whose exchange is looked at. */
export function VoucherCard({ description, partner, imgUrl, sku, price }: VoucherCardProps) {
  const options = setVariantValuesText(sku);
  return (
    <View style={{ flex: 1, gap: 12 }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
        <ImageCustom
          contentFit="contain"
          source={{ uri: imgUrl ?? undefined }}
          style={{ width: 64, height: 40, borderRadius: 6 }}
        />
        <View style={{ flex: 1 }}>
          {partner && <Text type="cap1" colorName="grey5">{`Por ${partner}`}</Text>}
          <Text type="body2" numberOfLines={1}>
            {description}
          </Text>
        </View>
      </View>
      {Boolean(options) && (
        <Text type="body2" colorName="grey5">
          {options}
        </Text>
      )}
      <Text type="h3">{`${formatToThousand(price)} zolt`}</Text>
    </View>
  );
}
