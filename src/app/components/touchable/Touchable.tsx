import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { Container } from '~/app/core/container';
import { LogService } from '~/app/core/logging';
import { styled, useTheme } from '~/app/core/theme';

export interface TouchableProps extends PressableProps {
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  /** What the monitoring counts its taps under, from `LogService.getActionName`. */
  actionName?: string;
}

/** An area that dims while it is pressed. */
export function Touchable({ activeOpacity, style, actionName, onPress, ...props }: TouchableProps) {
  const { opacity } = useTheme();
  const countedPress: typeof onPress = event => {
    if (actionName) Container.get(LogService).countTap(actionName);
    onPress?.(event);
  };
  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      onPress={onPress && countedPress}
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
