import { blend, ControlState, useLevel } from '../shared/motion';
import { useTokens } from '../theme/ThemeProvider';

export interface FieldState {
  disabled?: boolean;
  focused?: boolean;
  error?: boolean;
}

/** The animated look of everything that takes text. An error shows at rest and in focus alike. */
export function useFieldLook({ disabled, focused, error }: FieldState) {
  const theme = useTokens();
  const enabled = focused ? ControlState.Focused : ControlState.Default;
  const level = useLevel(disabled ? ControlState.Disabled : enabled);
  const quiet = theme.colorBackground500;
  // Not the brand's colour: Calmitov's red would look like an error.
  const active = error ? theme.colorFeedbackNegative500 : theme.colorContent900;
  return {
    opacity: blend(level, [0.48, 1, 1]),
    frame: {
      borderColor: blend(level, [quiet, error ? active : quiet, active]),
      // Widens the line without moving what it frames.
      boxShadow: focused ? `0px 0px 0px 1px ${active}` : undefined,
    },
  };
}
