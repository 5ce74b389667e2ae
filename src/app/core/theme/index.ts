import { createStyled, useLargeText, useThemeRecord } from '@zq-bc/design-system';
import type { Token } from '../container';
import { type AppTheme, createTheme } from './createTheme';
import { calmiquorPalette, calmitovPalette, commonPalette } from './palettes';
import { ThemeFlavor } from './ThemeFlavor';

export { hues } from './hues';
export type { AppTheme };
export { ThemeFlavor, useLargeText };

export const commonTheme = createTheme(ThemeFlavor.COMMON, commonPalette);
export const calmiquorTheme = createTheme(ThemeFlavor.CALMIQUOR, calmiquorPalette);
export const calmitovTheme = createTheme(ThemeFlavor.CALMITOV, calmitovPalette);

/** The running brand's theme in the service container. */
export const APP_THEME: Token<AppTheme> = 'AppTheme';

export const styled = createStyled<AppTheme>();

/** The theme around the component. */
export const useTheme = () => useThemeRecord<AppTheme>();
