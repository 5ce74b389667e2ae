import { Announced } from '@zq-bc/design-system';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, FormContext, Validators } from '~/app/components/form';
import { VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { PickerField, type PickerItem } from '~/app/components/picker-field';
import { TextField } from '~/app/components/text-field';
import { Body } from '~/app/components/typography';
import { formatZipCode, mapStates } from '~/app/core/format';
import { showError } from '~/app/core/messages';
import { useQuery } from '~/app/core/query';
import type { Address } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { SignUpTextField } from './SignUpTextField';

const COMPLETE_CODE = '00000-000'.length;

/** What the postal code says goes into the other fields. */
function usePostalCode() {
  const form = use(FormContext);
  const [code, setCode] = useState('');
  const { data, error, loading, retry } = useQuery(
    'address-by-zipcode',
    code ? { zipCode: code.replace('-', '') } : null,
    { fetchPolicy: 'no-cache' },
  );
  const answer = useEffectEvent(() => {
    const found = data?.addressByZipCode;
    if (found) {
      const { street, district, city, uf, state } = found;
      form?.setState({ street, district, city, state: uf || state });
    } else if (data) {
      const message = Localized.strings.form.address.zipCode.error.verify;
      showError(message);
      setCode('');
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer counts once
  useEffect(() => answer(), [data, error]);
  return {
    loading,
    hasFailed: Boolean(error),
    retry,
    change: (text = '') => setCode(text.length === COMPLETE_CODE ? text : ''),
  };
}

interface AddressFormFieldsProps {
  /** Without it only the postal code and the house number are asked for. */
  showWholeForm: boolean;
  address?: Address;
}

/** Where the customer lives. */
export function AddressFormFields({ showWholeForm, address }: AddressFormFieldsProps) {
  const { loading, hasFailed, retry, change } = usePostalCode();
  const texts = Localized.strings.form.address;
  const { Required } = Validators;
  return (
    <>
      <SignUpTextField
        name="zipCode"
        label={texts.zipCode.label}
        placeholder={texts.zipCode.placeholder}
        value={formatZipCode(address?.zipCode ?? '')}
        type={TextField.Type.ZipCode}
        loading={loading}
        validators={[Required(texts.zipCode.required), Validators.ZipCode(texts.zipCode.pattern)]}
        onChange={change}
      />
      {hasFailed && (
        <Announced>
          <View>
            <Body type="alert">{texts.zipCode.error.failed}</Body>
            <LinkButton
              text={Localized.strings.components.delivery.freight.tryAgain}
              onTap={() => void retry()}
            />
          </View>
        </Announced>
      )}
      {showWholeForm && (
        <SignUpTextField
          name="street"
          label={texts.street.label}
          placeholder={texts.street.placeholder}
          value={address?.street}
          validators={[Required(texts.street.required)]}
        />
      )}
      <SignUpTextField
        name="number"
        label={texts.number.label}
        placeholder={texts.number.placeholder}
        value={address?.number}
        validators={[Required(texts.number.required)]}
      />
      {showWholeForm && (
        <>
          <SignUpTextField
            name="complement"
            label={texts.complement.label(true)}
            placeholder={texts.complement.placeholder}
            value={address?.complement}
          />
          <SignUpTextField
            name="district"
            label={texts.district.label}
            placeholder={texts.district.placeholder}
            value={address?.district}
            validators={[Required(texts.district.required)]}
          />
          <SignUpTextField
            name="city"
            label={texts.city.label}
            placeholder={texts.city.placeholder}
            value={address?.city}
            validators={[Required(texts.city.required)]}
          />
          <Form.Field
            name="state"
            initialValue={address?.uf || address?.state}
            validators={[Required(texts.state.required)]}
          >
            <InputLabelOverField label={texts.state.label}>
              <PickerField items={mapStates() as PickerItem[]} placeholder=" " />
            </InputLabelOverField>
          </Form.Field>
        </>
      )}
      <VSeparator />
    </>
  );
}
