import { TAB_ROLE } from '@zq-bc/design-system';
import type { StyleProp, TextStyle } from 'react-native';
import { View } from 'react-native';
import { Text } from './Text';
import { Touchable, type TouchableProps } from './Touchable';
import { useThemeContext } from './theme';

export interface TabBarProps extends Omit<TouchableProps, 'disabled'> {
  text?: string;
  active?: boolean;
  disabled?: boolean;
  textStyle?: StyleProp<TextStyle>;
}

/** One segment of a switch between views; the screen puts them into a row with the role "tablist". */
export function TabBar({
  text,
  active = false,
  disabled = false,
  style,
  children: _children,
  textStyle: _textStyle,
  ...touchable
}: TabBarProps) {
  const { greys, brands, backgrounds } = useThemeContext().theme.colorsZolt;
  const textColor = disabled ? greys.grey4 : active ? brands.primaryDark : greys.grey5;
  return (
    <Touchable
      role={TAB_ROLE}
      aria-selected={active}
      {...touchable}
      disabled={disabled}
      style={[
        {
          width: '100%',
          minHeight: 64,
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: disabled ? greys.grey2 : backgrounds.lightDefault,
        },
        style,
      ]}
    >
      <Text bold={active} align="center" style={{ fontSize: 18, lineHeight: 20, color: textColor }}>
        {text}
      </Text>
      <View
        style={{
          position: 'absolute',
          bottom: 0,
          left: 0,
          right: 0,
          height: 4,
          backgroundColor: active && !disabled ? brands.primary : greys.grey2,
        }}
      />
    </Touchable>
  );
}
