import type { ComponentProps, ReactNode } from 'react';
import { Text as PlatformText, type TextStyle } from 'react-native';
import { styled, ValuePx, type ZoltTheme, ZoltThemeDefault } from './theme';

type Colors = ZoltTheme['colorsZolt'];
export type TypographyName = keyof ZoltTheme['typography'];
export type TextColorName = keyof Colors['greys'] | keyof Colors['brands'] | keyof Colors['status'];

export interface TextProps extends ComponentProps<typeof PlatformText> {
  type?: TypographyName;
  colorName?: TextColorName;
  bold?: boolean;
  align?: 'left' | 'center' | 'right';
  children?: ReactNode;
}

/** The programme's texts keep their size, and where a screen lets them grow, they stop at this. */
export const textScaling = { allowFontScaling: false, maxFontSizeMultiplier: 1.4 };

/** Size and line height of a type, as the device draws them. */
export function typeStyle(theme: ZoltTheme, type: TypographyName = 'body1') {
  const { size, lineHeight } = theme.typography[type] ?? theme.typography.body1;
  return { fontSize: ValuePx(size), lineHeight: ValuePx(lineHeight) };
}

const { greys, brands, status } = ZoltThemeDefault.colorsZolt;
const textColors: Partial<Record<string, string>> = { ...status, ...brands, ...greys };

const StyledText = styled(PlatformText)<TextProps>(
  (theme, { type, colorName, bold, align }): TextStyle => ({
    fontFamily: bold ? theme.fontsZolt.bold : theme.fontsZolt.regular,
    color: (colorName && textColors[colorName]) ?? theme.colorsZolt.greys.grey8,
    ...typeStyle(theme, type),
    ...(align && { textAlign: align }),
  }),
);

export const Text = (props: TextProps) => <StyledText {...textScaling} {...props} />;
