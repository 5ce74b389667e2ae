export { Accordion, type AccordionProps } from './Accordion';
export { BrandCard, type BrandCardProps } from './BrandCard';
export { BrandCategory, type BrandCategoryProps } from './BrandCategory';
export { Button, type ButtonProps } from './Button';
export { Container, type ContainerProps } from './Container';
export { DefaultLabel, type DefaultLabelProps } from './DefaultLabel';
export { DefaultMarker, type DefaultMarkerProps } from './DefaultMarker';
export { EnumeratedCard, type EnumeratedCardProps } from './EnumeratedCard';
export { FilterCard, type FilterCardProps } from './FilterCard';
export { GoBackButton } from './GoBackButton';
export { IconButton, type IconButtonProps } from './IconButton';
export { ImageCustom, type ImageCustomProps } from './ImageCustom';
export { IncrementButton, type IncrementButtonProps } from './IncrementButton';
export { type IconName, type IconSource, KitIcon, type KitIconProps } from './KitIcon';
export { Link, type LinkProps } from './Link';
export { ListCard, type ListCardProps } from './ListCard';
export { ListWithIcon, type ListWithIconProps } from './ListWithIcon';
export { Loading } from './Loading';
export { LoadingSticks } from './LoadingSticks';
export { PaginationItems, type PaginationItemsProps } from './PaginationItems';
export { ProgressIndicator, type ProgressIndicatorProps } from './ProgressIndicator';
export { Select, type SelectProps } from './Select';
export { SelectList, type SelectListProps } from './SelectList';
export { Separator, type SeparatorProps } from './Separator';
export { ServiceCard, type ServiceCardProps } from './ServiceCard';
export { Bar, BlueBar, Slider } from './sliderStyles';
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
