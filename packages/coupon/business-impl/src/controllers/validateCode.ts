import { CustomerError } from '@zq-bc/ports';
import type { ConstantsTable } from '../constants/constantsTable';

/** The code without the blanks around it. Fails when nothing is left. */
export function validateCode(code: string | undefined, { invalidCoupon }: ConstantsTable): string {
  const typed = code?.trim();
  if (!typed) throw new CustomerError(invalidCoupon);
  return typed;
}
