import { Button } from '@zq-bc/design-system';
import { useRefInject, useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { AccountFrame } from '../components/AccountFrame';
import { Field } from '../components/Field';
import { useController } from '../components/useController';
import { useForm } from '../components/useForm';
import { isZipCode, maskZipCode, unknownZipCode } from './zipCodes';

/** The first step of a new address. */
export function SearchByZipCodeScreen() {
  const controller = useRefInject('SearchByZipCodeController');
  const [zipCode, setZipCode] = useState('');
  const form = useForm();
  const [isLoading, submit] = useSubmission();
  const [notice, setNotice] = useController(controller, {
    onSuccess: address => {
      if (address.zipCode) void controller.add(address);
      else setNotice({ message: unknownZipCode });
    },
    onError: message => {
      setNotice({ message: message || unknownZipCode });
    },
  });

  const search = () => {
    form.check();
    if (!isZipCode(zipCode)) return;
    setNotice(undefined);
    void submit(() => controller.getAddressByZipCode(zipCode));
  };
  return (
    <AccountFrame form={form} onSubmit={search} title="Qual é o CEP?" notice={notice}>
      <Field
        label="CEP"
        inputMode="numeric"
        autoComplete="postal-code"
        value={zipCode}
        onChangeText={text => setZipCode(maskZipCode(text))}
        problem={form.isChecked && !isZipCode(zipCode) && 'Digite os 8 números do CEP'}
      />
      <Button fullWidth label="Continuar" loading={isLoading} onPress={search} />
    </AccountFrame>
  );
}
