/** Reads what people typed somewhere else as what the app counts on; `undefined` when it can't be read so. */
export type Reader<T> = (value: unknown) => T | undefined;

export const text: Reader<string> = value =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;

/** A text that something depends on, so an empty one is none. */
export const filledText: Reader<string> = value => text(value)?.trim() || undefined;

/** The number of a product, a brand or a collection. */
export const code: Reader<string> = value => /^\d+$/.exec(filledText(value) ?? '')?.[0];

export const number: Reader<number> = value => {
  const found = Number(filledText(value));
  return Number.isFinite(found) ? found : undefined;
};

const flags = new Map([
  ['true', true],
  ['1', true],
  ['false', false],
  ['0', false],
]);
export const flag: Reader<boolean> = value => flags.get(String(value).trim().toLowerCase());

export const or =
  <T>(read: Reader<T>, otherwise: T): Reader<T> =>
  value =>
    read(value) ?? otherwise;

/** A record with these fields and no others. One that lacks a field is none, unless the field says what counts instead. */
export const record =
  <T extends object>(fields: { [Name in keyof T]: Reader<T[Name]> }): Reader<T> =>
  value => {
    const given = Object(value);
    const read = Object.entries<Reader<unknown>>(fields).map(([name, field]) => [name, field(given[name])]);
    return read.some(([, found]) => found === undefined) ? undefined : Object.fromEntries(read);
  };

/** A list without the entries that can't be read. */
export const listOf =
  <T>(read: Reader<T>): Reader<T[]> =>
  value =>
    Array.isArray(value) ? value.map(read).filter(entry => entry !== undefined) : undefined;
