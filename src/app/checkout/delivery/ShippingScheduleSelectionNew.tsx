import { memo } from 'react';
import { View } from 'react-native';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, Validators } from '~/app/components/form';
import { VSeparator } from '~/app/components/layout';
import { PickerField } from '~/app/components/picker-field';
import { Localized } from '~/app/core/texts';

interface ScheduleFieldProps {
  name: 'date' | 'hour';
  values: readonly string[];
  selected?: string;
  editable: boolean;
  onValueChange?: (value?: string) => void;
}

function ScheduleField({ name, values, selected = '', ...field }: ScheduleFieldProps) {
  const { label, required } = Localized.strings.form.schedule[name];
  return (
    <Form.Field
      name={`schedule.${name}`}
      initialValue={values.includes(selected) ? selected : undefined}
      validators={[Validators.Required(required)]}
      {...field}
    >
      <InputLabelOverField label={label}>
        <PickerField items={values.map(value => ({ value, label: value }))} placeholder=" " />
      </InputLabelOverField>
    </Form.Field>
  );
}

interface ScheduleProps {
  options?: { availableDates?: readonly string[] | null; availableHours?: readonly string[] | null } | null;
  /** What was chosen so far. */
  selectedOption?: { date?: string; hour?: string };
  onDateChange?: (date?: string) => void;
  onHourChange?: (hour?: string) => void;
}

/** Asks when a scheduled delivery shall come; one list of hours serves every day. */
export const ShippingScheduleSelectionNew = memo(function ShippingScheduleSelectionNew({
  options,
  selectedOption: { date, hour } = {},
  onDateChange,
  onHourChange,
}: ScheduleProps) {
  const dates = options?.availableDates ?? [];
  const hasDates = dates.length > 0;
  return (
    <View>
      <VSeparator />
      <ScheduleField
        name="date"
        values={dates}
        selected={date}
        editable={hasDates}
        onValueChange={onDateChange}
      />
      <VSeparator small />
      <ScheduleField
        name="hour"
        values={options?.availableHours ?? []}
        selected={hour}
        editable={hasDates && Boolean(date)}
        onValueChange={onHourChange}
      />
    </View>
  );
});
