import { createStyled, ThemeLayer, useThemeRecord } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { Dimensions, Platform } from 'react-native';
import { ZoltThemeDefault } from './ZoltThemeDefault';

export { ZoltThemeDefault };
export type ZoltTheme = typeof ZoltThemeDefault;
export type BrandColorName = keyof ZoltTheme['colorsZolt']['brands'];

export const styled = createStyled<ZoltTheme>();

export function ThemeProvider({ children }: { children: ReactNode }) {
  return <ThemeLayer theme={ZoltThemeDefault}>{children}</ThemeLayer>;
}

const context = { theme: ZoltThemeDefault };

export function useThemeContext() {
  const isInside = 'colorsZolt' in useThemeRecord<Partial<ZoltTheme>>();
  if (!isInside) throw new Error('useThemeContext should be used with an ThemeProvider');
  return context;
}

/** The width of the phone on which the programme was drawn. */
const DRAWN_WIDTH = 360;

function findScale() {
  if (Platform.OS === 'web') return 1;
  const { width, height } = Dimensions.get('screen');
  return Math.min(Math.max(Math.min(width, height) / DRAWN_WIDTH, 1), 1.2);
}

const scale = findScale();

/** A drawn length in the device's points. */
export const ValuePx = (length: number) => length * scale;

/** So many per cent of the window's height, in points. */
export const Percentage = (percent: number) => (Dimensions.get('window').height * percent) / 100;
