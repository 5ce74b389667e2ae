import { useState } from 'react';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, Validators } from '~/app/components/form';
import { TextField } from '~/app/components/text-field';
import { formatZipCode } from '~/app/core/format';
import { queryLoosely, type RequestFailure } from '~/app/core/graphql';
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

const NOT_DELIVERED = 'Este medicamento não é entregue neste CEP. Você pode retirar na loja.';
const NOT_CHECKED = 'Não conseguimos consultar a entrega. Tente novamente.';

/** Finds out whether the medicine can be delivered where the customer is. */
export function CepCheck({ initialValue, zipCode, onChangeZipCode, back, sku, next }: CepCheckProps) {
  const [isAsking, setAsking] = useState(false);
  const [problem, setProblem] = useState('');
  const { label, pattern, error } = Localized.strings.form.address.zipCode;
  const value = zipCode || formatZipCode(initialValue) || '';

  async function check() {
    let failure: RequestFailure | undefined;
    const products = [{ sku, qty: 1 }];
    const onError = (lost: RequestFailure) => {
      failure = lost;
    };
    setAsking(true);
    setProblem('');
    const answer = await queryLoosely('list-shipping', { products, zipCode: value }, { onError });
    const isNowhere = answer?.listShipping.length === 0;
    const place = isNowhere
      ? await queryLoosely('address-by-zipcode', { zipCode: value }, { onError })
      : undefined;
    setAsking(false);
    if (failure || !answer) setProblem(NOT_CHECKED);
    else if (isNowhere) setProblem(place?.addressByZipCode ? NOT_DELIVERED : error.verify);
    else next('form');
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
