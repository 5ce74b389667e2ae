import { createContext, type ReactNode, use } from 'react';

type Theme = Record<string, unknown>;

export const ThemeContext = createContext<Theme>({});

const merged = new WeakMap<Theme, WeakMap<Theme, Theme>>();

/** One record for each pair of themes, so that styles built from it can be kept. */
function merge(outer: Theme, inner: Theme): Theme {
  const byInner = merged.get(outer) ?? new WeakMap<Theme, Theme>();
  const theme = byInner.get(inner) ?? { ...outer, ...inner };
  merged.set(outer, byInner.set(inner, theme));
  return theme;
}

/** Lays a theme over the one around it: fields of the inner theme win. */
export function ThemeLayer({ theme, children }: { theme: object; children: ReactNode }) {
  return <ThemeContext value={merge(use(ThemeContext), theme as Theme)}>{children}</ThemeContext>;
}

export function useThemeRecord<T extends object>(): T {
  return use(ThemeContext) as T;
}
