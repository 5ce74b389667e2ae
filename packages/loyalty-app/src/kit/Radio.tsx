import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useChoiceColor } from './Checkbox';
import { Touchable, type TouchableProps } from './Touchable';

export interface RadioProps extends Omit<TouchableProps, 'disabled' | 'style'> {
  checked?: boolean;
  disabled?: boolean;
  radioOuterStyle?: StyleProp<ViewStyle>;
  radioInnerStyle?: StyleProp<ViewStyle>;
}

/** A ring, and beside it what it stands for. */
export function Radio({
  checked = false,
  disabled = false,
  radioOuterStyle,
  radioInnerStyle,
  children,
  ...touchable
}: RadioProps) {
  const color = useChoiceColor(checked, disabled);
  return (
    <Touchable
      hitSlop={12}
      {...touchable}
      role="radio"
      aria-checked={checked}
      disabled={disabled}
      style={{ flexDirection: 'row', alignItems: 'center' }}
    >
      <View style={[ring, { borderColor: color }, radioOuterStyle]}>
        {checked && <View style={[dot, { backgroundColor: color }, radioInnerStyle]} />}
      </View>
      {children}
    </Touchable>
  );
}

const ring = {
  width: 20,
  height: 20,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 2,
  borderRadius: 20,
} as const;

const dot = { width: 12, height: 12, borderRadius: 20 };
