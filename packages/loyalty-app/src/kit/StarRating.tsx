import { Text, View } from 'react-native';
import { formatedDecimalValue } from './formatedDecimalValue';
import { type IconName, KitIcon } from './KitIcon';
import { textScaling } from './Text';
import { Touchable } from './Touchable';
import { useThemeContext } from './theme';

export interface StarRatingProps<Precision = unknown> {
  ratingValue: number;
  maxStars?: number;
  size?: number;
  disabled?: boolean;
  /** Gets the number of the pressed star, and `precisionNumber` as it is. */
  onPress?: (star: number, precisionNumber?: Precision) => void;
  precisionNumber?: Precision;
}

/** Any fraction of a star shows as half of one. */
function iconOf(star: number, rating: number): IconName {
  if (rating >= star) return 'star';
  return rating > 0 && Math.ceil(rating) === star ? 'star-half-alt' : 'star-outline';
}

export function StarRating<Precision>({
  ratingValue,
  maxStars,
  size = 30,
  disabled = false,
  onPress,
  precisionNumber,
}: StarRatingProps<Precision>) {
  const { greys, brands } = useThemeContext().theme.colorsZolt;
  const count = maxStars || 5;
  const score = formatedDecimalValue(ratingValue);
  const isPicture = { accessible: true, role: 'img', 'aria-label': `${score} de ${count}` } as const;
  return (
    <View
      {...(!onPress && isPicture)}
      style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center' }}
    >
      {Array.from({ length: count }, (_, index) => index + 1).map(star => {
        const icon = iconOf(star, ratingValue);
        const color = icon === 'star-outline' ? greys.grey5 : brands.primary;
        return (
          <Touchable
            key={star}
            accessibilityLabel={star === 1 ? '1 estrela' : `${star} estrelas`}
            disabled={disabled || !onPress}
            style={{ alignItems: 'center', marginRight: 5 }}
            onPress={() => onPress?.(star, precisionNumber)}
          >
            <KitIcon source={icon} size={size} color={disabled ? greys.grey3 : color} />
          </Touchable>
        );
      })}
      {ratingValue !== 0 && (
        <Text {...textScaling} style={{ color: greys.grey5 }}>
          {score}
        </Text>
      )}
    </View>
  );
}
