import { type AddressInput, LONGEST_ADDRESS } from '@zq-bc-account/business-impl/contracts';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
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
import { DividerGray, VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { PickerField, type PickerItem } from '~/app/components/picker-field';
import { TextField, type TextFieldProps } from '~/app/components/text-field';
import { type AddressFields, addTestId, formatPhone, mapStates } from '~/app/core/format';
import { useVisitEffect } from '~/app/core/page';
import type { Address } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { CrumpledAddressInformation } from './CrumpledAddressInformation';
import { usePostalCode } from './usePostalCode';

/** The address, and the subscription that it is for from now on. */
export type AddressSubmit = (address: AddressInput, subscriptionId?: number) => Promise<void>;

interface AddressFormProps {
  /** The address to correct, or what is known of a new one. */
  data?: AddressFields & Partial<Pick<Address, 'id' | 'isDefault' | 'hasAdjustment'>>;
  /** The subscription that is being changed, and where it is delivered now. */
  subscriptionId?: number;
  subscriptionAddress?: Pick<Address, 'id'> | null;
  submitButtonLabel: string;
  loading: boolean;
  onSubmit: AddressSubmit;
  children?: ReactNode;
}

interface TextRowProps extends Omit<TextFieldProps, 'value'> {
  name: keyof Pick<AddressInput, 'name' | 'street' | 'number' | 'complement' | 'district' | 'city' | 'phone'>;
  value?: string | number | null;
  validators?: FieldValidator[];
}

function TextRow({ name, value, validators, editable, ...input }: TextRowProps) {
  const { label, placeholder } = Localized.strings.form.address[name];
  return (
    <>
      <Form.Field name={name} initialValue={value ?? ''} validators={validators} editable={editable}>
        <InputLabelOverField label={typeof label === 'string' ? label : label()}>
          <TextField placeholder={placeholder} {...input} />
        </InputLabelOverField>
      </Form.Field>
      <VSeparator small />
    </>
  );
}

interface PostalFieldsProps {
  data: AddressFormProps['data'];
  postalCode: ReturnType<typeof usePostalCode>;
}

const FROM_POSTAL_CODE = ['street', 'district', 'city', 'state'];

/** City and state come from the postal code alone. */
function PostalFields({ data, postalCode }: PostalFieldsProps) {
  const texts = Localized.strings.form.address;
  const ids = Localized.strings.automationTestId.addressCreate;
  const { Required, MaxLength } = Validators;
  const [firstCode] = useState(postalCode.code);
  const { city } = texts;
  const { cepProblem } = postalCode;
  return (
    <>
      <Form.Field
        name="zipCode"
        initialValue={firstCode}
        validators={[Required(texts.zipCode.required), Validators.ZipCode(texts.zipCode.pattern)]}
        externalErrors={cepProblem ? [{ name: cepProblem, message: texts.zipCode.error[cepProblem] }] : []}
        onValueChange={postalCode.changeCode}
      >
        <InputLabelOverField label={texts.zipCode.label}>
          <TextField
            type={TextField.Type.ZipCode}
            placeholder={texts.zipCode.placeholder}
            loading={postalCode.loading}
            {...addTestId(ids.zipCode)}
          />
        </InputLabelOverField>
      </Form.Field>
      {cepProblem === 'failed' && (
        <LinkButton
          text={Localized.strings.components.delivery.freight.tryAgain}
          onTap={postalCode.onRetry}
        />
      )}
      <VSeparator small />
      <TextRow
        name="street"
        value={data?.street}
        {...addTestId(ids.street)}
        maxLength={LONGEST_ADDRESS.street + 1}
        validators={[Required(texts.street.required), MaxLength(LONGEST_ADDRESS.street, texts.street.max)]}
      />
      <TextRow
        name="district"
        value={data?.district}
        {...addTestId(ids.district)}
        maxLength={LONGEST_ADDRESS.district + 1}
        validators={[
          Required(texts.district.required),
          MaxLength(LONGEST_ADDRESS.district, texts.district.max),
          Validators.HasNumberAndLetters(texts.district.hasDistrict),
        ]}
      />
      <TextRow
        name="city"
        value={data?.city}
        {...addTestId(ids.city)}
        editable={false}
        validators={[
          Required(city.required),
          MaxLength(LONGEST_ADDRESS.city, city.max),
          Validators.NoCityWithNumber(city.hasNumber),
        ]}
      />
      <Form.Field
        name="state"
        initialValue={data?.uf || data?.state}
        editable={false}
        validators={[Required(texts.state.required)]}
      >
        <InputLabelOverField label={texts.state.label}>
          <PickerField items={mapStates() as PickerItem[]} placeholder=" " {...addTestId(ids.state)} />
        </InputLabelOverField>
      </Form.Field>
      <DividerGray />
      <VSeparator small />
    </>
  );
}

/** A delivery address. What its postal code says is folded up until there is something to correct. */
export function AddressForm(props: AddressFormProps) {
  const { data, subscriptionId, subscriptionAddress, submitButtonLabel, loading, onSubmit, children } = props;
  const form = useRef<FormHandle>(null);
  const postalCode = usePostalCode(form, data);
  const [isUnfolded, setUnfolded] = useState(!data?.zipCode || Boolean(data.hasAdjustment));
  const [isWaiting, setWaiting] = useState(false);
  const firstWrong = useRef<string>(undefined);
  const { name, number, phone, isDefault, isSubscription } = Localized.strings.form.address;
  const { Required } = Validators;
  const isOfSubscription = Boolean(subscriptionAddress) && subscriptionAddress?.id === data?.id;

  useEffect(() => {
    if (isUnfolded && firstWrong.current) form.current?.showField(firstWrong.current);
  }, [isUnfolded]);

  useEffect(() => {
    if (isWaiting && !postalCode.loading) form.current?.submit();
  }, [isWaiting, postalCode.loading]);
  // Who is asked meanwhile whether to leave without saving decides anew.
  useVisitEffect(() => () => setWaiting(false));

  function submit({ data: typed, error }: FormSubmitResult) {
    const [wrong] = Object.keys(error);
    if (wrong) {
      firstWrong.current = wrong;
      setUnfolded(true);
    }
    // The answer may change what was typed, and fills what is still empty, so the address goes out with it.
    const isComplete = Object.keys(error).every(field => FROM_POSTAL_CODE.includes(field));
    setWaiting(isComplete && postalCode.loading);
    if (wrong || postalCode.loading) return;
    const { isDefault: ticked, isSubscription: forSubscription, ...fields } = typed;
    const address = { ...fields, uf: fields.state } as AddressInput;
    if (subscriptionId) {
      const next = forSubscription.length > 0 ? subscriptionId : undefined;
      void onSubmit({ ...address, isDefault: Boolean(data?.isDefault) }, next);
    } else void onSubmit({ ...address, isDefault: ticked.length > 0 });
  }
  return (
    <Form ref={form} onSubmit={submit}>
      <Form.Scroll keyboardAware contentContainerStyle={{ padding: 16 }}>
        <TextRow name="name" value={data?.name} validators={[Required(name.required)]} />
        {!isUnfolded && (
          <CrumpledAddressInformation edit address={postalCode.summary} onTap={() => setUnfolded(true)} />
        )}
        <View style={!isUnfolded && { display: 'none' }}>
          <PostalFields data={data} postalCode={postalCode} />
        </View>
        <TextRow name="number" value={data?.number} validators={[Required(number.required)]} />
        <TextRow name="complement" value={data?.complement} />
        <TextRow
          name="phone"
          value={formatPhone(data?.phone)}
          type={TextField.Type.CellPhone}
          validators={[Required(phone.required), Validators.IsPhone(phone.pattern)]}
        />
        {subscriptionId ? (
          <Form.Field name="isSubscription" initialValue={isOfSubscription ? ['isSubscription'] : []}>
            <CheckboxField id="isSubscription">{isSubscription.label}</CheckboxField>
          </Form.Field>
        ) : (
          <Form.Field name="isDefault" initialValue={data?.isDefault ? ['isDefault'] : []}>
            <CheckboxField id="isDefault">{isDefault.label}</CheckboxField>
          </Form.Field>
        )}
        <VSeparator />
        <Form.Submit>
          <Button.CallToAction expanded text={submitButtonLabel} loading={loading || isWaiting} />
        </Form.Submit>
        {children}
      </Form.Scroll>
    </Form>
  );
}
