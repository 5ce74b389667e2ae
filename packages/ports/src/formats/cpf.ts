import { digitsOf } from './texts';

/** "000.111.222-33"; a shorter number stays plain digits. */
export const formatCpf = (text?: string | null): string =>
  digitsOf(text).replace(/^(\d{3})(\d{3})(\d{3})(\d{2}).*/, '$1.$2.$3-$4');

/** True for eleven digits, masked or not, of which the last two follow from the others. */
export function isCpf(text?: string | null): boolean {
  const digits = (text ?? '').replace(/[.\-\s]/g, '');
  if (!/^\d{11}$/.test(digits) || /^(\d)\1+$/.test(digits)) return false;
  return checkDigit(digits, 9) === digits[9] && checkDigit(digits, 10) === digits[10];
}

function checkDigit(digits: string, length: number): string {
  let sum = 0;
  for (let i = 0; i < length; i++) sum += Number(digits[i]) * (length + 1 - i);
  return String(((sum * 10) % 11) % 10);
}
