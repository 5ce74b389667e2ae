import { Button, masks } from '@zq-bc/design-system';
import {
  changesOf,
  dayOf,
  Field,
  Frame,
  findNameProblem,
  formatCpf,
  isEmail,
  isPastDay,
  isPhone,
  knownAfter,
  Loaded,
  tidy,
  useForm,
  useRefInject,
  useResults,
  useSubmission,
} from '@zq-bc/ports';
import type { UserRecord } from '@zq-bc-account/business-impl/contracts';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { maskPhone } from '../components/maskPhone';
import { RadioOption } from '../components/RadioOption';

const genders = [
  { id: 1, label: 'Feminino' },
  { id: 2, label: 'Masculino' },
];

interface Fields {
  name: string;
  email: string;
  phoneMobile: string;
  phoneResidential: string;
  /** "DD/MM/YYYY" */
  birthdate: string;
  gender?: number | null;
}

const empty: Fields = { name: '', email: '', phoneMobile: '', phoneResidential: '', birthdate: '' };

/** Lets customers change their own data. */
export function AccountEditScreen() {
  const controller = useRefInject('AccountEditController');
  const dates = useRefInject('DayJsAdapterController');
  const screen = useRefInject('ScreenNavHook');
  const toDate = (text: string) => dates.in(text, 'DD/MM/YYYY');
  const [user, setUser] = useState<Partial<UserRecord>>();
  const form = useForm(empty, ({ name, email, phoneMobile, phoneResidential, birthdate }) => ({
    name: findNameProblem(name),
    email: !isEmail(email) && 'E-mail inválido',
    phoneMobile: !isPhone(phoneMobile) && 'Celular inválido',
    phoneResidential: phoneResidential !== '' && !isPhone(phoneResidential) && 'Telefone inválido',
    birthdate: birthdate !== '' && !isPastDay(dayOf(birthdate)) && 'Data inválida',
  }));
  /** What may hold: the data as they were saved, and what was sent since without an answer. */
  const known = useRef<readonly Fields[]>([]);
  const [isSaving, submit] = useSubmission();
  const [notice, setNotice] = useResults(controller, {
    onSuccess: (answer, message) => {
      // Who was away from the app meanwhile has asked twice, and may have begun to type.
      if (user && !message) return;
      const record = { ...user, ...answer };
      setUser(record);
      known.current = [toFields(record)];
      form.change(toFields(record));
      if (message) setNotice({ message, isGood: true });
    },
  });

  const toFields = ({ birthdate, ...record }: Partial<UserRecord>): Fields => ({
    name: record.name ?? '',
    email: record.email ?? '',
    phoneMobile: maskPhone(record.phoneMobile ?? ''),
    phoneResidential: maskPhone(record.phoneResidential ?? ''),
    birthdate: birthdate ? dates.in(birthdate.slice(0, 10), 'YYYY-MM-DD').format() : '',
    gender: record.gender,
  });
  const load = () => {
    setNotice(undefined);
    void controller.getCurrentUser();
  };
  // What was typed stays.
  screen.useFocusEffect(() => {
    if (!user) load();
  }, []);

  if (!user) {
    return (
      <Frame>
        <Loaded load={{ error: notice?.message, loading: !notice, retry: load }}>{() => null}</Loaded>
      </Frame>
    );
  }

  const { gender } = form.values;
  const save = () => {
    if (!form.check()) return;
    setNotice(undefined);
    const { name, email } = form.values;
    const typed = { ...form.values, name: tidy(name), email: tidy(email) };
    const { birthdate, ...change } = changesOf(typed, ...known.current);
    const { phoneMobile, phoneResidential } = user;
    void submit(async () => {
      const failure = await controller.updateUser({
        ...change,
        ...(birthdate && { birthdate: toDate(birthdate).format('YYYY-MM-DD+h:mm') }),
        ...(change.phoneMobile && phoneMobile && { oldPhoneMobile: phoneMobile }),
        ...(change.phoneResidential && phoneResidential && { oldPhoneResidential: phoneResidential }),
      });
      known.current = knownAfter(known.current, typed, failure);
    });
  };

  return (
    <Frame form={form} onSubmit={save} notice={notice}>
      <Field label="Nome completo" {...form.field('name')} />
      <Field label="E-mail" inputMode="email" autoCapitalize="none" {...form.field('email')} />
      <Field disabled label="CPF" value={formatCpf(user.cpf ?? '')} />
      <Field label="Celular" inputMode="tel" {...form.field('phoneMobile', masks.phone)} />
      <Field
        label="Telefone fixo (opcional)"
        inputMode="tel"
        {...form.field('phoneResidential', masks.phone)}
      />
      <Field
        label="Data de nascimento (opcional)"
        inputMode="numeric"
        {...form.field('birthdate', masks.day)}
      />
      <View role="radiogroup" aria-label="Gênero (opcional)" style={styles.genders}>
        {genders.map(({ id, label }) => (
          <RadioOption
            key={id}
            label={label}
            selected={gender === id}
            onPress={() => form.change({ gender: id })}
          />
        ))}
      </View>
      <Button fullWidth label="Salvar" loading={isSaving} onPress={save} />
    </Frame>
  );
}

const styles = StyleSheet.create({
  genders: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
});
