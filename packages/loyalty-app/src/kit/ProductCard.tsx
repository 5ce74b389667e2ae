/*
 * Draws a reward as a single press target: picture, name, price and an optional promotional stamp.
 * A few values worked out at the start (available or not, stamp, earlier price) steer both the
 * visible parts and the label for screen readers, so the two agree. An unavailable reward loses
 * its prices in both and is still pressable, since onPress doesn't depend on availability.
 */
import { type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';
import { formatToThousand } from '../core/formats';
import { ImageCustom } from './ImageCustom';
import { PRESS_HINT } from './pressHint';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { styled, useThemeContext, ValuePx } from './theme';

export interface ProductCardProps {
  name?: string;
  /** In points. */
  price?: number | string;
  /** What the reward cost before a sale. */
  oldPrice?: number | string;
  /** Only `false` marks the reward as unavailable. */
  availability?: unknown;
  /**
   * An empty string counts as no picture, and ImageCustom then gets an undefined source instead of
   * an empty address.
   */
  imageUrl?: string;
  imageStyle?: StyleProp<ImageStyle>;
  /** The variant for two columns. */
  big?: boolean;
  /**
   * Has an effect only together with a promotionalText that isn't empty.
   */
  promotional?: boolean;
  promotionalText?: string;
  /**
   * When missing or empty, the theme's success colour is used. The text colour falls back to a
   * dark grey in the same way.
   */
  promotionalContainerColor?: string;
  promotionalTextColor?: string;
  /** "Página 1 de 3" */
  accessibilityPagination?: string;
  /** The first words of the test id. */
  origin?: string;
  /**
   * Used only in the test id: origin "home", index 0 and name "Caneca" give "home 0 Caneca".
   */
  index?: number;
  partner?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** Each part stands on a line of its own, with the indent that screen readers are used to. */
const spoken = (parts: (string | undefined)[]) =>
  ['', ...parts.map(part => part ?? ''), ''].join(`\n${' '.repeat(8)}`);

/** A reward and what it costs. */
export function ProductCard({
  name = '',
  price,
  oldPrice,
  availability,
  imageUrl,
  imageStyle,
  big = false,
  promotional = false,
  promotionalText,
  promotionalContainerColor,
  promotionalTextColor,
  accessibilityPagination,
  origin = '',
  index = 0,
  style,
  onPress,
}: ProductCardProps) {
  const { colorsZolt } = useThemeContext().theme;
  // The comparison is strict, so undefined, null and 0 leave the reward available.
  const isAvailable = availability !== false;
  // Holds the text itself and not just true, so it can be spoken as well as tested.
  const stamp = promotional && promotionalText;
  // Doesn't compare the two prices, so a caller should pass oldPrice only for a real reduction.
  // The number 0 counts as no earlier price.
  const wasDearer = isAvailable && Boolean(oldPrice);
  // Serves the spoken label, with the numbers as they came in: 1200 and 900 give "De 1200 zolt por
  // 900 zolt". The visible prices go through formatToThousand instead.
  const priceText = wasDearer ? `De ${oldPrice} zolt por ${price} zolt` : `${price ?? ''} zolt`;

  // The label keeps five parts in a fixed order. A missing one becomes an empty line, so those
  // after it don't move up.
  return (
    <Card
      testID={`${origin} ${index} ${name}`}
      accessibilityLabel={spoken([
        isAvailable ? 'Prêmio disponível' : 'Prêmio indisponível',
        stamp || '',
        name,
        isAvailable ? priceText : '',
        accessibilityPagination,
      ])}
      accessibilityHint={PRESS_HINT}
      style={style}
      onPress={() => onPress?.()}
    >
      <ImageCustom
        explore
        contentFit="contain"
        source={imageUrl ? { uri: imageUrl } : undefined}
        style={[{ width: '100%', height: ValuePx(95) }, imageStyle]}
      />
      <Words big={big}>
        <Text type="cap2" numberOfLines={3}>
          {name}
        </Text>
        <View>
          {wasDearer && (
            <Text type="cap2" colorName="grey5" style={{ textDecorationLine: 'line-through' }}>
              {formatToThousand(oldPrice)} zolt
            </Text>
          )}
          {isAvailable ? (
            <Text type={big ? 'headline' : 'body1'} bold colorName="secondary">
              {[price !== undefined && formatToThousand(price), 'zolt'].filter(Boolean).join(' ')}
            </Text>
          ) : (
            <Text type="body1" bold colorName="grey5">
              Indisponível
            </Text>
          )}
        </View>
      </Words>
      {stamp && (
        <Stamp style={{ backgroundColor: promotionalContainerColor || colorsZolt.status.success }}>
          <Text
            type="promo"
            bold
            numberOfLines={1}
            style={{ color: promotionalTextColor || colorsZolt.greys.grey8 }}
          >
            {promotionalText}
          </Text>
        </Stamp>
      )}
    </Card>
  );
}

/**
 * The hidden overflow clips picture and stamp to the rounded corners. The height is only a
 * minimum, so longer text can make the card taller.
 */
const Card = styled(Touchable)(theme => ({
  width: ValuePx(156),
  minHeight: ValuePx(248),
  overflow: 'hidden',
  borderWidth: 1,
  borderColor: theme.colorsZolt.greys.grey2,
  borderRadius: ValuePx(8),
  backgroundColor: theme.colorsZolt.backgrounds.lightDefault,
}));

/**
 * Grows into the height left under the picture and pushes name and price apart. The price thus
 * sits at the bottom, in line with its neighbours when the cards are equally tall.
 */
const Words = styled(View)<{ big: boolean }>((_, { big }) => ({
  flexGrow: 1,
  justifyContent: 'space-between',
  gap: ValuePx(8),
  padding: ValuePx(big ? 12 : 8),
}));

/**
 * The width limit works with the single line of text: a long promotion is cut short instead of
 * running across the whole card.
 */
const Stamp = styled(View)({
  position: 'absolute',
  top: 0,
  right: 0,
  minHeight: ValuePx(23),
  maxWidth: '80%',
  justifyContent: 'center',
  paddingHorizontal: ValuePx(8),
  borderTopRightRadius: ValuePx(8),
  borderBottomLeftRadius: ValuePx(8),
});
