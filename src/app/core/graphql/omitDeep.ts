const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** A copy without the key, at any depth of records and lists. Everything else stays as it is. */
export function omitDeep<T>(value: T, key: string): T {
  if (Array.isArray(value)) return value.map(entry => omitDeep(entry, key)) as T;
  if (!isRecord(value)) return value;
  const kept = Object.entries(value).filter(([name]) => name !== key);
  return Object.fromEntries(kept.map(([name, entry]) => [name, omitDeep(entry, key)])) as T;
}
