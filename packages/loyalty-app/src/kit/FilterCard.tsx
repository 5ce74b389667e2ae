import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageCustom } from './ImageCustom';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { styled, ValuePx } from './theme';

export interface FilterCardProps {
  /** The picture's address. */
  image?: string;
  text?: string;
  /** There is no picture: `image` only keeps its place. */
  imageNotFound?: boolean;
  removeBackground?: boolean;
  /** The first word of the test id. */
  origin?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** A category or a filter of the rewards. */
export const FilterCard = ({
  image,
  text,
  imageNotFound = false,
  removeBackground = false,
  origin = '',
  style,
  onPress,
}: FilterCardProps) => (
  <Tile
    testID={`${origin} ${text}`}
    withPicture={Boolean(image)}
    removeBackground={removeBackground}
    style={style}
    onPress={onPress}
  >
    {image ? (
      <ImageCustom
        source={imageNotFound ? undefined : image}
        explore={imageNotFound}
        contentFit="contain"
        style={{ width: ValuePx(40), height: ValuePx(40) }}
      />
    ) : (
      <View style={{ width: ValuePx(15), height: ValuePx(15) }} />
    )}
    <Text bold>{text}</Text>
  </Tile>
);

const Tile = styled(Touchable)<{ withPicture: boolean; removeBackground: boolean }>(
  (theme, { withPicture, removeBackground }) => ({
    width: ValuePx(158),
    minHeight: ValuePx(withPicture ? 117 : 88),
    justifyContent: 'space-evenly',
    padding: 12,
    borderRadius: 6,
    backgroundColor: removeBackground ? undefined : theme.colorsZolt.greys.grey1,
  }),
);
