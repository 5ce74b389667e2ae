/** The items whose value in every filtered field is among the accepted ones. */
export function applyFilters<T extends object>(
  items: T[],
  filters: { [Field in keyof T]?: T[Field][] },
  limit?: number,
): T[] {
  const fields = Object.entries(filters) as [keyof T, unknown[]][];
  if (fields.length === 0 || items.length === 0) return items;
  const accepted = items.filter(item => fields.every(([field, values]) => values.includes(item[field])));
  return limit ? accepted.slice(0, limit) : accepted;
}

/** Writes the filler over every null, absent or empty member of the record, at any depth. */
export function updateEmptyInObject<T extends object>(record: T, filler: unknown): T {
  const members = record as Record<string, unknown>;
  for (const [key, value] of Object.entries(members)) {
    if (value === null || value === undefined) members[key] = filler;
    else if (typeof value !== 'object' || value instanceof Date) continue;
    else if (Object.keys(value).length === 0) members[key] = filler;
    else updateEmptyInObject(value, filler);
  }
  return record;
}
