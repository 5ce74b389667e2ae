/** Measures that both brands share, in points on a grid of 4. */
export const spacing = {
  italic: 4,
  xSmall: 4,
  small: 8,
  regular: 12,
  medium: 16,
  gutter: 16,
  xMedium: 20,
  large: 24,
  xGutter: 24,
  xxMedium: 28,
  xLarge: 32,
  xxLarge: 40,
  zolt: { large: 24 },
};

export const fontSize = {
  xxSmall: 10,
  xSmall: 12,
  small: 14,
  medium: 16,
  xMedium: 18,
  xxMedium: 20,
  large: 24,
  xLarge: 28,
  xxLarge: 32,
  adherence: { large: 20 },
  zivo: { small: 12, medium: 14, large: 20 },
  zolt: { small: 12, medium: 14, large: 20 },
};

export const fontHeight = { small: 16, medium: 20, large: 24, xxLarge: 40 };

export const iconSize = { medium: 24, xxMedium: 32, large: 40, xLarge: 48, xxLarge: 64 };

export const buttonHeight = { small: 44, default: 48, xxLarge: 56, xxxLarge: 64 };

export const fieldHeight = 48;

export const opacity = { active: 0.7, disabled: 0.4, light: 0.64, secondary: 0.8 };

export const dimension = { navigationTitleHeight: 56, searchBarHeight: 56, productDetailFooterHeight: 72 };

const shadow = (boxShadow: string) => ({ android: { boxShadow }, both: { boxShadow }, ios: { boxShadow } });

export const cssShadow = {
  androidShadowOffset: 4,
  default: shadow('0px 2px 8px rgba(54, 56, 68, 0.16)'),
  redesign: shadow('0px 4px 16px rgba(54, 56, 68, 0.12)'),
  pbm: shadow('0px 2px 12px rgba(54, 56, 68, 0.14)'),
};
