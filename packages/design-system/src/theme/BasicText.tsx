import { Animated, Text, type TextStyle } from 'react-native';
import type { Theme } from './getTheme';
import { styled } from './styled';

const textStyle = (theme: Theme) => ({
  fontFamily: theme.fontFamilyGlobal,
  fontWeight: theme.fontWeightRegular,
  fontSize: theme.fontSizeMicro,
  color: theme.colorContent900,
});

export const BasicText = styled(Text)(textStyle);
export const AnimatedBasicText = styled(Animated.Text)(textStyle);

/** What draws a weight; every family of the tokens has a face for each, so the weight alone does. */
export const getFontWeightOrFontStyle = ({ fontWeight }: Pick<TextStyle, 'fontWeight'>) => ({ fontWeight });
