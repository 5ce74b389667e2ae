import { clock, dayOf, digitsOf, isCpf } from '@zq-bc/ports';

/** What the registration asks, in the form in which it is typed */
export interface FormValues {
  /** Asked of visitors alone: of all others it is known. */
  cpf: string;
  name: string;
  lastName: string;
  dateOfBirthday: string;
  phone: string;
  email: string;
  cep: string;
}

export type Problems = Partial<Record<keyof FormValues, string>>;

/** A last character that names don't have doesn't count; what was typed stays. */
export const normalizeName = (name: string): string =>
  /[^A-Za-z '’áàãâäéëèêíïìîóöòõôúüùûÁÄÀÃÂÉËÈÊÍÏÌÎÓÖÒÕÔÚÜÙÛ]$/.test(name) ? name.slice(0, -1) : name;

export const isValidName = (name: string): boolean => normalizeName(name).trim().length >= 2;

/** From 16 to 120 years old today */
export function isValidBirthday(text: string): boolean {
  const day = dayOf(text);
  if (!day) return false;
  const today = clock.now();
  const hadBirthday =
    today.getMonth() > day.getMonth() ||
    (today.getMonth() === day.getMonth() && today.getDate() >= day.getDate());
  const age = today.getFullYear() - day.getFullYear() - (hadBirthday ? 0 : 1);
  return age >= 16 && age <= 120;
}

/** A mobile phone's nine digits after the area code */
export const isValidPhone = (phone: string): boolean => /^\d{2}(?!(\d)\1{8})\d{9}$/.test(digitsOf(phone));

export const isValidEmail = (email: string): boolean =>
  /^([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(\[\d{1,3}(\.\d{1,3}){3}]|([a-z\d-]+\.)+[a-z]{2,})$/i.test(
    email,
  );

export const isValidCep = (cep: string): boolean => /^(?!(\d)\1{4}-\1{3}$)\d{5}-\d{3}$/.test(cep);

/** "DD/MM/YYYY" as "YYYY-MM-DD" */
export const formatBirthDate = (text: string): string => text.split('/').reverse().join('-');

/** "(11) 99999-8888" */
export const formatPhone = (phone?: string): string =>
  digitsOf(phone)
    .slice(-11)
    .replace(/^(\d{2})(\d{5})(\d{4})$/, '($1) $2-$3');

const TOO_SHORT = 'Insira, ao menos, dois caracteres';

export function findProblems(values: FormValues): Problems {
  const { cpf, name, lastName, dateOfBirthday, phone, email, cep } = values;
  return {
    ...(!isCpf(cpf) && { cpf: 'CPF inválido' }),
    ...(!isValidName(name) && { name: TOO_SHORT }),
    ...(!isValidName(lastName) && { lastName: TOO_SHORT }),
    ...(!isValidBirthday(dateOfBirthday) && { dateOfBirthday: 'Data de nascimento inválida' }),
    ...(!isValidPhone(phone) && { phone: 'Número de celular inválido' }),
    ...(!isValidEmail(email) && { email: 'E-mail inválido' }),
    ...(!isValidCep(cep) && {
      cep: cep ? 'O CEP informado é inválido. Por favor, preencha novamente' : 'O campo CEP é obrigatório',
    }),
  };
}
