import type { AppTheme } from '~/app/core/theme';

export interface FrameLook {
  hasError?: boolean;
  editable?: boolean;
  info?: boolean;
  success?: boolean;
  focus?: boolean;
}

/** The colour of a field's frame; the first that applies. */
function frameColor({ color }: AppTheme, look: FrameLook): string {
  if (look.hasError) return color.global.feedback.negative500;
  if (look.editable === false) return color.disabled;
  if (look.info) return color.inputInfo;
  if (look.success) return color.success;
  // Not the brand's colour: Calmitov's red would look like an error.
  if (look.focus) return color.black;
  return color.store.gray;
}

/** The line around everything that takes text or a choice. The focus widens it without moving what it frames. */
export function frameLine(theme: AppTheme, look: FrameLook) {
  const borderColor = frameColor(theme, look);
  return {
    borderWidth: 1,
    borderColor,
    boxShadow: look.focus ? `0px 0px 0px 1px ${borderColor}` : undefined,
  };
}
