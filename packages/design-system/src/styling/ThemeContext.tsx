import { createContext, type ReactNode, use } from 'react';

type Theme = Record<string, unknown>;

const ThemeContext = createContext<Theme>({});

const merged = new WeakMap<Theme, WeakMap<Theme, Theme>>();

/** One record for each pair of themes, so that styles built from it can be kept. */
function merge(outer: Theme, inner: Theme): Theme {
  let byInner = merged.get(outer);
  if (!byInner) merged.set(outer, (byInner = new WeakMap()));
  let theme = byInner.get(inner);
  if (!theme) byInner.set(inner, (theme = { ...outer, ...inner }));
  return theme;
}

/** Lays a theme over the one around it: fields of the inner theme win. */
export function ThemeLayer({ theme, children }: { theme: object; children: ReactNode }) {
  return <ThemeContext value={merge(use(ThemeContext), theme as Theme)}>{children}</ThemeContext>;
}

export function useThemeRecord<T extends object>(): T {
  return use(ThemeContext) as T;
}
