import { fieldNamed } from '@zq-bc/design-system';
import { TextInput as Field, type TextInputProps as FieldProps } from 'react-native';
import { bareInput } from '../../kit/bareInput';
import { formatNumber } from '../../kit/formatNumber';
import { textScaling, typeStyle } from '../../kit/Text';
import { useThemeContext } from '../../kit/theme';

const digitsOf = (text: string) => text.replace(/\D/g, '');
const forms = {
  'only-numbers': digitsOf,
  /** The digits are cents. */
  money: (text: string) => formatNumber(Number(digitsOf(text)) / 100),
};

interface TextInputProps extends Omit<FieldProps, 'onChange' | 'onChangeText'> {
  value: string;
  onChange?: (text: string) => void;
  bold?: boolean;
  color?: string;
  /** Shows and tells the text in the form that `type` names; else as it is typed. */
  mask?: boolean;
  type?: keyof typeof forms;
}

/** A large text that can be changed, without a frame */
export function TextInput({
  value,
  onChange,
  bold = false,
  color,
  mask = true,
  type = 'only-numbers',
  style,
  ...field
}: TextInputProps) {
  const { theme } = useThemeContext();
  const write = (text: string) => (mask ? forms[type](text) : text);
  const text = write(value);
  return (
    <Field
      {...textScaling}
      {...field}
      {...fieldNamed(field.accessibilityLabel, { ...field, value: text })}
      value={text}
      onChangeText={text => onChange?.(write(text))}
      style={[
        bareInput,
        {
          fontFamily: bold ? theme.fontsZolt.bold : theme.fontsZolt.regular,
          color: color ?? theme.colorsZolt.brands.secondary,
          ...typeStyle(theme, 'h2'),
        },
        style,
      ]}
    />
  );
}
