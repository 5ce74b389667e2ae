import { BRAND_TOKENS } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Shimmer } from '~/app/components/shimmer';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { styled, useLargeText } from '~/app/core/theme';

interface CountTileProps {
  title: string;
  count: string | number;
  icon: string;
  iconGround: string;
  /** Shows the title already, and can't be pressed yet. */
  loading?: boolean;
  onPress: () => void;
}

/** What a customer has so many of, and the way there. */
export const CountTile = ({ title, count, icon, iconGround, loading, onPress }: CountTileProps) => (
  <Tile
    isLarge={useLargeText()}
    disabled={loading}
    accessibilityLabel={loading ? title : `${title}: ${count}`}
    onPress={onPress}
  >
    <Circle style={{ backgroundColor: iconGround }}>
      <AssetImage value={icon} type="white" height={18} />
    </Circle>
    <View style={{ flexGrow: 1, flexShrink: 1 }}>
      <Title>{title}</Title>
      {loading ? <Shimmer.Box width={80} height={24} /> : <Count>{count || '00'}</Count>}
    </View>
  </Tile>
);

const Tile = styled(Touchable)<{ isLarge: boolean }>(({ border, color, spacing }, { isLarge }) => ({
  flexGrow: 1,
  minHeight: 62,
  flexDirection: isLarge ? 'column' : 'row',
  alignItems: isLarge ? 'stretch' : 'center',
  gap: spacing.xSmall,
  paddingHorizontal: 6,
  borderWidth: 1,
  borderColor: BRAND_TOKENS.colorContentLightest,
  borderRadius: border.radiusLarge,
  backgroundColor: color.white,
}));
const Circle = styled(View)({
  width: 40,
  height: 40,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 20,
});
const Title = styledText('xSmall', 'medium');
const Count = styledText('medium', 'bold', ({ spacing }) => ({ marginTop: spacing.xSmall }));
