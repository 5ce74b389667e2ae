import { removeMask } from '@zq-bc/design-system';
import type { TextFieldTypeConfig } from './textFieldType';

export type MaskRules = Pick<TextFieldTypeConfig, 'mask' | 'type' | 'maskChangeConfig'>;

const MOBILE = '(99) 99999-9999';
const LANDLINE = '(99) 9999-9999';

/** The pattern for a text as it was just typed, before any mask is put on it. */
export function maskFor({ mask, type, maskChangeConfig }: MaskRules, typed: string): string | undefined {
  if (type === 'cel-phone') return removeMask(typed, MOBILE).length > 10 ? MOBILE : LANDLINE;
  return maskChangeConfig?.conditionFunction(typed) ? maskChangeConfig.alternativeMask : mask;
}

/**
 * Typed text without what the mask before it had written, when that mask no longer applies:
 * a fourth digit gives "123.4", and an address that goes on with a letter must not keep the dot.
 */
export function leaveMask({ maskChangeConfig }: MaskRules, typed: string, shown: string): string {
  if (!maskChangeConfig) return typed;
  const { alternativeMask, conditionFunction } = maskChangeConfig;
  if (!conditionFunction(shown) || conditionFunction(typed) || !typed.startsWith(shown)) return typed;
  return removeMask(shown, alternativeMask) + typed.slice(shown.length);
}
