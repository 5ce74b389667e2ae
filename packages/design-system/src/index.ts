export { createStyled } from './styling/createStyled';
export { ThemeLayer, useThemeRecord } from './styling/ThemeContext';
