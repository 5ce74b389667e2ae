import { Picker } from '@react-native-picker/picker';
import { Platform, type StyleProp, type TextStyle } from 'react-native';
import { useTheme } from '~/app/core/theme';
import { inputValueCss } from '../typography';
import type { PickerItem, PickerValue } from './usePicker';

interface PickerSelectionProps {
  value: PickerValue | null;
  items: readonly PickerItem[];
  placeholder?: string;
  onValueChange: (value: PickerValue) => void;
  enabled?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
}

const isIOS = Platform.OS === 'ios';
/** The drop-down has neither frame nor arrow of its own: the field draws both around it. */
const dropDown = Platform.select<StyleProp<TextStyle>>({
  web: {
    appearance: 'none',
    borderWidth: 0,
    backgroundColor: 'transparent',
    minHeight: 48,
    width: '100%',
    paddingLeft: 16,
    paddingRight: 40,
  } as TextStyle,
  ios: { backgroundColor: 'white' },
});

/** Lists that begin with a blank entry on Android have that of the drop-down in its place. */
const hasValue = ({ value }: { value: PickerValue | null }) => value !== null && value !== '';

/** The system's picker. The drop-down begins with a blank entry, which can't be chosen. */
export function PickerSelection({
  value,
  items,
  placeholder,
  onValueChange,
  enabled = true,
  ...props
}: PickerSelectionProps) {
  const theme = useTheme();
  const { fontFamily, fontSize, color } = inputValueCss(theme);
  const isBlank = !isIOS && value === null;
  const chosen = items.find(item => item.value === value)?.label ?? placeholder;
  // Android reads nothing else of one that has a label.
  const accessibilityLabel =
    Platform.OS === 'android'
      ? [props.accessibilityLabel, chosen, props.accessibilityHint].filter(text => text?.trim()).join(', ')
      : props.accessibilityLabel;
  return (
    <Picker
      // A browser's drop-down is one by itself.
      accessibilityRole={Platform.OS === 'web' ? undefined : 'combobox'}
      {...props}
      accessibilityLabel={accessibilityLabel}
      aria-label={accessibilityLabel}
      mode="dropdown"
      enabled={enabled}
      selectedValue={value ?? ''}
      onValueChange={(chosen: PickerValue | null) => {
        if (chosen) onValueChange(chosen);
      }}
      style={[{ fontFamily, fontSize, color: isBlank ? theme.color.gray : color }, dropDown]}
    >
      {!isIOS && <Picker.Item key="empty-item" value="" label={placeholder ?? ''} />}
      {items.filter(hasValue).map(item => (
        <Picker.Item
          key={item.value}
          value={item.value}
          label={item.label}
          color={String(color)}
          fontFamily={fontFamily}
        />
      ))}
    </Picker>
  );
}
