import type { AppTheme } from '~/app/core/theme';

export interface FrameLook {
  hasError?: boolean;
  editable?: boolean;
  info?: boolean;
  success?: boolean;
  focus?: boolean;
  slim?: boolean;
}

/** The colour of a field's frame; the first that applies. */
export function frameColor({ color }: AppTheme, look: FrameLook): string {
  if (look.hasError) return color.global.feedback.negative500;
  if (look.editable === false) return color.disabled;
  if (look.info) return color.inputInfo;
  if (look.success) return color.success;
  if (look.focus) return color.secondary;
  return look.slim ? color.store.gray : color.black;
}
