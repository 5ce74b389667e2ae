/*
 * Draws one voucher as a bordered, pressable card: the exchange date on top, picture and
 * description below, then a dashed line and the status. It holds no state, and the space between
 * cards is left to the list.
 */
import { View } from 'react-native';
import { formatDate } from '../../core/formats';
import { getProductDetailStatusNotCart } from '../../core/productStatus';
import { ImageCustom } from '../../kit/ImageCustom';
import { KitIcon } from '../../kit/KitIcon';
import { Text } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { useThemeContext } from '../../kit/theme';

import { StatusLine } from './StatusLine';
import { VoucherCardSeparator } from './VoucherCardSeparator';

/**
 * Unlike VoucherCard, this one requires a status code, since its status line is drawn in every
 * case.
 */
interface VoucherCardNotCartProps {
  description?: string | null;
  imgUrl?: string | null;
  /**
   * Passed through formatDate before it is shown.
   */
  creationDate?: string;
  statusCode: string;
  /**
   * May be missing: the status line then still shows its icon, with no words beside it.
   */
  statusDescription?: string;
  onPress: () => void;
}

/** A reward that was exchanged by itself. */
export function VoucherCardNotCart({
  description,
  imgUrl,
  creationDate,
  statusCode,
  statusDescription,
  onPress,
}: VoucherCardNotCartProps) {
  const { greys } = useThemeContext().theme.colorsZolt;
  // With no date the text stays empty, but its element remains in the row, so that space-between
  // keeps the arrow on the right.
  const date = formatDate(creationDate);
  return (
    <Touchable
      onPress={onPress}
      style={{ gap: 16, padding: 16, borderWidth: 1, borderColor: greys.grey2, borderRadius: 8 }}
    >
      <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
        <Text type="body2" colorName="grey5">
          {date && `Realizado em ${date}`}
        </Text>
        <KitIcon source="chevron-right" size={20} color={greys.grey5} />
      </View>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
        <ImageCustom
          contentFit="contain"
          source={{ uri: imgUrl ?? undefined }}
          style={{ width: 58, height: 64, borderRadius: 6 }}
        />
        <Text style={{ flex: 1 }}>{description}</Text>
      </View>
      <VoucherCardSeparator />
      <StatusLine look={getProductDetailStatusNotCart(statusCode)} text={statusDescription} />
    </Touchable>
  );
}
