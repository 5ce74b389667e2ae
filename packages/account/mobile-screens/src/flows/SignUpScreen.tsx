import { Button, type MaskRules, masks } from '@zq-bc/design-system';
import { isCpf, tidy, useRefInject, useSubmission } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { AccountFrame } from '../components/AccountFrame';
import { Field } from '../components/Field';
import { isGoodPair, PasswordPair } from '../components/PasswordPair';
import { isPhone } from '../components/phones';
import { useClosing } from '../components/useClosing';
import { useController } from '../components/useController';
import { useForm } from '../components/useForm';
import { isEmail } from '../components/usernames';

const empty = { name: '', cpf: '', email: '', phoneMobile: '', birthdate: '' };
type Fields = typeof empty;

/** Opens a new account. */
export function SignUpScreen() {
  const controller = useRefInject('AccountCreationController');
  const analytics = useRefInject('AnalyticsAccountController');
  const dates = useRefInject('DayJsAdapterController');
  const [fields, setFields] = useState(empty);
  const [passwords, setPasswords] = useState({ password: '', confirmation: '' });
  const form = useForm();
  const [isLoading, submit] = useSubmission();
  const closing = useClosing();
  const [notice, setNotice] = useController(controller, {
    onSuccess: () => {
      void analytics.getEvent('SignUp', 'CreatedUserWithSuccess')();
      void analytics.getEvent('SignUp', 'AtCompleteRegistration')();
    },
  });

  useEffect(() => {
    void analytics.getEvent('SignUp', 'OpenedScreen')();
    void analytics.getEvent('SignUp', 'OpenedRegistrationScreen')();
  }, [analytics]);

  const { name, cpf, email, phoneMobile, birthdate } = fields;
  const date = dates.in(birthdate, 'DD/MM/YYYY');
  const problems = {
    name: !/\S\s+\S/.test(name) && 'Digite nome e sobrenome',
    cpf: !isCpf(cpf) && 'CPF inválido',
    email: !isEmail(email) && 'E-mail inválido',
    phoneMobile: !isPhone(phoneMobile) && 'Celular inválido',
    birthdate: date.format() !== birthdate && 'Data inválida',
  };
  const field = (key: keyof Fields, mask?: MaskRules) => ({
    mask,
    value: fields[key],
    onChangeText: (text: string) => setFields({ ...fields, [key]: text }),
    onBlur: () => {
      if (fields[key]) void analytics.getEvent('SignUp', 'FilledTheField')({ label: key });
    },
    problem: form.isChecked && problems[key],
  });

  const create = () => {
    form.check();
    if (Object.values(problems).some(Boolean) || !isGoodPair(passwords)) return;
    setNotice(undefined);
    void submit(async () => {
      void analytics.getEvent('SignUp', 'CreatedUser')();
      const { password } = passwords;
      const texts = { name: tidy(name), email: tidy(email), birthdate: date.format('YYYY-MM-DD') };
      const user = { ...fields, ...texts, password, subscriber: false };
      await controller.createUser(user, closing);
    });
  };
  return (
    <AccountFrame form={form} onSubmit={create} title="Crie sua conta" notice={notice}>
      <Field label="Nome completo" autoComplete="name" {...field('name')} />
      <Field label="CPF" inputMode="numeric" {...field('cpf', masks.cpf)} />
      <Field label="E-mail" inputMode="email" autoCapitalize="none" {...field('email')} />
      <Field label="Celular" inputMode="tel" {...field('phoneMobile', masks.phone)} />
      <Field label="Data de nascimento" inputMode="numeric" {...field('birthdate', masks.day)} />
      <PasswordPair label="Senha" value={passwords} onChange={setPasswords} isChecked={form.isChecked} />
      <Button fullWidth label="Criar conta" loading={isLoading} onPress={create} />
    </AccountFrame>
  );
}
