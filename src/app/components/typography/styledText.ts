import { Text, type TextStyle } from 'react-native';
import { type AppTheme, styled } from '~/app/core/theme';
import { primaryFont, textSize } from './createText';

type Size =
  'xxSmall' | 'xSmall' | 'small' | 'medium' | 'xMedium' | 'xxMedium' | 'large' | 'xLarge' | 'xxLarge';
type Weight = 'regular' | 'medium' | 'bold';
type Look = TextStyle | ((theme: AppTheme) => TextStyle);

/** A text of the app's scale for one place, dark unless its own look says otherwise. */
export const styledText = (size: Size, weight: Weight = 'regular', look?: Look) =>
  styled(Text)(theme => ({
    ...primaryFont(theme, weight),
    ...textSize(theme.fontSize[size]),
    color: theme.color.grayXDark,
    ...(typeof look === 'function' ? look(theme) : look),
  }));
