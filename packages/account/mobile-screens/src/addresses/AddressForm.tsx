import { Button, masks } from '@zq-bc/design-system';
import { Field, type Form, Frame, isPhone, type Notice, useForm, useSubmission } from '@zq-bc/ports';
import type { AddressInput, ZipCodeAddress } from '@zq-bc-account/business-impl/contracts';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { maskPhone } from '../components/maskPhone';
import { checkZipCode, unknownZipCode, zipCodeMask } from './zipCodes';

/** The two letters of a state are what the back end is sent. */
const toFields = ({ uf, state, ...address }: AddressInput) => ({
  zipCode: address.zipCode ?? '',
  street: address.street ?? '',
  number: address.number ?? '',
  complement: address.complement ?? '',
  district: address.district ?? '',
  city: address.city ?? '',
  state: uf || state || '',
  name: address.name ?? '',
  phone: maskPhone(address.phone ?? ''),
});

export type AddressFields = ReturnType<typeof toFields>;

const missing = (text: string) => !text.trim() && 'Preencha este campo';

export function useAddressForm(first: AddressInput = {}) {
  const form = useForm(
    () => toFields(first),
    ({ zipCode, street, number, district, city, state, name, phone }) => ({
      zipCode: checkZipCode(zipCode),
      street: missing(street),
      number: missing(number),
      district: missing(district),
      city: missing(city),
      state: !/^[A-Z]{2}$/.test(state) && 'Duas letras',
      name: missing(name),
      phone: missing(phone) || (!isPhone(phone) && 'Telefone inválido'),
    }),
  );
  return {
    form,
    fill: (address: AddressInput) => form.change(toFields(address)),
    /** Takes what a postal code stands for, unless that has been corrected since. Nobody knows an empty one. */
    place(found: ZipCodeAddress, tell: (notice: Notice) => void) {
      const { zipCode, number, complement, name, phone } = form.values;
      if (!found.zipCode) tell({ message: unknownZipCode });
      else if (found.zipCode === zipCode)
        form.change({ ...toFields(found), number, complement, name, phone });
    },
  };
}

interface AddressFormProps {
  form: Form<AddressFields>;
  notice?: Notice;
  /** Looks up the complete postal code that has been typed, and gives a notice when that fails. */
  onZipCode: (zipCode: string) => Promise<unknown>;
  onSubmit: (fields: AddressFields) => Promise<void>;
}

export function AddressForm({ form, notice, onZipCode, onSubmit }: AddressFormProps) {
  const [isSaving, submit] = useSubmission();
  const [lookups, setLookups] = useState(0);
  const [isWaiting, setWaiting] = useState(false);
  const changeZipCode = (zipCode: string) => {
    form.change({ zipCode });
    if (zipCode === form.values.zipCode || checkZipCode(zipCode)) return;
    setLookups(running => running + 1);
    void onZipCode(zipCode).finally(() => setLookups(running => running - 1));
  };
  const save = () => {
    if (!form.check()) return;
    // The answer may change the street, so the address goes out with it.
    if (lookups > 0) setWaiting(true);
    else void submit(() => onSubmit(form.values));
  };
  const goOn = useEffectEvent(() => {
    setWaiting(false);
    if (!notice) save();
  });
  useEffect(() => {
    if (isWaiting && lookups === 0) goOn();
  }, [isWaiting, lookups]);
  const state = form.field('state');
  return (
    <Frame form={form} onSubmit={save} notice={notice}>
      <Field
        label="CEP"
        inputMode="numeric"
        {...form.field('zipCode', zipCodeMask)}
        onChangeText={changeZipCode}
      />
      <Field label="Rua" {...form.field('street')} />
      <View style={styles.row}>
        <View style={styles.narrow}>
          <Field label="Número" {...form.field('number')} />
        </View>
        <View style={styles.wide}>
          <Field label="Complemento (opcional)" {...form.field('complement')} />
        </View>
      </View>
      <Field label="Bairro" {...form.field('district')} />
      <View style={styles.row}>
        <View style={styles.wide}>
          <Field label="Cidade" {...form.field('city')} />
        </View>
        <View style={styles.narrow}>
          <Field
            label="Estado"
            maxLength={2}
            autoCapitalize="characters"
            {...state}
            onChangeText={text => state.onChangeText(text.toUpperCase())}
          />
        </View>
      </View>
      <Field label="Nome do endereço" placeholder="Casa, trabalho…" {...form.field('name')} />
      <Field
        label="Telefone para contato"
        inputMode="tel"
        autoComplete="tel"
        {...form.field('phone', masks.phone)}
      />
      <Button fullWidth label="Salvar" loading={isSaving || isWaiting} onPress={save} />
    </Frame>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  narrow: { flex: 1 },
  wide: { flex: 2 },
});
