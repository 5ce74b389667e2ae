import { clock } from '@zq-bc/ports';
import dayjs from 'dayjs';
import { type ChangeEvent, type FocusEvent, use } from 'react';
import { useTheme } from '~/app/core/theme';
import { FieldLabelContext, FieldNoteContext, FormFieldContext } from '../form';
import { PickerViewStyled } from '../picker-field';
import { inputValueCss } from '../typography';
import { type DateTimeMode, type DateTimePickerFieldProps, toDate } from './dateText';

const formats: Record<DateTimeMode, string> = { date: 'YYYY-MM-DD', time: 'HH:mm' };

/** The browser's own date or time input. */
export function DateTimePickerField({ mode = 'date', onValueChange, ...props }: DateTimePickerFieldProps) {
  const theme = useTheme();
  const field = use(FormFieldContext);
  const label = use(FieldLabelContext);
  const note = use(FieldNoteContext);
  const value = toDate(field?.value);
  const disabled = field?.editable === undefined ? props.disabled : !field.editable;
  const inputText = (date?: Date) => (date ? dayjs(date).format(formats[mode]) : undefined);

  const change = ({ target }: ChangeEvent<HTMLInputElement>) => {
    const day =
      mode === 'time'
        ? `${dayjs(clock.now()).format(formats.date)}T${target.value}`
        : `${target.value}T00:00`;
    const date = target.value ? new Date(day) : undefined;
    if (date) onValueChange?.(date);
    field?.onValueChange(date ?? null);
  };
  /** Phones offer no date outside the bounds; one that was typed all the same doesn't count. */
  const leave = ({ target }: FocusEvent<HTMLInputElement>) => {
    const { rangeUnderflow, rangeOverflow } = target.validity;
    if (rangeUnderflow || rangeOverflow) field?.onValueChange(null);
    field?.onFocusChange(false);
    props.onBlur?.();
  };
  return (
    <PickerViewStyled
      disabled={disabled}
      hasError={Boolean(field?.errors.length)}
      focus={field?.focus}
      borderWidth={props.borderWidth}
    >
      <input
        type={mode}
        aria-label={props.accessibilityLabel ?? label}
        aria-describedby={note.text && note.id}
        aria-invalid={Boolean(field?.errors.length)}
        data-testid={props.testID}
        disabled={disabled}
        value={inputText(value) ?? ''}
        min={inputText(props.minDateTime)}
        max={inputText(props.maxDateTime)}
        onChange={change}
        onFocus={() => field?.onFocusChange(true)}
        onBlur={leave}
        style={{
          ...(inputValueCss(theme) as { fontFamily: string; fontSize: number; color: string }),
          minHeight: theme.fieldHeight,
          padding: `0 ${theme.spacing.medium}px`,
          border: 'none',
          outline: 'none',
          background: 'transparent',
        }}
      />
    </PickerViewStyled>
  );
}
