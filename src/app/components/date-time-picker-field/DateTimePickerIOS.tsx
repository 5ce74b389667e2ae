import DateTimePicker from '@react-native-community/datetimepicker';
import { clock } from '@zq-bc/ports';
import { useState } from 'react';
import type { FormFieldState } from '../form';
import {
  DatePickerBackgroundStyled,
  PickerFieldChevronStyled,
  PickerFieldStyled,
  PickerFieldValueStyled,
  PickerViewStyled,
  PickerWindowIOS,
} from '../picker-field';
import type { DateTimePickerFieldProps } from './dateText';

interface DateTimePickerIOSProps extends DateTimePickerFieldProps {
  formFieldConsumer?: FormFieldState | null;
  /** The date as the field shows it. */
  label: string;
  /** Where the wheel stands; now when there is none. */
  value?: Date;
  focus?: boolean;
  hasError?: boolean;
  accessibilityHint?: string;
}

/** A date field that opens the system's wheel at the bottom of the screen. The wheel reports every turn. */
export function DateTimePickerIOS(props: DateTimePickerIOSProps) {
  const { formFieldConsumer: field, label, value, mode, onValueChange, onBlur, disabled } = props;
  const { accessible, accessibilityLabel, accessibilityHint, testID, focus, hasError, borderWidth } = props;
  const [visible, setVisible] = useState(false);
  const [touched, setTouched] = useState(false);

  const turn = (isOpen: boolean) => {
    field?.onFocusChange(isOpen);
    setVisible(isOpen);
    if (!isOpen) onBlur?.();
  };
  const report = (date?: Date) => {
    setTouched(true);
    if (date) onValueChange?.(date);
  };
  const confirm = () => {
    if (!touched && field?.value) report(value);
    turn(false);
  };
  return (
    <PickerViewStyled {...{ disabled, focus, hasError, borderWidth }}>
      <PickerFieldStyled
        disabled={disabled}
        onPress={() => turn(!visible)}
        accessibilityValue={{ text: label }}
        {...{ accessible, accessibilityLabel, accessibilityHint, testID }}
      >
        <PickerFieldValueStyled disabled={disabled} numberOfLines={1}>
          {label}
        </PickerFieldValueStyled>
        <PickerFieldChevronStyled value="icon.atomic.chevronDown" />
      </PickerFieldStyled>
      <PickerWindowIOS
        accessibilityLabel={accessibilityLabel}
        visible={visible}
        onTapMask={() => turn(false)}
        onOk={confirm}
        onRequestClose={() => turn(false)}
      >
        <DatePickerBackgroundStyled>
          <DateTimePicker
            display="spinner"
            locale="pt-BR"
            style={{ marginRight: '33%' }}
            mode={mode}
            // biome-ignore lint/plugin: the wheel doesn't turn by itself
            value={value ?? clock.now()}
            minimumDate={props.minDateTime}
            maximumDate={props.maxDateTime}
            onValueChange={(_event, date) => report(date)}
          />
        </DatePickerBackgroundStyled>
      </PickerWindowIOS>
    </PickerViewStyled>
  );
}
