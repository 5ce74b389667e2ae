/*
 * Draws one suggested reward as a tappable row: picture on the left, then up to two lines of
 * description, the old price if there is one, and the price to pay. It fetches nothing and
 * compares no prices. The caller decides which price is current and whether an old one is passed,
 * and the card only formats what it is given.
 */
import { View } from 'react-native';
import { formatToThousand, getImageUrl } from '../../../core/formats';
import { ImageCustom } from '../../../kit/ImageCustom';
import { Text } from '../../../kit/Text';
import { Touchable } from '../../../kit/Touchable';
import { useThemeContext } from '../../../kit/theme';
import { useApiConfig } from '../../../providers/ApiConfigProvider';

type Price = number | string | null;

interface SugestionCardProps {
  description: string;
  price: Price;
  /**
   * Struck through above the price when Number() turns it into something other than 0 or NaN. So
   * "1200" is shown, while undefined, null, 0 and "0" leave the line out.
   */
  oldPrice?: Price;
  /** An address, or a path on the site of the programme's pictures */
  image: string | null;
  onPress: () => void;
}

/** A reward that may be what the member is typing */
export function SugestionCard({ description, price, oldPrice, image, onPress }: SugestionCardProps) {
  // Goes to getImageUrl along with the image, which may be a mere path.
  const { productsUrl } = useApiConfig().config;
  const { greys } = useThemeContext().theme.colorsZolt;
  return (
    <Touchable
      onPress={onPress}
      style={{
        minHeight: 94,
        flexDirection: 'row',
        alignItems: 'center',
        gap: 16,
        paddingHorizontal: 16,
        paddingVertical: 8,
        borderBottomWidth: 1,
        borderColor: greys.grey2,
      }}
    >
      <ImageCustom
        explore
        contentFit="contain"
        source={{ uri: getImageUrl(productsUrl, image) }}
        style={{ width: 78, height: 78 }}
      />
      <View style={{ flex: 1 }}>
        <Text type="cap1" bold numberOfLines={2}>
          {description}
        </Text>
        {Boolean(Number(oldPrice)) && (
          <Text
            type="cap2"
            colorName="grey5"
            numberOfLines={2}
            style={{ textDecorationLine: 'line-through' }}
          >
            {`${formatToThousand(oldPrice)} zolt`}
          </Text>
        )}
        <Text type="body2" bold numberOfLines={2}>
          {`${formatToThousand(price)} zolt`}
        </Text>
      </View>
    </Touchable>
  );
}
