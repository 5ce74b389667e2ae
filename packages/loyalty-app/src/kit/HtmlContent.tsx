import { HtmlText, type HtmlTextProps } from '@zq-bc/design-system';
import { openAddress } from '@zq-bc/ports';
import { type TypographyName, textScaling, typeStyle } from './Text';
import { useThemeContext } from './theme';

export interface HtmlContentProps extends Omit<HtmlTextProps, 'onLinkPress'> {
  type?: TypographyName;
}

/** A text with markup in the programme's fonts. */
export function HtmlContent({ type = 'body1', style, boldStyle, linkStyle, ...text }: HtmlContentProps) {
  const { theme } = useThemeContext();
  const { greys, brands } = theme.colorsZolt;
  return (
    <HtmlText
      {...textScaling}
      onLinkPress={openAddress}
      {...text}
      style={[{ fontFamily: theme.fontsZolt.regular, color: greys.grey8, ...typeStyle(theme, type) }, style]}
      boldStyle={[{ fontFamily: theme.fontsZolt.bold }, boldStyle]}
      linkStyle={[{ color: brands.primaryDark, textDecorationLine: 'underline' }, linkStyle]}
    />
  );
}
