import type { Empty } from './empty';

/** "(11) 90000-0000" from the digits, with or without "+55"; anything else stays as it is. */
export const formatPhone = <T extends string | Empty>(text: T) =>
  text?.replace(/^(?:\+\d{2})?(\d{2})(\d{4,5})(\d{4})$/, '($1) $2-$3') as T;

/** "+5511900000000" */
export function formatFullPhone<T extends string | Empty>(text: T): T {
  if (!text) return text;
  const number = text.replace(/[^+\d]/g, '');
  return (number.startsWith('+55') ? number : `+55${number}`) as T;
}

export const cleanFormatPhone = <T>(value: T): T =>
  typeof value === 'string' ? (value.replace(/\D/g, '') as T) : value;
