import { blend, useLevel } from '../shared/motion';
import { useTokens } from '../theme/ThemeProvider';

export interface FieldState {
  disabled?: boolean;
  focused?: boolean;
  error?: boolean;
}

/** The animated look of everything that takes text. An error shows at rest and in focus alike. */
export function useFieldLook({ disabled, focused, error }: FieldState) {
  const theme = useTokens();
  const level = useLevel(disabled ? -1 : Number(focused ?? false));
  const { colorFeedbackNegative500: red, colorBackground500: quiet, colorBrand500: brand } = theme;
  return {
    opacity: blend(level, [0.48, 1, 1]),
    borderColor: blend(level, [quiet, error ? red : quiet, error ? red : brand]),
  };
}
