import { type KeyboardTypeOptions, Platform } from 'react-native';
import { applyMask, removeMask } from './mask';

/** While the condition holds for the typed text, another mask applies. */
export interface MaskChangeConfig {
  alternativeMask: string;
  conditionFunction: (text: string) => boolean;
}

export interface MaskRules {
  /** "9" takes a digit, "A" a letter, "*" any character. */
  mask?: string;
  /** A mask that depends on how much was typed. */
  type?: 'cel-phone' | 'amount';
  maskChangeConfig?: MaskChangeConfig;
}

const MOBILE = '(99) 99999-9999';
const LANDLINE = '(99) 9999-9999';
const CPF = '999.999.999-99';

const isDigit = (character?: string) => /\d/.test(character ?? '');
const countDigits = (text: string) => [...text].filter(isDigit).length;

function looksLikeCpf(text: string): boolean {
  const plain = text.replace(/[.-]/g, '');
  return plain.length > 2 && /^\d+$/.test(plain) && Number(plain) !== 0;
}

/** Takes an e-mail address as it is, and turns into a CPF as soon as its text can be one. */
export const emailOrCpf = {
  mask: '*'.repeat(85),
  maskChangeConfig: { alternativeMask: CPF, conditionFunction: looksLikeCpf },
} satisfies MaskRules;

/** Browsers neither tell nor take the cursor of an e-mail input, and a correction would end up behind the text. */
export const emailOrCpfKeyboard = Platform.select<KeyboardTypeOptions>({
  web: 'default',
  default: 'email-address',
});

export const cpf = { mask: CPF } satisfies MaskRules;
export const phone = { type: 'cel-phone' } satisfies MaskRules;
export const mobile = { mask: MOBILE } satisfies MaskRules;
/** Whole numbers, with dots between the thousands. */
export const amount = { type: 'amount' } satisfies MaskRules;
export const day = { mask: '99/99/9999' } satisfies MaskRules;

/** The last dot never shows; it says that dots are the pattern's, also where there is none yet. */
const patternOfAmount = (digits: number) => `${'9'.repeat(digits).replace(/\B(?=(9{3})+$)/g, '.')}.`;

/** The pattern for a text as the customer typed it. */
export function maskFor({ mask, type, maskChangeConfig }: MaskRules, typed: string): string | undefined {
  if (type === 'cel-phone') return removeMask(typed, MOBILE).length > 10 ? MOBILE : LANDLINE;
  if (type === 'amount') return patternOfAmount(countDigits(typed) || 1);
  return maskChangeConfig?.conditionFunction(typed) ? maskChangeConfig.alternativeMask : mask;
}

/** Phones fill a number in with the country's code, and copied ones have it too. */
const withoutCountry = (typed: string) => typed.replace(/^\s*\+55/, '');
const withoutZeros = (typed: string) => typed.replace(/^[0.]+(?=\d)/, '');

/** The text as it is shown. A sign at its end stays where the text may still go on without the mask. */
export function maskText(rules: MaskRules, given: string): string {
  const isPhone = rules.type === 'cel-phone' || rules.mask === MOBILE || rules.mask === LANDLINE;
  const trim = isPhone ? withoutCountry : rules.type === 'amount' ? withoutZeros : undefined;
  const typed = trim?.(given) ?? given;
  const pattern = maskFor(rules, typed);
  if (!pattern) return typed;
  const shown = applyMask(typed, pattern);
  const last = typed.at(-1) ?? '';
  const isOpen = pattern === rules.maskChangeConfig?.alternativeMask && !isDigit(last);
  return isOpen ? shown + last : shown;
}

/** Where a place in the shown text is in the typed one, which lacks the signs that the mask has written. */
function placeInTyped(place: number, shown: string, typed: string): number {
  let digits = countDigits(shown.slice(0, place));
  let found = 0;
  while (digits > 0) {
    if (isDigit(typed[found])) digits -= 1;
    found += 1;
  }
  const endsWithSign = place > 0 && !isDigit(shown[place - 1]);
  while (endsWithSign && found < typed.length && !isDigit(typed[found])) found += 1;
  return found;
}

/** Without the digits that the mask had no place for. */
export const typedPart = (typed: string, shown: string) =>
  typed === shown ? typed : typed.slice(0, placeInTyped(shown.length, shown, typed));

/**
 * What the customer has typed once `next` stands where `shown` stood for `typed`. Only that tells whose a dot is:
 * "123.m" may go on from a typed "123." or from "123", in which case an e-mail address mustn't keep it.
 */
export function followTyping(typed: string, shown: string, next: string): string {
  if (typed === shown) return next;
  let start = 0;
  while (start < shown.length && shown[start] === next[start]) start += 1;
  let end = 0;
  const most = Math.min(shown.length, next.length) - start;
  while (end < most && shown.at(-1 - end) === next.at(-1 - end)) end += 1;
  const before = typed.slice(0, placeInTyped(start, shown, typed));
  return (
    before +
    next.slice(start, next.length - end) +
    typed.slice(placeInTyped(shown.length - end, shown, typed))
  );
}
