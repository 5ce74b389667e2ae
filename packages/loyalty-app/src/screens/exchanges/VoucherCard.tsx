/*
 * Draws one reward as a pressable row with picture, partner, description and status, and closes it
 * with a separator. It holds no state: the list decides which card carries the order's number and
 * which one ends the order. Together these two make several cards read as one order.
 */
import { View } from 'react-native';
import { getProductDetailStatus } from '../../core/productStatus';
import { ImageCustom } from '../../kit/ImageCustom';
import { KitIcon } from '../../kit/KitIcon';
import { Separator } from '../../kit/Separator';
import { Text } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { useThemeContext } from '../../kit/theme';
import { StatusLine } from './StatusLine';

/**
 * Everything is optional, and a missing value leaves out its text or its block.
 */
export interface VoucherCardProps {
  /**
   * Cut after two lines, so that a long text does not stretch the card.
   */
  description?: string | null;
  partner?: string;
  /**
   * Null is turned into undefined before it reaches the picture's source.
   */
  imgUrl?: string | null;
  /** Stands above the first reward of an order. */
  orderCode?: string;
  /**
   * Chooses icon and colours of the status line, which appears only if statusDescription is there
   * too.
   */
  statusCode?: string;
  statusDescription?: string;
  /**
   * True draws the big separator, false an inset thin one. In an order of three rewards, the cards
   * at index 0 and 1 get the thin line and index 2 the big one.
   */
  lastItem?: boolean;
  onPress?: () => void;
}

/** One reward of an order. */
export function VoucherCard({
  description,
  partner,
  imgUrl,
  orderCode,
  statusCode,
  statusDescription,
  lastItem = false,
  onPress,
}: VoucherCardProps) {
  const { greys } = useThemeContext().theme.colorsZolt;
  return (
    <Touchable onPress={onPress}>
      <View style={{ gap: 16, padding: 16 }}>
        {orderCode && (
          <Text type="body2" colorName="grey5">
            {`Pedido nº ${orderCode}`}
          </Text>
        )}
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
          <ImageCustom
            contentFit="contain"
            source={{ uri: imgUrl ?? undefined }}
            style={{ width: 64, height: 40, borderRadius: 6 }}
          />
          <View style={{ flex: 1 }}>
            <Text type="cap1" colorName="grey5">
              {partner && `Por ${partner}`}
            </Text>
            <Text type="body2" numberOfLines={2}>
              {description}
            </Text>
          </View>
          <KitIcon source="chevron-right" size={20} color={greys.grey5} />
        </View>
        {statusCode && statusDescription && (
          <StatusLine look={getProductDetailStatus(statusCode)} text={statusDescription} />
        )}
      </View>
      {lastItem ? (
        <Separator big />
      ) : (
        <View style={{ paddingHorizontal: 16 }}>
          <Separator />
        </View>
      )}
    </Touchable>
  );
}
