import { type StyleProp, View, type ViewStyle } from 'react-native';
import { KitIcon } from './KitIcon';
import { Touchable, type TouchableProps } from './Touchable';
import { useThemeContext } from './theme';

export interface CheckboxProps extends Omit<TouchableProps, 'children' | 'disabled'> {
  checked?: boolean;
  disabled?: boolean;
  /** Of the box. */
  borderStyle?: StyleProp<ViewStyle>;
  /** Of what fills it. */
  style?: StyleProp<ViewStyle>;
}

/** The colour of a control that is on, off or out of reach. */
export function useChoiceColor(checked: boolean, disabled: boolean) {
  const { greys, brands } = useThemeContext().theme.colorsZolt;
  if (disabled) return greys.grey2;
  return checked ? brands.primary : greys.grey4;
}

export function Checkbox({
  checked = false,
  disabled = false,
  borderStyle,
  style,
  ...touchable
}: CheckboxProps) {
  const color = useChoiceColor(checked, disabled);
  return (
    <Touchable
      hitSlop={12}
      {...touchable}
      role="checkbox"
      aria-checked={checked}
      disabled={disabled}
      style={[
        {
          width: 20,
          height: 20,
          alignItems: 'center',
          justifyContent: 'center',
          borderWidth: 2,
          borderRadius: 4,
          borderColor: color,
        },
        borderStyle,
      ]}
    >
      {checked && (
        <View
          style={[
            {
              width: '100%',
              height: '100%',
              alignItems: 'center',
              justifyContent: 'center',
              backgroundColor: color,
            },
            style,
          ]}
        >
          <KitIcon source="check" size={15} color="#FFF" />
        </View>
      )}
    </Touchable>
  );
}
