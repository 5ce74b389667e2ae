import { Button } from '@zq-bc/design-system';
import { useSubmission } from '@zq-bc/ports';
import type { AddressInput } from '@zq-bc-account/business-impl/contracts';
import { StyleSheet, View } from 'react-native';
import { Field } from '../components/Field';
import { FormContext, useForm } from '../components/useForm';
import { isZipCode, maskZipCode } from './zipCodes';

export type AddressFields = Record<
  'zipCode' | 'street' | 'number' | 'complement' | 'district' | 'city' | 'state' | 'name',
  string
>;

/** The two letters of a state are what the back end is sent. */
export const toFields = ({ uf, state, ...address }: AddressInput): AddressFields => ({
  zipCode: address.zipCode ?? '',
  street: address.street ?? '',
  number: address.number ?? '',
  complement: address.complement ?? '',
  district: address.district ?? '',
  city: address.city ?? '',
  state: uf || state || '',
  name: address.name ?? '',
});

interface AddressFormProps {
  fields: AddressFields;
  onChange: (fields: AddressFields) => void;
  /** A complete postal code has been typed. */
  onZipCode: (zipCode: string) => void;
  onSubmit: (fields: AddressFields) => Promise<void>;
}

export function AddressForm({ fields, onChange, onZipCode, onSubmit }: AddressFormProps) {
  const form = useForm();
  const [isSaving, submit] = useSubmission();
  const { zipCode, state } = fields;
  const missing = (key: keyof AddressFields) => !fields[key].trim() && 'Preencha este campo';
  const problems = {
    zipCode: !isZipCode(zipCode) && 'Digite os 8 números do CEP',
    street: missing('street'),
    number: missing('number'),
    complement: false as const,
    district: missing('district'),
    city: missing('city'),
    state: !/^[A-Z]{2}$/.test(state) && 'Duas letras',
    name: missing('name'),
  };
  const field = (key: keyof AddressFields, mask = (text: string) => text) => ({
    value: fields[key],
    onChangeText: (text: string) => onChange({ ...fields, [key]: mask(text) }),
    problem: form.isChecked && problems[key],
  });
  const changeZipCode = (text: string) => {
    const next = maskZipCode(text);
    onChange({ ...fields, zipCode: next });
    if (next !== zipCode && isZipCode(next)) onZipCode(next);
  };
  const save = () => {
    form.check();
    if (!Object.values(problems).some(Boolean)) void submit(() => onSubmit(fields));
  };
  return (
    <FormContext value={{ fields: form.fields, onSubmit: save }}>
      <Field label="CEP" inputMode="numeric" {...field('zipCode')} onChangeText={changeZipCode} />
      <Field label="Rua" {...field('street')} />
      <View style={styles.row}>
        <View style={styles.narrow}>
          <Field label="Número" {...field('number')} />
        </View>
        <View style={styles.wide}>
          <Field label="Complemento (opcional)" {...field('complement')} />
        </View>
      </View>
      <Field label="Bairro" {...field('district')} />
      <View style={styles.row}>
        <View style={styles.wide}>
          <Field label="Cidade" {...field('city')} />
        </View>
        <View style={styles.narrow}>
          <Field
            label="Estado"
            maxLength={2}
            autoCapitalize="characters"
            {...field('state', text => text.toUpperCase())}
          />
        </View>
      </View>
      <Field label="Nome do endereço" placeholder="Casa, trabalho…" {...field('name')} />
      <Button fullWidth label="Salvar" loading={isSaving} onPress={save} />
    </FormContext>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  narrow: { flex: 1 },
  wide: { flex: 2 },
});
