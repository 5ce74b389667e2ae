import { capitalize } from '../theme/colors';
import type { Theme } from '../theme/getTheme';

const FEEDBACK_WORDS = ['informative', 'positive', 'negative', 'warning'];

export type CardShapeType = 'elevated' | 'filled' | 'outlined' | 'selected' | 'custom';
export type CardShapeColor =
  'brand' | 'subscription' | 'informative' | 'positive' | 'negative' | 'negative-alternative' | 'warning';

/** The value of the token that a colour word and a shade name: "colorBrand500", "colorFeedbackNegative100". */
function shadeOf(theme: Theme, color: CardShapeColor, shade: 100 | 500): string {
  const prefix = FEEDBACK_WORDS.includes(color) ? 'colorFeedback' : 'color';
  return (
    (theme as unknown as Record<string, string>)[`${prefix}${capitalize(color)}${shade}`] ?? 'transparent'
  );
}

export function getContainerBG(theme: Theme, color: CardShapeColor): Record<CardShapeType, string> {
  return {
    elevated: theme.colorBackgroundWhite,
    filled: theme.colorBackground100,
    outlined: theme.colorBackgroundWhite,
    selected: theme.colorBackgroundWhite,
    custom: color === 'negative-alternative' ? 'rgb(252, 232, 234)' : shadeOf(theme, color, 100),
  };
}

export function getContainerBorderValues(color: CardShapeColor, theme: Theme) {
  return {
    outlined: { borderColor: theme.colorBackground300, borderWidth: 1 },
    selected: { borderColor: shadeOf(theme, color, 500), borderWidth: theme.borderWidthThin },
  };
}
