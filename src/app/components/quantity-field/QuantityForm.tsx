import { Button, selectOnFocus } from '@zq-bc/design-system';
import { useTask } from '@zq-bc/ports';
import { useEffect, useRef } from 'react';
import { InputLabelOverField } from '~/app/components/field-label';
import {
  type FieldStore,
  Form,
  type FormHandle,
  type FormSubmitResult,
  Validators,
} from '~/app/components/form';
import { VSeparator } from '~/app/components/layout';
import { TextField } from '~/app/components/text-field';
import { Localized } from '~/app/core/texts';

const HIGHEST = 99;
/** The list of options goes first, and takes the focus with it. */
const FOCUS_AFTER = 400;

interface QuantityFormProps {
  quantity: number;
  /** The most that the customer can have. */
  max?: number;
  /** Gives whether the number was taken; a refused one stays in the field. */
  onConfirm: (quantity: number) => Promise<boolean>;
}

/** Takes a quantity that isn't among the options. */
export function QuantityForm({ quantity, max = HIGHEST, onConfirm }: QuantityFormProps) {
  const form = useRef<FormHandle>(null);
  const field = useRef<FieldStore>(null);
  const [loading, start] = useTask();
  const highest = Math.min(max, HIGHEST);
  const { confirm } = Localized.strings.general;

  useEffect(() => {
    const timer = setTimeout(() => field.current?.input?.focus(), FOCUS_AFTER);
    return () => clearTimeout(timer);
  }, []);

  const handleSubmit = ({ data, error }: FormSubmitResult<{ customQty: string }>) => {
    const typed = String(data.customQty);
    // None at all is a number too: it asks to remove the product.
    if (Object.keys(error).length && Number(typed || Number.NaN) !== 0) return;
    void start(() => onConfirm(Number(typed)));
  };
  return (
    <Form ref={form} onSubmit={handleSubmit}>
      <Form.Field
        fieldRef={field}
        name="customQty"
        initialValue={String(quantity)}
        validators={[
          Validators.Required(Localized.strings.components.quantity.required),
          Validators.MinValue(1, Localized.strings.components.quantity.min),
          Validators.MaxValue(highest, Localized.strings.components.quantity.max(highest)),
        ]}
      >
        <InputLabelOverField label={Localized.strings.components.quantity.label}>
          <TextField
            {...selectOnFocus()}
            mask="99"
            keyboardType="numeric"
            placeholder={Localized.strings.components.quantity.placeholder}
          />
        </InputLabelOverField>
      </Form.Field>
      <VSeparator small />
      <Button
        fullWidth
        label={confirm}
        accessibilityLabel={confirm}
        loading={loading}
        onPress={() => form.current?.submit()}
      />
    </Form>
  );
}
