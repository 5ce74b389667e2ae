import { type MaskRules, masks } from '@zq-bc/design-system';
import { type KeyboardTypeOptions, Platform, type TextInputProps } from 'react-native';

export interface TextFieldTypeConfig extends MaskRules {
  keyboard: KeyboardTypeOptions;
  textContentType?: TextInputProps['textContentType'];
  placeholder?: string;
}

const anything = (length: number) => '*'.repeat(length);
const CPF = '999.999.999-99';

/** A keyboard that corrects nothing. */
const plainKeyboard = Platform.select<KeyboardTypeOptions>({
  ios: 'ascii-capable',
  default: 'visible-password',
});
const email = { textContentType: 'emailAddress', placeholder: 'eg: nome@exemplo.com.br' } as const;

/** What an input expects: keyboard, autofill hint, placeholder and mask. */
export const TextFieldType = {
  Card: {
    keyboard: 'numeric',
    textContentType: 'creditCardNumber',
    placeholder: '',
    mask: '9999 9999 9999 9999',
  },
  CardCode: { keyboard: 'numeric', textContentType: 'none', placeholder: '', mask: '999' },
  CardCodeInternational: { keyboard: 'numeric', textContentType: 'none', placeholder: '', mask: '9999' },
  CardDate: { keyboard: 'numeric', placeholder: 'mm/aaaa', mask: '99/9999' },
  CellPhone: {
    keyboard: 'numeric',
    textContentType: 'telephoneNumber',
    placeholder: '(99) 99999-9999',
    ...masks.phone,
  },
  Telephone: {
    keyboard: 'numeric',
    textContentType: 'telephoneNumber',
    placeholder: '(99) 9999-9999',
    mask: '(99) 9999-9999',
  },
  CNPJ: { keyboard: 'numeric', placeholder: '99.999.999/9999-99', mask: '99.999.999/9999-99' },
  CPF: { keyboard: 'numeric', placeholder: CPF, mask: CPF },
  Date: { keyboard: 'numeric', placeholder: 'e.g.: dd/mm/yyyy', mask: '99/99/9999' },
  Email: { keyboard: 'email-address', ...email, mask: anything(85) },
  EmailOrCPF: {
    keyboard: masks.emailOrCpfKeyboard,
    textContentType: 'emailAddress',
    placeholder: '',
    ...masks.emailOrCpf,
  },
  SchedulingEmail: { keyboard: plainKeyboard, ...email, mask: anything(255) },
  Hour: { keyboard: 'numeric', placeholder: '00h00', mask: '99h99' },
  Money: { keyboard: 'numeric', placeholder: 'R$ 0,00', mask: `R$ ${anything(8)}` },
  Numeric: { keyboard: 'numeric', mask: '9'.repeat(15) },
  OnlyLetters: { keyboard: 'default', mask: 'A'.repeat(68) },
  Password: { keyboard: 'default', textContentType: 'password', mask: anything(85) },
  ZipCode: {
    keyboard: 'numeric',
    textContentType: 'postalCode',
    placeholder: '99999-999',
    mask: '99999-999',
  },
  PersonName: { keyboard: plainKeyboard, textContentType: 'name', mask: anything(255) },
} satisfies Record<string, TextFieldTypeConfig>;
