export { Drawing } from './drawing/Drawing';
export type { DrawingProps, Shape } from './drawing/shape';
export { createStyled } from './styling/createStyled';
export { ThemeLayer, useThemeRecord } from './styling/ThemeContext';
export { getTheme, type Theme, type ThemeName } from './theme/getTheme';
export { ThemeProvider } from './theme/ThemeProvider';
export * from './tokens/tokenSets';
