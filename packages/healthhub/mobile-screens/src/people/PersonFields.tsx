import { applyMask, ListItem, masks } from '@zq-bc/design-system';
import {
  BrandText,
  digitsOf,
  Field,
  type Form,
  findNameProblem,
  formatCpf,
  isCpf,
  isEmail,
  isPhone,
  type Problems,
  Rows,
  ScreenTitle,
} from '@zq-bc/ports';
import type { Person } from '@zq-bc-healthhub/business-impl/contracts';
import { useState } from 'react';

export const nobody: Person = { name: '', cpf: '', email: '', phone: '' };

export const findProblems = ({ name, cpf, email, phone }: Person): Problems<Person> => ({
  name: findNameProblem(name),
  cpf: !isCpf(cpf) && 'CPF inválido',
  email: !isEmail(email) && 'E-mail inválido',
  phone: !isPhone(phone) && 'Celular inválido',
});

interface PersonFormProps {
  title: string;
  form: Form<Person>;
  /** The customer's own data */
  getUser: () => Promise<Person>;
}

/** Asks who somebody is and how to reach them. */
export function PersonFields({ title, form, getUser }: PersonFormProps) {
  const [isOwn, setOwn] = useState(false);
  const fillIn = async () => {
    setOwn(!isOwn);
    if (isOwn) return form.change(nobody);
    const { cpf, phone, ...user } = await getUser();
    form.change({ ...user, cpf: formatCpf(cpf), phone: applyMask(digitsOf(phone), '(99) 99999-9999') });
  };
  return (
    <>
      <ScreenTitle size={18}>{title}</ScreenTitle>
      <Rows>
        <ListItem
          label="Usar os meus dados"
          checkboxProps={{ checked: isOwn, onChange: fillIn }}
          onPress={fillIn}
        />
      </Rows>
      <Field label="Nome completo" autoCapitalize="words" autoComplete="off" {...form.field('name')} />
      <Field label="CPF" inputMode="numeric" {...form.field('cpf', masks.cpf)} />
      <Field
        label="E-mail"
        inputMode="email"
        autoCapitalize="none"
        autoComplete="off"
        {...form.field('email')}
      />
      <Field label="Celular" inputMode="tel" autoComplete="off" {...form.field('phone', masks.phone)} />
      <BrandText isQuiet size={14}>
        Os dados são usados apenas para este agendamento.
      </BrandText>
    </>
  );
}
