import { Animated, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { type IconSource, KitIcon } from './KitIcon';
import { Text } from './Text';
import { hitSlopFor, Touchable, type TouchableProps } from './Touchable';
import { type BrandColorName, useThemeContext, ValuePx } from './theme';
import { useLoop } from './useLoop';

export interface ButtonProps extends Omit<TouchableProps, 'children' | 'disabled'> {
  text?: string;
  /** The label where `text` is absent. */
  children?: string;
  disabled?: boolean;
  loading?: boolean;
  small?: boolean;
  cancelButton?: boolean;
  buttonBackgroundColor?: BrandColorName;
  textStyle?: StyleProp<TextStyle>;
  iconSource?: IconSource;
  iconLeft?: boolean;
  iconRight?: boolean;
  iconRightStyle?: StyleProp<ViewStyle>;
  iconColor?: string;
  removePadding?: boolean;
}

const heightIsSmall = (cancelButton: boolean, small: boolean) => {
  if (cancelButton) return small ? 30 : 40;
  return small ? 32 : 48;
};

export function Button({
  text,
  children,
  disabled = false,
  loading = false,
  small = false,
  cancelButton = false,
  buttonBackgroundColor,
  style,
  textStyle,
  iconSource,
  iconLeft = false,
  iconRight = false,
  iconRightStyle,
  iconColor,
  removePadding = false,
  ...touchable
}: ButtonProps) {
  const { colorsZolt } = useThemeContext().theme;
  const { brands, greys, status, backgrounds, dividersBorders } = colorsZolt;
  const color = iconColor ?? brands.secondary;
  const height = ValuePx(heightIsSmall(cancelButton, small));
  const icon = iconSource && <KitIcon source={iconSource} size={ValuePx(small ? 16 : 20)} color={color} />;
  const labelColor = cancelButton ? status.error : disabled ? greys.grey5 : brands.secondary;

  return (
    <Touchable
      aria-busy={loading}
      hitSlop={hitSlopFor(height)}
      {...touchable}
      disabled={disabled || loading}
      style={[
        {
          width: '100%',
          minHeight: height,
          justifyContent: 'center',
          paddingHorizontal: removePadding ? 0 : ValuePx(16),
          borderRadius: ValuePx(35),
          backgroundColor: buttonBackgroundColor ? brands[buttonBackgroundColor] : brands.primary,
        },
        cancelButton && {
          borderWidth: 2,
          borderColor: dividersBorders.inputBorder,
          backgroundColor: backgrounds.lightDefault,
        },
        style,
        disabled && { backgroundColor: greys.grey2 },
      ]}
    >
      <View style={{ width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' }}>
        {loading && <Spinner size={ValuePx(small ? 20 : 24)} color={color} />}
        {!loading && iconLeft && (
          <View style={{ marginLeft: -15, marginRight: 15, marginTop: small ? 2 : 0 }}>{icon}</View>
        )}
        <Text
          bold
          align="center"
          type={small ? 'body2' : 'body1'}
          style={[
            { flexShrink: 1, color: labelColor },
            textStyle,
            disabled && !loading && { color: greys.grey5 },
          ]}
        >
          {text ?? children}
        </Text>
        {!loading && iconRight && (
          <View style={[{ marginLeft: 15, marginRight: -15, marginTop: small ? 3 : 0 }, iconRightStyle]}>
            {icon}
          </View>
        )}
      </View>
    </Touchable>
  );
}

function Spinner({ size, color }: { size: number; color: string }) {
  const turn = useLoop(true, { duration: 2000 });
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={{ marginRight: 8, transform: [{ rotate }] }}>
      <KitIcon source="spinner" size={size} color={color} />
    </Animated.View>
  );
}
