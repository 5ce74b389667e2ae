import { Image } from 'expo-image';
import { View } from 'react-native';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { styled, ValuePx } from './theme';

export interface BrandCategoryProps {
  /** The picture's address. */
  image?: string;
  /** The address of a drawing, which wins over `image`. */
  SVG?: string;
  description?: string;
  onPress?: () => void;
}

/** A category as a round picture and its name; nothing when it lacks either. */
export function BrandCategory({ image, SVG, description, onPress }: BrandCategoryProps) {
  const source = SVG || image;
  if (!description || !source) return null;
  return (
    <Touchable style={{ maxWidth: ValuePx(120), alignItems: 'center' }} onPress={onPress}>
      <Disc>
        <Image
          source={source}
          contentFit="contain"
          accessibilityLabel=""
          style={{ width: ValuePx(56), height: ValuePx(56) }}
        />
      </Disc>
      <Text type="cap1" bold align="center" numberOfLines={2}>
        {description}
      </Text>
    </Touchable>
  );
}

const Disc = styled(View)(theme => ({
  width: ValuePx(74),
  height: ValuePx(74),
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: ValuePx(74),
  backgroundColor: theme.colorsZolt.greys.grey1,
}));
