import { useState } from 'react';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, Validators } from '~/app/components/form';
import { TextField } from '~/app/components/text-field';
import { ZipCodeProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { formatZipCode } from '~/app/core/format';
import { query } from '~/app/core/graphql';
import { Localized } from '~/app/core/texts';
import { ANSWERED, FormStep } from './pieces';

interface CepCheckProps {
  /** The default address's postal code. */
  initialValue?: string;
  /** What was typed last. */
  zipCode: string;
  onChangeZipCode: (zipCode: string) => void;
  back: () => void;
  sku: number;
  next: (step: 'form') => void;
}

/** Finds out whether the medicine can be delivered where the customer is. */
export function CepCheck({ initialValue, zipCode, onChangeZipCode, back, sku, next }: CepCheckProps) {
  const [isAsking, setAsking] = useState(false);
  const [problem, setProblem] = useState('');
  const { label, pattern, error } = Localized.strings.form.address.zipCode;
  const value = zipCode || formatZipCode(initialValue) || '';

  async function check() {
    setAsking(true);
    setProblem('');
    const found = await findProblem();
    setAsking(false);
    if (found) setProblem(found);
    else next('form');
  }
  async function findProblem(): Promise<string | undefined> {
    const quotes = await query('list-shipping', { products: [{ sku, qty: 1 }], zipCode: value });
    if (quotes.error) return Localized.strings.prescription.delivery.failed;
    if (quotes.data.listShipping.length > 0) return undefined;
    const place = await Container.get(ZipCodeProvider).findZipCode(value);
    if (place.error) return Localized.strings.prescription.delivery.failed;
    return place.data.addressByZipCode ? Localized.strings.prescription.delivery.notHere : error.verify;
  }

  return (
    <FormStep
      title={Localized.strings.form.address.zipCode.title}
      isDisabled={isAsking}
      onBack={back}
      onNext={() => void check()}
    >
      <Form.Field
        name="zipCode"
        initialValue={value}
        validators={[Validators.ZipCode(pattern)]}
        externalErrors={problem ? [{ name: ANSWERED, message: problem }] : []}
        onValueChange={(typed: string) => {
          setProblem('');
          onChangeZipCode(typed);
        }}
      >
        <InputLabelOverField label={label}>
          <TextField type={TextField.Type.ZipCode} loading={isAsking} />
        </InputLabelOverField>
      </Form.Field>
    </FormStep>
  );
}
