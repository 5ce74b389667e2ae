import { formatDecimal } from './money';

export const digitsOf = (text?: string | null): string => (text ?? '').replace(/\D/g, '');

/** A text that was typed or pasted, without the blanks around it and the double ones within. */
export const tidy = (text: string): string => text.trim().replace(/\s+/g, ' ');

/** What there is of the texts, with the separator between. */
export const joined = (separator: string, ...parts: (string | number | null | undefined)[]): string =>
  parts.filter(Boolean).join(separator);

/** A postal code as part of a text, where no line breaks at its hyphen. */
export const zipCodeInText = (text?: string | null): string =>
  (text ?? '').replace(/^(\d{5})-?(\d{3})$/, '$1\u2011$2');

export const isEmail = (text?: string | null): boolean =>
  /^[^\s@]+@[^\s@]+\.[^\s@.]{2,}$/.test((text ?? '').trim());

export const hasSpecialCharacters = (text: string): boolean => /[^A-Za-z0-9\s\u00C0-\u017F]/.test(text);

const toText = (value: unknown) => (typeof value === 'number' ? formatDecimal(value) : String(value ?? ''));

/** Fills the places "{*}" of a template in order. */
export function replaceSpecial(template?: string | null, ...values: unknown[]): string {
  let next = 0;
  return (template ?? '').replace(/\{\*\}/g, () => toText(values[next++]));
}
