import type { AppTheme } from '~/app/core/theme';

export interface FrameLook {
  hasError?: boolean;
  editable?: boolean;
  info?: boolean;
  success?: boolean;
  focus?: boolean;
  borderWidth?: number;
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

/**
 * The line around everything that takes text or a choice. The focus widens it without moving what it frames; a field
 * without a line stands in another frame.
 */
export function frameLine(theme: AppTheme, look: FrameLook) {
  const { borderWidth = 1, focus } = look;
  const borderColor = frameColor(theme, look);
  return {
    borderWidth,
    borderColor,
    boxShadow: focus && borderWidth > 0 ? `0px 0px 0px 1px ${borderColor}` : undefined,
  };
}
