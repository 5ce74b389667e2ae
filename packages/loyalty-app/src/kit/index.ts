export { type IconName, type IconSource, KitIcon, type KitIconProps } from './KitIcon';
export { Text, type TextColorName, type TextProps, type TypographyName } from './Text';
export {
  Percentage,
  styled,
  ThemeProvider,
  useThemeContext,
  ValuePx,
  type ZoltTheme,
  ZoltThemeDefault,
} from './theme';
