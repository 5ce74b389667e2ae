export { Button, type ButtonProps } from './Button';
export { GoBackButton } from './GoBackButton';
export { IconButton, type IconButtonProps } from './IconButton';
export { IncrementButton, type IncrementButtonProps } from './IncrementButton';
export { type IconName, type IconSource, KitIcon, type KitIconProps } from './KitIcon';
export { Link, type LinkProps } from './Link';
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
