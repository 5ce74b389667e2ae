import { useRef } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { type IconSource, KitIcon } from './KitIcon';
import { Text } from './Text';
import { hitSlopFor } from './Touchable';
import { useThemeContext, ValuePx } from './theme';

export interface LinkProps extends Omit<PressableProps, 'children' | 'disabled' | 'style'> {
  text?: string;
  /** The label where `text` is absent. */
  children?: string;
  /** Called as soon as a touch begins. */
  onPress?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  loading?: boolean;
  cancelButton?: boolean;
  /** The look within a text: the label and `icon`, underlined while pressed. */
  iconRight?: boolean;
  icon?: IconSource;
  size?: number;
  iconStyle?: StyleProp<TextStyle>;
  /** Its background is also what shows while the link is pressed. */
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Keyboards and screen readers press without a touch; a press that comes right after one belongs to it. */
function useTouchStart(onPress: LinkProps['onPress']) {
  const touchEnd = useRef(0);
  return {
    onPressIn: (event: GestureResponderEvent) => {
      // A browser's keys begin a press too, and end it.
      if ('key' in event.nativeEvent) return;
      touchEnd.current = Number.POSITIVE_INFINITY;
      onPress?.(event);
    },
    onPressOut: () => {
      touchEnd.current = Date.now();
    },
    // Or a browser would go on to click what has opened beneath the finger.
    onTouchEnd: (event: GestureResponderEvent) => event.preventDefault(),
    onPress: (event: GestureResponderEvent) => {
      if (Date.now() - touchEnd.current > 500) onPress?.(event);
    },
  };
}

export function Link({
  text,
  children,
  onPress,
  disabled = false,
  loading = false,
  cancelButton = false,
  iconRight = false,
  icon,
  size,
  iconStyle,
  buttonStyle,
  textStyle,
  ...pressable
}: LinkProps) {
  const { brands, greys, status, backgrounds, dividersBorders } = useThemeContext().theme.colorsZolt;
  const touchStart = useTouchStart(onPress);
  const height = ValuePx(cancelButton ? 40 : 42);
  const color = disabled ? greys.grey5 : brands.secondary;
  const restingColor = disabled ? greys.grey2 : cancelButton ? backgrounds.lightDefault : 'transparent';
  const pressedColor = buttonStyle ? StyleSheet.flatten(buttonStyle)?.backgroundColor : brands.primary;

  return (
    <Pressable
      role="link"
      hitSlop={hitSlopFor(height)}
      disabled={disabled || loading}
      {...touchStart}
      {...pressable}
      style={({ pressed }) => [
        { minHeight: height, flexDirection: 'row', alignItems: 'center', borderRadius: 35 },
        cancelButton
          ? { justifyContent: 'center', borderWidth: 2, borderColor: dividersBorders.inputBorder }
          : { width: '100%' },
        { backgroundColor: iconRight ? 'transparent' : restingColor },
        buttonStyle,
        pressed && !iconRight && pressedColor !== undefined && { backgroundColor: pressedColor },
      ]}
    >
      {({ pressed }) => (
        <>
          <Text
            bold
            align="center"
            type="buttonLine"
            style={[
              {
                flexShrink: 1,
                color: cancelButton && !disabled ? status.error : color,
                textDecorationLine: pressed && iconRight ? 'underline' : 'none',
              },
              textStyle,
            ]}
          >
            {text ?? children}
          </Text>
          {iconRight && icon && (
            <KitIcon
              source={icon}
              size={size}
              color={color}
              style={[{ marginLeft: 4, marginRight: -4 }, iconStyle]}
            />
          )}
        </>
      )}
    </Pressable>
  );
}
