import type { GestureResponderEvent } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable, type TouchableProps } from '~/app/components/touchable';
import { styled } from '~/app/core/theme';

interface FloatImageButtonProps
  extends Pick<TouchableProps, 'accessibilityLabel' | 'testID' | 'accessible' | 'style'> {
  /** Path of the picture */
  value: string;
  onPress?: (event: GestureResponderEvent) => void;
  hasElevation?: boolean;
}

const Frame = styled(Touchable)<{ hasElevation?: boolean }>(
  ({ color, iconSize, spacing }, { hasElevation }) => ({
    width: iconSize.xLarge,
    height: iconSize.xLarge,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: spacing.small,
    borderRadius: spacing.xLarge,
    backgroundColor: color.white,
    boxShadow: hasElevation ? `0px 5px 5px ${color.grayXDark}4d` : undefined,
  }),
);

/** A round button that floats over a list or a map. */
export const FloatImageButton = ({ value, ...button }: FloatImageButtonProps) => (
  <Frame {...button}>
    <AssetImage value={value} size="xsmall" />
  </Frame>
);
