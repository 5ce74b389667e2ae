import { Icon, TextField, type TextFieldProps } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Inert } from '~/app/components/inert';
import { Touchable } from '~/app/components/touchable';
import { styled } from '~/app/core/theme';

interface TextFieldWithoutKeyboardProps extends Omit<TextFieldProps, 'onPress'> {
  label: string;
  /** Also called where the field looks disabled. */
  onPress?: () => void;
  /** Shows that there is something to choose from. */
  isSelect?: boolean;
}

/** A field whose value is chosen elsewhere. */
export const TextFieldWithoutKeyboard = ({
  onPress,
  isSelect,
  label,
  value,
  initialValue = '',
  ...field
}: TextFieldWithoutKeyboardProps) => (
  <Touchable accessibilityLabel={[label, value || initialValue].filter(Boolean).join(': ')} onPress={onPress}>
    <Inert>
      <View style={{ marginTop: 5 }}>
        <TextField
          fullWidth
          showSoftInputOnFocus={false}
          label={label}
          value={value ?? initialValue}
          {...field}
        />
      </View>
      {isSelect && (
        <Chevron>
          <Icon symbol="zqicon-chevron-down" size="medium" colorName="colorContent500" />
        </Chevron>
      )}
    </Inert>
  </Touchable>
);

const Chevron = styled(View)({ position: 'absolute', right: 7, top: 17 });
