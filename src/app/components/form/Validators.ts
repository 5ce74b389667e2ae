import { dayOf, hasSurname, isEmail, isName, isPastDay, isPhone } from '@zq-bc/ports';
import { isCPF } from '~/app/core/format';
import type { FieldValidator } from './formTypes';

const rule =
  (name: string, validationFn: FieldValidator['validationFn']) =>
  (message: string): FieldValidator => ({ validationFn, error: { name, message } });

const textOf = (value: unknown) => String(value ?? '');
const isMissing = (value: unknown) =>
  value === undefined ||
  value === null ||
  textOf(value).trim() === '' ||
  (Array.isArray(value) && !value.length);

/** The moment of a date value or of a "DD/MM/YYYY" text; nothing for a day that no calendar has. */
function dateOf(value: unknown): Date | undefined {
  if (!(value instanceof Date)) return dayOf(textOf(value));
  return Number.isNaN(value.getTime()) ? undefined : value;
}

/** A pattern from outside that isn't one refuses nothing. */
function patternOf(source: string): RegExp | undefined {
  try {
    return new RegExp(source);
  } catch {
    return undefined;
  }
}

/**
 * Rules of form fields: each factory takes the message to show. Only `Required` asks whether there is a value;
 * of the others, those that describe a whole value fail without one, except `IsPhone`.
 */
export const Validators = {
  Required: rule('required', value => !isMissing(value)),
  MinLength: (count: number, message: string) =>
    rule('minLength', value => textOf(value).length >= count)(message),
  MaxLength: (count: number, message: string) =>
    rule('maxLength', value => textOf(value).length <= count)(message),
  ExactLength: (count: number, message: string) =>
    rule('exactLength', value => textOf(value).length === count)(message),
  MinValue: (bound: number, message: string) =>
    rule('minValue', value => !isMissing(value) && Number(value) >= bound)(message),
  MaxValue: (bound: number, message: string) =>
    rule('maxValue', value => Number(value ?? 0) <= bound)(message),
  MaxDate: (bound: Date, message: string) =>
    rule('maxDate', value => {
      const date = dateOf(value);
      return date !== undefined && date <= bound;
    })(message),
  IsDate: rule('date', value => dateOf(value) !== undefined),
  Birthdate: rule('birthdate', value => isPastDay(dateOf(value))),
  Cpf: rule('cpf', value => isCPF(textOf(value))),
  IsEmail: rule('email', value => isEmail(textOf(value))),
  IsPhone: rule('phone', value => isMissing(value) || isPhone(textOf(value))),
  HasTwoWords: rule('twoWords', value => hasSurname(textOf(value))),
  Name: rule('name', value => isName(textOf(value))),
  EqualsValue: (expected: unknown, message: string) => rule('equals', value => value === expected)(message),
  ZipCode: rule('zipCode', value => /^\d{5}-\d{3}$/.test(textOf(value))),
  NoCityWithNumber: rule('noNumber', value => !/\d/.test(textOf(value))),
  /** Letters and numbers, with the marks that stand in a district's name. */
  HasNumberAndLetters: rule('numbersAndLetters', value =>
    /^[\p{L}\p{M}\d\s.,'’/()ºª°-]*$/u.test(textOf(value)),
  ),
  /** The chat's own rules, which come as text. */
  regexValidate: (title: string, message: string, pattern: string) =>
    rule(title, value => patternOf(pattern)?.test(textOf(value)) ?? true)(message),
};
