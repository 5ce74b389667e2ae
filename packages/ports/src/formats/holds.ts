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
