/*
 * Shows one product with its picture, seller, name, variant, quantity and cost, followed by a
 * separator unless it is the last. It only formats what it is given: points go through
 * formatToThousand, the money part through formatNumber, and neither affects the other.
 */
import { View } from 'react-native';
import { formatToThousand } from '../core/formats';
import { formatNumber } from './formatNumber';
import { ImageCustom } from './ImageCustom';
import { Separator } from './Separator';
import { Text } from './Text';
import { styled, ValuePx } from './theme';

export interface ProductItemProps {
  /**
   * An empty string is treated like a missing one, so ImageCustom gets no source.
   */
  imgUrl?: string;
  seller?: string;
  displayName?: string;
  variantText?: string;
  /**
   * Only printed. The amount isn't multiplied by it: a quantity of 2 with an amount of 500 shows
   * 500, so the caller passes the figure that should be read for the line.
   */
  quantity?: number;
  /** In points. */
  amount?: number | string;
  /** The part that is paid in money. */
  cash?: number;
  /**
   * Left at false, a separator follows, so a list sets it on its final entry to avoid a line at
   * the end.
   */
  lastItem?: boolean;
}

/** One line of an order or a bag. */
export function ProductItem({
  imgUrl,
  seller,
  displayName,
  variantText,
  quantity,
  amount,
  cash = 0,
  lastItem = false,
}: ProductItemProps) {
  // A fragment keeps the separator outside the View with the side margins, so those margins don't
  // narrow it.
  return (
    <>
      <View style={{ marginHorizontal: ValuePx(16), marginBottom: 16 }}>
        <Row>
          <ImageCustom
            contentFit="contain"
            source={imgUrl ? { uri: imgUrl } : undefined}
            style={{ width: 64, height: 40, borderRadius: 8, marginHorizontal: 16 }}
          />
          <View style={{ flex: 1 }}>
            <Text type="cap1" colorName="grey5">
              Por {seller}
            </Text>
            <Text numberOfLines={2} style={{ fontSize: 16, lineHeight: 24 }}>
              {displayName}
            </Text>
          </View>
        </Row>
        <Text type="body2" colorName="grey5">
          {variantText}
        </Text>
        <Amounts>
          <Text type="body2" bold colorName="grey5">
            Quantidade: {quantity}
          </Text>
          <Text type="h3">{formatToThousand(amount)} zolt</Text>
        </Amounts>
        {cash > 0 && (
          <Text align="right" style={{ marginLeft: 16 }}>
            +{formatNumber(cash)}
          </Text>
        )}
      </View>
      {!lastItem && <Separator />}
    </>
  );
}

const Row = styled(View)(theme => ({
  width: '100%',
  flexDirection: 'row',
  alignItems: 'center',
  marginTop: 12,
  borderRadius: 8,
  backgroundColor: theme.colorsZolt.backgrounds.lightDefault,
}));
/**
 * Wrapping lets the points drop below the quantity when both don't fit side by side, as with a
 * large font.
 */
const Amounts = styled(View)({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  marginTop: 10,
});
