import { type TextStyle, useColorScheme, type ViewStyle } from 'react-native';

export interface CardStyles {
  container: ViewStyle;
  successText: TextStyle;
  errorText: TextStyle;
  themeAccentColor: TextStyle;
  commonText: TextStyle;
  link: TextStyle;
  disabledText: TextStyle;
  tokenInput: TextStyle;
  tokenInputWrapper: ViewStyle;
  tokenInputError: ViewStyle;
  errorIcon: TextStyle;
}

/** What the app that shows the card may change */
export const hostCustomizable: CardStyles = {
  container: { backgroundColor: 'white' },
  successText: { color: '#13741D' },
  errorText: { color: '#B00020' },
  themeAccentColor: { color: '#631BB6' },
  commonText: { color: '#2C2C2E' },
  link: { color: '#631BB6' },
  disabledText: { color: '#a1a1a1' },
  tokenInput: { color: '#636367' },
  tokenInputWrapper: { backgroundColor: '#D1D1D6', borderColor: '#D1D1D6' },
  tokenInputError: { borderColor: '#B00020' },
  errorIcon: { color: '#B00020' },
};

/** The same in dark mode; what isn't here is as in light. */
export const hostCustomizableDark: Partial<CardStyles> = {
  container: { backgroundColor: '#212121' },
  successText: { color: '#1BC035' },
  errorText: { color: '#FF8A9A' },
  themeAccentColor: { color: '#FFCB21' },
  commonText: { color: 'white' },
  link: { color: '#20B4FE' },
  disabledText: { color: '#a1a1a1' },
  tokenInputError: { borderColor: '#B00020' },
  errorIcon: { color: '#FF8A9A' },
};

/** Puts the overrides over the styles, field by field. */
export function composeStyles<Base extends Partial<CardStyles>>(
  base: Base,
  overrides?: Partial<CardStyles>,
): Base {
  const merged = Object.entries(overrides ?? {}).map(([name, style]) => [
    name,
    { ...base[name as keyof CardStyles], ...style },
  ]);
  return { ...base, ...Object.fromEntries(merged) };
}

export const useDarkModeStatus = (adaptiveDark = true): boolean =>
  useColorScheme() === 'dark' && adaptiveDark;

export function useMergedStyles(
  styles: Partial<CardStyles> | undefined,
  darkStyles: Partial<CardStyles> | undefined,
  isDark: boolean,
): CardStyles {
  const light = composeStyles(hostCustomizable, styles);
  return isDark ? composeStyles(light, composeStyles(hostCustomizableDark, darkStyles)) : light;
}
