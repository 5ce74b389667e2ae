import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { styled, useTheme } from '~/app/core/theme';

export interface TouchableProps extends PressableProps {
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
}

/** An area that dims while it is pressed. */
export function Touchable({ activeOpacity, style, ...props }: TouchableProps) {
  const { opacity } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      style={({ pressed }) => [style, pressed && { opacity: activeOpacity ?? opacity.active }]}
    />
  );
}

export const TouchableOpacityStyled = Touchable;

/** A touch target around an icon, large enough for a finger. */
export const TouchableOpacityIcon = styled(Touchable)({
  minWidth: 44,
  minHeight: 44,
  alignItems: 'center',
  justifyContent: 'center',
});
