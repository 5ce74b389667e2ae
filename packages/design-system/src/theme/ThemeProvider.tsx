/*
 * Passes a theme, found by name or handed over whole, down to the children and reads it back typed
 * as `Theme`.
 */
import type { ReactElement } from 'react';
import { ThemeLayer, useThemeRecord } from '../styling/ThemeContext';
import { getTheme, type Theme, type ThemeName } from './getTheme';

interface ThemeProviderProps {
  theme?: ThemeName | Theme;
  children: ReactElement;
}

export function ThemeProvider({ theme = 'quorcalmitov', children }: ThemeProviderProps) {
  return <ThemeLayer theme={typeof theme === 'string' ? getTheme(theme) : theme}>{children}</ThemeLayer>;
}

export const useTokens = () => useThemeRecord<Theme>();
