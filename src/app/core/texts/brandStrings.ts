import { commonStrings, type Strings } from './commonStrings';

/** What a brand says differently; everything else comes from the common tree. */
type Overrides<T> = T extends readonly unknown[] | ((...values: never[]) => unknown)
  ? T
  : { [Key in keyof T]?: T[Key] extends object ? Overrides<T[Key]> : T[Key] };

function withOverrides<T extends object>(common: T, own: Overrides<T>): T {
  const result = { ...common } as Record<string, unknown>;
  for (const [key, value] of Object.entries(own)) {
    const shared = result[key];
    const isGroup = typeof value === 'object' && !Array.isArray(value);
    result[key] = isGroup ? withOverrides(shared as object, value as object) : value;
  }
  return result as T;
}

export const calmiquorStrings: Strings = withOverrides(commonStrings, {});

export const calmitovStrings: Strings = withOverrides(commonStrings, {});
