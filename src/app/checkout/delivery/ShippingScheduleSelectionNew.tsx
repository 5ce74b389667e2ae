import { memo } from 'react';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, Validators } from '~/app/components/form';
import { VBox, VSeparator } from '~/app/components/layout';
import { PickerField } from '~/app/components/picker-field';
import { Localized } from '~/app/core/texts';

interface ScheduleFieldProps {
  name: 'date' | 'hour';
  values: readonly string[];
}

function ScheduleField({ name, values }: ScheduleFieldProps) {
  const { label, required } = Localized.strings.form.schedule[name];
  return (
    <Form.Field
      name={`schedule.${name}`}
      editable={values.length > 0}
      validators={[Validators.Required(required)]}
    >
      <InputLabelOverField label={label}>
        <PickerField items={values.map(value => ({ value, label: value }))} placeholder=" " />
      </InputLabelOverField>
    </Form.Field>
  );
}

interface ScheduleProps {
  options?: { availableDates?: readonly string[] | null; availableHours?: readonly string[] | null } | null;
}

/** Asks when a scheduled delivery shall come; one list of hours serves every day. */
export const ShippingScheduleSelectionNew = memo(function ShippingScheduleSelectionNew({
  options,
}: ScheduleProps) {
  return (
    <VBox>
      <VSeparator />
      <ScheduleField name="date" values={options?.availableDates ?? []} />
      <VSeparator small />
      <ScheduleField name="hour" values={options?.availableHours ?? []} />
    </VBox>
  );
});
