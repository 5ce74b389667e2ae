import type { AppTheme } from '~/app/core/theme';

interface Themed {
  theme: AppTheme;
}

/** Colours of texts and icons by role. */
export const TextTypes = ({ theme: { color } }: Themed) => ({
  success: color.success,
  alert: color.alert,
  disabled: color.disabled,
  white: color.white,
  callToAction: color.callToAction,
  primary: color.primary,
  secondary: color.secondary,
  link: color.accessory4,
  gray: color.gray,
  grayDark: color.grayDark,
  grayXDark: color.grayXDark,
  black: color.black,
  outOfStock: color.outOfStock,
  discountDisclaimer: color.discountDisclaimer,
});

export type TextType = keyof ReturnType<typeof TextTypes>;

/** Text sizes by role. */
export const TextSizes = ({ theme: { fontSize } }: Themed) => ({
  xxSmall: fontSize.xxSmall,
  xSmall: fontSize.xSmall,
  small: fontSize.small,
  medium: fontSize.medium,
  xMedium: fontSize.xMedium,
  large: fontSize.large,
  xLarge: fontSize.xLarge,
});

export type TextSize = keyof ReturnType<typeof TextSizes>;

/** The colour of a role, or of a dotted path in the theme's colours ("store.black"); other texts are colours. */
export function themeColor(theme: AppTheme, name: string): string {
  const role = TextTypes({ theme })[name as TextType];
  if (role) return role;
  const found = name
    .split('.')
    .reduce<unknown>((group, key) => (group as Record<string, unknown>)?.[key], theme.color);
  return typeof found === 'string' ? found : name;
}

export const textColor = ({ theme, type = 'primary' }: Themed & { type?: TextType }) =>
  TextTypes({ theme })[type];
