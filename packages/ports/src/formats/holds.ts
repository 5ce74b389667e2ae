import { causesOf } from '../failures/causesOf';
import { InDoubtError } from '../failures/errors';
import { isUnheard } from '../networking/sendChange';

const plain = (value: unknown) =>
  String(value ?? '')
    .replace(/[^\p{L}\p{N}]/gu, '')
    .toLowerCase();

/** Whether a record has these values of another, however they are written: "01310-100" is "01310100". */
export const holds = <Name extends string>(
  record: Partial<Record<Name, unknown>>,
  other: Partial<Record<Name, unknown>>,
  names: readonly Name[],
): boolean => names.every(name => plain(record[name]) === plain(other[name]));

/**
 * What is another value than before, so that a change sends nothing else: it may have been corrected elsewhere since.
 * `known` is what a form began with, and what was sent of it since and may hold by now (`knownAfter`).
 */
export const changesOf = <Values extends object>(
  values: Values,
  ...known: readonly Partial<Values>[]
): Partial<Values> => {
  const isNew = ([name, value]: [string, unknown]) =>
    known.some(before => value !== before[name as keyof Values]);
  return Object.fromEntries(Object.entries(values).filter(isNew)) as Partial<Values>;
};

/** What a record may hold once values were sent that failed: those as well, unless they were refused or never left. */
export const knownAfter = <Values>(
  known: readonly Values[],
  sent: Values,
  failure: unknown,
): readonly Values[] =>
  causesOf(failure).some(cause => cause instanceof InDoubtError || isUnheard(cause))
    ? [...known, sent]
    : known;
