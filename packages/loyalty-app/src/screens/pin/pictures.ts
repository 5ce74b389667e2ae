/*
 * Builds the pictures of the PIN screens once, when the module loads.
 */
import { scene } from '../../kit/picture';
import { ZoltThemeDefault } from '../../kit/theme';

/**
 * Hooks can't run at module level, so the default theme is read directly.
 */
const { status } = ZoltThemeDefault.colorsZolt;

export const pictures = {
  Lock: scene('lock', 'pencil-alt'),
  WrongPin: scene('lock', 'times', status.error),
  Saved: scene('lock', 'check', status.successDark),
  Failed: scene('lock', 'exclamation-triangle', status.error),
  Known: scene('lock', 'user'),
  Safer: scene('store', 'lock'),
  Choose: scene('mobile-alt', 'lock'),
  Enjoy: scene('coins', 'heart'),
};
