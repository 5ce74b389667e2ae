import { Button, Link, type MaskRules, masks } from '@zq-bc/design-system';
import {
  BrandText,
  dayOf,
  Field,
  Frame,
  findNameProblem,
  isCpf,
  isEmail,
  isPastDay,
  isPhone,
  tidy,
  useForm,
  useInFront,
  useRefInject,
  useResults,
  useSubmission,
} from '@zq-bc/ports';
import { useEffect } from 'react';
import { checkPassword, noPassword, PasswordPair } from '../components/PasswordPair';

const empty = { name: '', cpf: '', email: '', phoneMobile: '', birthdate: '', ...noPassword };

/** Opens a new account. */
export function SignUpScreen() {
  const controller = useRefInject('AccountCreationController');
  const analytics = useRefInject('AnalyticsAccountController');
  const dates = useRefInject('DayJsAdapterController');
  const toDate = (birthdate: string) => dates.in(birthdate, 'DD/MM/YYYY');
  const form = useForm(empty, ({ name, cpf, email, phoneMobile, birthdate, ...passwords }) => ({
    name: findNameProblem(name),
    cpf: !isCpf(cpf) && 'CPF inválido',
    email: !isEmail(email) && 'E-mail inválido',
    phoneMobile: !isPhone(phoneMobile) && 'Celular inválido',
    birthdate: !isPastDay(dayOf(birthdate)) && 'Data inválida',
    ...checkPassword(passwords),
  }));
  const [isLoading, submit] = useSubmission();
  const isInFront = useInFront();
  const [notice, setNotice] = useResults(controller, {
    onSuccess: () => {
      void analytics.getEvent('SignUp', 'CreatedUserWithSuccess')();
      void analytics.getEvent('SignUp', 'AtCompleteRegistration')();
    },
  });

  useEffect(() => {
    void analytics.getEvent('SignUp', 'OpenedScreen')();
    void analytics.getEvent('SignUp', 'OpenedRegistrationScreen')();
  }, [analytics]);

  const field = (name: keyof typeof empty, mask?: MaskRules) => ({
    ...form.field(name, mask),
    onBlur: () => {
      if (form.values[name]) void analytics.getEvent('SignUp', 'FilledTheField')({ label: name });
    },
  });

  const create = () => {
    if (!form.check()) return;
    setNotice(undefined);
    void submit(async () => {
      void analytics.getEvent('SignUp', 'CreatedUser')();
      const { confirmation, ...values } = form.values;
      const texts = {
        name: tidy(values.name),
        email: tidy(values.email),
        birthdate: toDate(values.birthdate).format('YYYY-MM-DD'),
      };
      await controller.createUser({ ...values, ...texts, subscriber: false }, isInFront);
    });
  };
  const readPolicy = () => {
    void analytics.getEvent('Lgpd', 'ClickTermsAndPrivacy')();
    controller.navigateToLGPD();
  };
  return (
    <Frame form={form} onSubmit={create} title="Crie sua conta" notice={notice}>
      <Field label="Nome completo" autoComplete="name" {...field('name')} />
      <Field label="CPF" inputMode="numeric" {...field('cpf', masks.cpf)} />
      <Field label="E-mail" inputMode="email" autoCapitalize="none" {...field('email')} />
      <Field label="Celular" inputMode="tel" {...field('phoneMobile', masks.phone)} />
      <Field label="Data de nascimento" inputMode="numeric" {...field('birthdate', masks.day)} />
      <PasswordPair label="Senha" form={form} />
      <BrandText isQuiet>Ao criar a conta, você concorda com a nossa política de privacidade.</BrandText>
      <Link text="Ler a política de privacidade" onPress={readPolicy} />
      <Button fullWidth label="Criar conta" loading={isLoading} onPress={create} />
    </Frame>
  );
}
