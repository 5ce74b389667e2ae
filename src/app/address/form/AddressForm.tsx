import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Button } from '~/app/components/button';
import { CheckboxField } from '~/app/components/checkbox-field';
import { InputLabelOverField } from '~/app/components/field-label';
import {
  type FieldValidator,
  Form,
  type FormHandle,
  type FormSubmitResult,
  Validators,
} from '~/app/components/form';
import { VSeparator } from '~/app/components/layout';
import { PickerField, type PickerItem } from '~/app/components/picker-field';
import { TextField, type TextFieldProps } from '~/app/components/text-field';
import { type AddressFields, formatZipCode, mapStates } from '~/app/core/format';
import { useQuestion } from '~/app/core/question';
import type { Address } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import type { AddressInput } from '~/app/data/graphql/operations.generated';

const COMPLETE_CODE = '00000-000'.length;

interface AddressFormProps {
  /** The address to correct, or what is known of a new one. */
  data?: AddressFields & Pick<Partial<Address>, 'isDefault'>;
  submitButtonLabel: string;
  loading: boolean;
  onSubmit: (address: AddressInput) => void;
  children?: ReactNode;
}

interface TextRowProps extends Omit<TextFieldProps, 'value'> {
  name: 'name' | 'street' | 'number' | 'complement' | 'district' | 'city' | 'phone';
  value?: string | number | null;
  validators?: FieldValidator[];
}

function TextRow({ name, value, validators, editable, ...input }: TextRowProps) {
  const { label } = Localized.strings.form.address[name];
  return (
    <>
      <Form.Field name={name} initialValue={value ?? ''} validators={validators} editable={editable}>
        <InputLabelOverField label={typeof label === 'string' ? label : label()}>
          <TextField placeholder=" " {...input} />
        </InputLabelOverField>
      </Form.Field>
      <VSeparator small />
    </>
  );
}

/** What the postal code says of street, district, city and state goes into the form's fields. */
function usePostalCode(form: React.RefObject<FormHandle | null>, first: string) {
  const [code, setCode] = useState(first);
  const isComplete = code.length === COMPLETE_CODE;
  const { data, loading } = useQuestion(
    'address-by-zipcode',
    isComplete ? { zipCode: code.replace('-', '') } : null,
    { fetchPolicy: 'no-cache' },
  );
  const found = data?.addressByZipCode;
  useEffect(() => {
    if (!found) return;
    const { street, district, city, uf, state } = found;
    form.current?.setState({
      ...(street && { street }),
      ...(district && { district }),
      city,
      state: uf || state,
    });
  }, [found, form]);
  const isUnknown = isComplete && data !== undefined && !found;
  return { setCode, loading, isUnknown };
}

/** A delivery address. City and state come from the postal code alone. */
export function AddressForm({ data, submitButtonLabel, loading, onSubmit, children }: AddressFormProps) {
  const form = useRef<FormHandle>(null);
  const firstCode = formatZipCode(data?.zipCode ?? '') ?? '';
  const postalCode = usePostalCode(form, firstCode);
  const texts = Localized.strings.form.address;
  const { Required, MaxLength } = Validators;

  function submit({ data: typed, error }: FormSubmitResult) {
    if (Object.keys(error).length > 0 || postalCode.loading) return;
    const { isDefault, ...fields } = typed;
    onSubmit({ ...fields, isDefault: isDefault.length > 0 } as AddressInput);
  }
  return (
    <Form ref={form} onSubmit={submit}>
      <Form.Scroll keyboardAware contentContainerStyle={{ padding: 16 }}>
        <TextRow name="name" value={data?.name} validators={[Required(texts.name.required)]} />
        <Form.Field
          name="zipCode"
          initialValue={firstCode}
          validators={[Required(texts.zipCode.required), Validators.ZipCode(texts.zipCode.pattern)]}
          externalErrors={postalCode.isUnknown ? [{ name: 'unknown', message: texts.zipCode.invalid }] : []}
          onValueChange={(text?: string) => postalCode.setCode(text ?? '')}
        >
          <InputLabelOverField label={texts.zipCode.label}>
            <TextField type={TextField.Type.ZipCode} placeholder=" " loading={postalCode.loading} />
          </InputLabelOverField>
        </Form.Field>
        <VSeparator small />
        <TextRow
          name="street"
          value={data?.street}
          maxLength={81}
          validators={[Required(texts.street.required), MaxLength(80, texts.street.max)]}
        />
        <TextRow name="number" value={data?.number} validators={[Required(texts.number.required)]} />
        <TextRow name="complement" value={data?.complement} />
        <TextRow
          name="district"
          value={data?.district}
          maxLength={31}
          validators={[
            Required(texts.district.required),
            MaxLength(30, texts.district.max),
            Validators.HasNumberAndLetters(texts.district.hasDistrict),
          ]}
        />
        <TextRow
          name="city"
          value={data?.city}
          editable={false}
          validators={[Required(texts.city.required)]}
        />
        <Form.Field
          name="state"
          initialValue={data?.uf || data?.state}
          editable={false}
          validators={[Required(texts.state.required)]}
        >
          <InputLabelOverField label={texts.state.label}>
            <PickerField items={mapStates() as PickerItem[]} placeholder=" " />
          </InputLabelOverField>
        </Form.Field>
        <VSeparator small />
        <TextRow
          name="phone"
          value={data?.phone}
          type={TextField.Type.CellPhone}
          validators={[Required(texts.phone.required), Validators.IsPhone(texts.phone.pattern)]}
        />
        <Form.Field name="isDefault" initialValue={data?.isDefault ? ['isDefault'] : []}>
          <CheckboxField id="isDefault">{texts.isDefault.label}</CheckboxField>
        </Form.Field>
        <VSeparator />
        <Form.Submit>
          <Button.CallToAction expanded text={submitButtonLabel} loading={loading} />
        </Form.Submit>
        {children}
      </Form.Scroll>
    </Form>
  );
}
