import { Button, type MaskRules, masks } from '@zq-bc/design-system';
import { tidy, useRefInject, useSubmission, Waiting } from '@zq-bc/ports';
import type { UserRecord } from '@zq-bc-account/business-impl/contracts';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountFrame } from '../components/AccountFrame';
import { Field } from '../components/Field';
import { isPhone, maskPhone } from '../components/phones';
import { RadioOption } from '../components/RadioOption';
import { useController } from '../components/useController';
import { useForm } from '../components/useForm';
import { isEmail, maskCpf } from '../components/usernames';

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

/** Lets customers change their own data. */
export function AccountEditScreen() {
  const controller = useRefInject('AccountEditController');
  const dates = useRefInject('DayJsAdapterController');
  const [user, setUser] = useState<Partial<UserRecord>>();
  const [fields, setFields] = useState<Fields>();
  const form = useForm();
  const [isSaving, submit] = useSubmission();
  const [notice, setNotice] = useController(controller, {
    onSuccess: (answer, message) => {
      const record = { ...user, ...answer };
      setUser(record);
      if (message) setNotice({ message, isGood: true });
      else setFields(toFields(record));
    },
  });

  const toFields = (record: Partial<UserRecord>): Fields => ({
    name: record.name ?? '',
    email: record.email ?? '',
    phoneMobile: maskPhone(record.phoneMobile ?? ''),
    phoneResidential: maskPhone(record.phoneResidential ?? ''),
    birthdate: record.birthdate ? dates.in(record.birthdate.slice(0, 10), 'YYYY-MM-DD').format() : '',
    gender: record.gender,
  });
  const load = () => {
    setNotice(undefined);
    void controller.getCurrentUser();
  };
  useEffect(() => void controller.getCurrentUser(), [controller]);

  if (!fields) {
    return (
      <AccountFrame title="Meus dados" notice={notice}>
        {notice ? <Button label="Tentar novamente" styleType="secondary" onPress={load} /> : <Waiting />}
      </AccountFrame>
    );
  }

  const { name, email, phoneMobile, phoneResidential, birthdate, gender } = fields;
  const date = dates.in(birthdate, 'DD/MM/YYYY');
  const errors = {
    name: !/\S\s+\S/.test(name) && 'Digite nome e sobrenome',
    email: !isEmail(email) && 'E-mail inválido',
    phoneMobile: !isPhone(phoneMobile) && 'Celular inválido',
    phoneResidential: phoneResidential !== '' && !isPhone(phoneResidential) && 'Telefone inválido',
    birthdate: birthdate !== '' && date.format() !== birthdate && 'Data inválida',
  };
  const change = (value: Partial<Fields>) => setFields({ ...fields, ...value });
  const field = (key: keyof typeof errors, mask?: MaskRules) => ({
    mask,
    value: fields[key],
    onChangeText: (text: string) => change({ [key]: text }),
    problem: form.isChecked && errors[key],
  });
  const save = () => {
    form.check();
    if (Object.values(errors).some(Boolean)) return;
    setNotice(undefined);
    const change = {
      name: tidy(name),
      email: tidy(email),
      phoneMobile,
      phoneResidential,
      gender,
      birthdate: birthdate ? date.format('YYYY-MM-DD+h:mm') : undefined,
      oldPhoneMobile: user?.phoneMobile ?? undefined,
      oldPhoneResidential: user?.phoneResidential ?? undefined,
    };
    void submit(() => controller.updateUser(change));
  };

  return (
    <AccountFrame form={form} onSubmit={save} title="Meus dados" notice={notice}>
      <Field label="Nome completo" {...field('name')} />
      <Field label="E-mail" inputMode="email" autoCapitalize="none" {...field('email')} />
      <Field disabled label="CPF" value={maskCpf(user?.cpf ?? '')} />
      <Field label="Celular" inputMode="tel" {...field('phoneMobile', masks.phone)} />
      <Field label="Telefone fixo (opcional)" inputMode="tel" {...field('phoneResidential', masks.phone)} />
      <Field label="Data de nascimento (opcional)" inputMode="numeric" {...field('birthdate', masks.day)} />
      <View role="radiogroup" aria-label="Gênero (opcional)" style={styles.genders}>
        {genders.map(({ id, label }) => (
          <RadioOption
            key={id}
            label={label}
            selected={gender === id}
            onPress={() => change({ gender: id })}
          />
        ))}
      </View>
      <Button fullWidth label="Salvar" loading={isSaving} onPress={save} />
    </AccountFrame>
  );
}

const styles = StyleSheet.create({
  genders: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
});
