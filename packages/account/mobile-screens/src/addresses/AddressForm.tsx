import { Announced, Button, masks } from '@zq-bc/design-system';
import {
  BrandText,
  changesOf,
  digitsOf,
  Field,
  type Form,
  Frame,
  isPhone,
  type Notice,
  TwoActions,
  useForm,
  useRefInject,
  useSubmission,
} from '@zq-bc/ports';
import {
  type AddressInput,
  LONGEST_ADDRESS,
  UNKNOWN_PLACE,
  type ZipCodeAddress,
} from '@zq-bc-account/business-impl/contracts';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { maskPhone } from '../components/maskPhone';
import { checkZipCode, unknownZipCode, zipCodeMask } from './zipCodes';

/** The two letters of a state are what the back end is sent. */
const toFields = ({ uf, state, ...address }: AddressInput) =>
  ({
    zipCode: address.zipCode ?? '',
    street: address.street ?? '',
    number: address.number ?? '',
    complement: address.complement ?? '',
    district: address.district ?? '',
    city: address.city ?? '',
    state: uf || state || '',
    name: address.name ?? '',
    phone: maskPhone(address.phone ?? ''),
  }) satisfies Record<
    Exclude<keyof AddressInput, 'uf' | 'streetType' | 'isDefault' | 'isInActiveSubscription'>,
    string
  >;

export type AddressFields = ReturnType<typeof toFields>;

const missing = (text: string) => !text.trim() && 'Preencha este campo';
const wrongPart = (text: string, longest: number) =>
  missing(text) || (text.length > longest && `Use no máximo ${longest} caracteres`);

export function useAddressForm(first: AddressInput = {}) {
  const form = useForm(
    () => toFields(first),
    ({ zipCode, street, number, district, city, state, name, phone }) => ({
      // City and state come from the code alone.
      zipCode: checkZipCode(zipCode) || (!(city && state) && 'Confira o CEP'),
      street: wrongPart(street, LONGEST_ADDRESS.street),
      number: missing(number),
      district: wrongPart(district, LONGEST_ADDRESS.district),
      name: missing(name),
      phone: missing(phone) || (!isPhone(phone) && 'Telefone inválido'),
    }),
  );
  return {
    form,
    fill: (address: AddressInput) => form.change(toFields(address)),
    /** Takes what a postal code stands for, unless another one has been typed since. One that nobody knows has no city. */
    place(found: ZipCodeAddress, tell: (notice: Notice) => void) {
      const { zipCode, street, district } = form.values;
      const { city, state, ...known } = toFields(found);
      if (!found.city) tell({ message: unknownZipCode });
      else if (digitsOf(found.zipCode) === digitsOf(zipCode)) {
        form.change({ street: street || known.street, district: district || known.district, city, state });
      }
    },
  };
}

interface AddressFormProps {
  form: Form<AddressFields>;
  /** The address as it was before; nobody leaves its changes behind unasked. */
  saved?: AddressInput;
  notice?: Notice;
  /** Looks up the complete postal code that has been typed, and gives a notice when that fails. */
  onZipCode: (zipCode: string) => Promise<unknown>;
  onSubmit: (fields: AddressFields) => Promise<void>;
}

export function AddressForm({ form, saved, notice, onZipCode, onSubmit }: AddressFormProps) {
  const [isSaving, submit] = useSubmission();
  const [leave, setLeave] = useState<() => void>();
  const isChanged = saved && Object.keys(changesOf(form.values, toFields(saved))).length > 0;
  const screen = useRefInject('ScreenNavHook');
  const [lookups, setLookups] = useState(0);
  const [isWaiting, setWaiting] = useState(false);
  screen.useLeaveQuestion(Boolean(isChanged) && !isSaving, close => {
    // Who is asked whether to leave without saving decides anew.
    setWaiting(false);
    setLeave(() => close);
  });
  const changeZipCode = (zipCode: string) => {
    if (zipCode === form.values.zipCode) return;
    form.change({ zipCode, ...UNKNOWN_PLACE });
    if (!checkZipCode(zipCode)) lookUp(zipCode);
  };
  const lookUp = (zipCode: string) => {
    setLookups(running => running + 1);
    void onZipCode(zipCode).finally(() => setLookups(running => running - 1));
  };
  const send = () => {
    if (form.check()) void submit(() => onSubmit(form.values));
  };
  const save = () => {
    const { zipCode, city } = form.values;
    const isUnanswered = lookups === 0 && !city && !checkZipCode(zipCode);
    if (isUnanswered) lookUp(zipCode);
    // City and street come with the answer.
    if (isUnanswered || lookups > 0) setWaiting(true);
    else send();
  };
  const goOn = useEffectEvent(() => {
    setWaiting(false);
    send();
  });
  useEffect(() => {
    if (isWaiting && lookups === 0) goOn();
  }, [isWaiting, lookups]);
  return (
    <Frame
      form={form}
      onSubmit={save}
      notice={notice}
      footer={
        leave && (
          <>
            <Announced>
              <BrandText>As alterações que você fez neste endereço serão perdidas.</BrandText>
            </Announced>
            <TwoActions
              back={{ label: 'Sair sem salvar', onPress: leave }}
              next={{ label: 'Continuar editando', onPress: () => setLeave(undefined) }}
            />
          </>
        )
      }
    >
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
          <Field disabled label="Cidade" {...form.field('city')} />
        </View>
        <View style={styles.narrow}>
          <Field disabled label="Estado" {...form.field('state')} />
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
  row: { flexDirection: 'row', gap: 12 },
  narrow: { width: 96 },
  wide: { flex: 1 },
});
