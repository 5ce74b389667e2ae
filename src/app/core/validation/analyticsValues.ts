import { removeAccents } from '../format';

const UNAVAILABLE = 'nao disponivel';
const SCREEN_NAME_LENGTH = 420;

/** Callers write absent values out as text before they ask. */
const missing = new Set(['', 'null', 'undefined', UNAVAILABLE]);

interface TextCheck {
  value: unknown;
  length?: number;
  isScreenName?: boolean;
  /** Parts that the value was built from: it counts only when all are known. */
  validate?: unknown[];
}

/** The text as analytics takes it, or "nao disponivel". */
export function validString({ value, length = 100, isScreenName = false, validate = [] }: TextCheck): string {
  const limit = isScreenName ? SCREEN_NAME_LENGTH : length;
  if (typeof value !== 'string' || missing.has(value) || value.length > limit) return UNAVAILABLE;
  if (validate.some(part => missing.has(String(part)))) return UNAVAILABLE;
  const text = removeAccents(value.toLowerCase()).trim().slice(0, limit);
  return isScreenName ? text.replace(/\s/g, '') : text;
}

export function validNumber({ value }: { value: unknown }): number {
  const number = Number(value);
  return Number.isFinite(number) ? Number(number.toFixed(2)) : 0;
}

export function validateObj(record: object, names: string[]): boolean {
  return names.every(name => {
    const value = (record as Record<string, unknown>)[name];
    const isEmpty = typeof value === 'object' && value !== null && Object.keys(value).length === 0;
    return Boolean(value) && checkValueRequired(value) && !isEmpty;
  });
}

export const checkValueRequired = (value: unknown): boolean => value !== UNAVAILABLE && value !== 0;

export const isValidString = (value: unknown): value is string => typeof value === 'string' && value !== '';
