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
 * What is another value than before, so that a change sends nothing else: it may have been corrected elsewhere since. What
 * was sent and went unanswered may hold by now, so that is `known` as well.
 */
export const changesOf = <Values extends object>(
  values: Values,
  ...known: readonly Partial<Values>[]
): Partial<Values> => {
  const isNew = ([name, value]: [string, unknown]) =>
    known.some(before => value !== before[name as keyof Values]);
  return Object.fromEntries(Object.entries(values).filter(isNew)) as Partial<Values>;
};
