/*
 * Draws one touchable tile with an icon above a label and reports its index when pressed. Its
 * width and the size of its label both follow the width of the column, unless large text is on,
 * when the tile takes a full line.
 */
import { useColumn } from '@zq-bc/design-system';
import { type StyleProp, Text, type ViewStyle } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { hues, styled, useLargeText } from '~/app/core/theme';

interface TileProps {
  text: string;
  iconImg: string;
  iconColor: string;
  /**
   * Handed back unchanged to `onTouch`, so the parent can tell its tiles apart.
   */
  index: number;
  onTouch: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  accessible?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

/**
 * The largest size of the label. Narrow tiles go below it: a column of 320 gives a width of 96 and
 * a size of 12, and from a width of 112 on it stays at 14.
 */
const LABEL = 14;

/** A tile that explains something of the programme. */
export function ZoltHomeSuperiorTiles({
  text,
  iconImg,
  iconColor,
  index,
  onTouch,
  style,
  ...props
}: TileProps) {
  // Three tiles take 90% of the column, which leaves 10% for the gaps. The caller's `style` comes
  // later in the list and can override this width.
  const width = useColumn().width * 0.3;
  const isLarge = useLargeText();
  return (
    <Tile {...props} style={[{ width: isLarge ? '100%' : width }, style]} onPress={() => onTouch(index)}>
      <AssetImage value={iconImg} type={iconColor} height={24} fixedWidth />
      <Label numberOfLines={1} ellipsizeMode="clip" style={{ fontSize: Math.min(LABEL, width / 8) }}>
        {text}
      </Label>
    </Tile>
  );
}

const Tile = styled(Touchable)(({ color, cssShadow }) => ({
  minHeight: 72,
  alignItems: 'center',
  justifyContent: 'center',
  gap: 8,
  paddingVertical: 12,
  borderRadius: 4,
  backgroundColor: color.white,
  ...cssShadow.default.both,
}));
const Label = styled(Text)(({ fontFamily }) => ({
  color: hues.tileInk,
  fontFamily: fontFamily.primary.bold,
}));
