import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { clock } from '@zq-bc/ports';
import { use } from 'react';
import { Platform } from 'react-native';
import { FieldLabelContext, FieldNoteContext, FormFieldContext } from '../form';
import {
  PickerFieldChevronStyled,
  PickerFieldStyled,
  PickerFieldValueStyled,
  PickerViewStyled,
} from '../picker-field';
import { DateTimePickerIOS } from './DateTimePickerIOS';
import { type DateTimePickerFieldProps, dateText, toDate } from './dateText';

/** A date or a time of day, held as a `Date` by the form field around it. */
export function DateTimePickerField({ mode = 'date', onValueChange, ...props }: DateTimePickerFieldProps) {
  const field = use(FormFieldContext);
  const accessibilityLabel = props.accessibilityLabel ?? use(FieldLabelContext);
  const accessibilityHint = use(FieldNoteContext).text;
  const value = toDate(field?.value);
  const label = dateText(value, mode);
  const look = {
    disabled: field?.editable === undefined ? props.disabled : !field.editable,
    hasError: Boolean(field?.errors.length),
    focus: field?.focus,
    borderWidth: props.borderWidth,
  };
  const accept = (date: Date) => {
    onValueChange?.(date);
    field?.onValueChange(date);
  };

  if (Platform.OS === 'ios') {
    return (
      <DateTimePickerIOS
        {...props}
        {...look}
        {...{ mode, value, label, accessibilityLabel, accessibilityHint }}
        formFieldConsumer={field}
        onValueChange={accept}
      />
    );
  }
  const close = () => {
    field?.onFocusChange(false);
    props.onBlur?.();
  };
  const open = () => {
    field?.onFocusChange(true);
    DateTimePickerAndroid.open({
      mode,
      is24Hour: true,
      value: value ?? clock.now(),
      minimumDate: props.minDateTime,
      maximumDate: props.maxDateTime,
      onDismiss: close,
      onValueChange: (_event, date) => {
        accept(date);
        close();
      },
    });
  };
  return (
    <PickerViewStyled {...look}>
      <PickerFieldStyled
        disabled={look.disabled}
        onPress={open}
        accessibilityValue={{ text: label }}
        {...{ accessibilityLabel, accessibilityHint, testID: props.testID }}
      >
        <PickerFieldValueStyled numberOfLines={1}>{label}</PickerFieldValueStyled>
        <PickerFieldChevronStyled value="icon.atomic.chevronDown" />
      </PickerFieldStyled>
    </PickerViewStyled>
  );
}
