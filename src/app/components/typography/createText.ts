import { Text, type TextProps, type TextStyle } from 'react-native';
import { type AppTheme, styled } from '~/app/core/theme';
import { type TextType, textColor } from './roles';

export interface TypographyProps extends TextProps {
  /** The colour's role; without it the text has its own colour. */
  type?: TextType;
  center?: boolean;
  /** Sets a small gap below the text. */
  mb?: boolean;
  /** Drops the text's own gaps above and below. */
  noGutter?: boolean;
}

type Weight = 'regular' | 'medium' | 'bold';

export const textSize = (fontSize: number): TextStyle => ({
  fontSize,
  lineHeight: Math.round(fontSize * 0.7) * 2,
});

export const primaryFont = ({ fontFamily }: AppTheme, weight: Weight): TextStyle => ({
  fontFamily: fontFamily.primary[weight],
});

/** A text component of the app: its own look, and over it what every text can be asked for. */
export function createText<Own extends object = object>(
  look: (theme: AppTheme, props: TypographyProps & Own) => TextStyle,
) {
  return styled(Text)<TypographyProps & Own>((theme, props) => ({
    color: theme.color.grayXDark,
    ...look(theme, props),
    ...(props.type && { color: textColor({ theme, type: props.type }) }),
    ...(props.center && { textAlign: 'center' }),
    ...(props.mb && { marginBottom: theme.spacing.xSmall }),
  }));
}
