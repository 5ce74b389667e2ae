import { Button } from '@zq-bc/design-system';
import { Field, Frame, useForm, useRefInject, useResults, useTask } from '@zq-bc/ports';
import { checkZipCode, unknownZipCode, zipCodeMask } from './zipCodes';

/** The first step of a new address. */
export function SearchByZipCodeScreen() {
  const controller = useRefInject('SearchByZipCodeController');
  const form = useForm({ zipCode: '' }, ({ zipCode }) => ({ zipCode: checkZipCode(zipCode) }));
  const [isLoading, start] = useTask();
  const [notice, setNotice] = useResults(controller, {
    onSuccess: address => {
      if (address.city) void controller.add(address);
      else setNotice({ message: unknownZipCode });
    },
    onError: message => {
      setNotice({ message: message || unknownZipCode });
    },
  });

  const search = () => {
    if (!form.check()) return;
    setNotice(undefined);
    void start(() => controller.getAddressByZipCode(form.values.zipCode));
  };
  return (
    <Frame form={form} onSubmit={search} title="Qual é o CEP?" notice={notice}>
      <Field
        label="CEP"
        inputMode="numeric"
        autoComplete="postal-code"
        {...form.field('zipCode', zipCodeMask)}
      />
      <Button fullWidth label="Continuar" loading={isLoading} onPress={search} />
    </Frame>
  );
}
