export { BottomSheet, type BottomSheetProps } from './bottom-sheet/BottomSheet';
export { ActionMenu } from './button/ActionMenu';
export { Button, type ButtonProps } from './button/Button';
export type { ButtonStyleType } from './button/buttonColors';
export { CardCategory, type CardCategoryProps } from './card-category/CardCategory';
export { CardInformative, type CardInformativeProps } from './card-informative/CardInformative';
export { CardProduct, type CardProductProps } from './card-product/CardProduct';
export { CardShape, type CardShapeProps } from './card-shape/CardShape';
export { Chip, type ChipProps } from './chip/Chip';
export { Content, type ContentProps } from './content/Content';
export { Counter, type CounterProps } from './counter/Counter';
export { Drawing } from './drawing/Drawing';
export type { DrawingProps, Shape } from './drawing/shape';
export { Favorite, type FavoriteProps } from './favorite/Favorite';
export { describedBy } from './field/describedBy';
export { FieldButton, type FieldButtonProps } from './field/FieldButton';
export { selectOnFocus } from './field/selectOnFocus';
export { decodeEntities } from './html/decodeEntities';
export { HtmlText, type HtmlTextProps } from './html/HtmlText';
export { HtmlView, type HtmlViewProps } from './html/HtmlView';
export { loadGlyphs } from './icon/glyphs';
export { Icon, type IconProps, type IconSize } from './icon/Icon';
export { ICON_LIST, ICON_NAMES, icoMoonConfig } from './icon/iconSet';
export { InputSelect, type InputSelectProps, type SelectChange } from './input-select/InputSelect';
export type { SelectOption } from './input-select/options';
export { InputToken, type InputTokenProps } from './input-token/InputToken';
export { Link, type LinkProps } from './link/Link';
export { ListItem, type ListItemProps } from './list-item/ListItem';
export {
  Calmiquor,
  Calmitov,
  Merfo,
  QuorBlack as Black,
  QuorColored as Colored,
  QuorWhite as White,
} from './logo/brandLogos';
export { CalmiQuorRebrand, type CalmiQuorRebrandProps } from './logo/CalmiQuorRebrand';
export { type LogoArtwork, type LogoName, logoArtwork } from './logo/logoArtwork';
export * from './logo/logoSizes';
export { zoltArtwork } from './logo/zoltArtwork';
export { applyMask } from './mask/mask';
export type { MaskChangeConfig, MaskRules } from './mask/maskRules';
export * as masks from './mask/maskRules';
export { useMaskedText } from './mask/useMaskedText';
export { addDays, monthNames, todayText, weekDayNames } from './month-calendar/days';
export { MonthCalendar, type MonthCalendarProps } from './month-calendar/MonthCalendar';
export { ProductCard, type ProductCardProps } from './product-card/ProductCard';
export { ProgressToast, type ProgressToastProps } from './progress-toast/ProgressToast';
export { Rating, type RatingProps } from './rating/Rating';
export { SearchBar, type SearchBarProps } from './search-bar/SearchBar';
export { Checkbox, type CheckboxProps } from './selection/Checkbox';
export { Radio, type RadioProps } from './selection/Radio';
export { Switch, type SwitchProps } from './selection/Switch';
export { Animate, isMotionReduced } from './shared/Animate';
export { Announced } from './shared/Announced';
export { asOldPrice } from './shared/asOldPrice';
export { Column, inColumn, useColumn } from './shared/Column';
export { InFrontContext } from './shared/InFrontContext';
export { blend, useLevel } from './shared/motion';
export { percentOf } from './shared/percentOf';
export { type RatingFill, starFills } from './shared/starFills';
export { useAnnouncement, useChangeAnnouncement } from './shared/useAnnouncement';
export { focusFrame, useFocusOnOpen } from './shared/useFocusOnOpen';
export { useLargeText } from './shared/useLargeText';
export { Window } from './shared/Window';
export { withSpokenPrefix } from './shared/withSpokenPrefix';
export { Snackbar, type SnackbarProps } from './snackbar/Snackbar';
export { StepRing, type StepRingProps } from './step-ring/StepRing';
export { createStyled } from './styling/createStyled';
export { fontStack } from './styling/fontStack';
export { ThemeLayer, useThemeRecord } from './styling/ThemeContext';
export { Tag, type TagProps } from './tag/Tag';
export { TextField, type TextFieldProps } from './text-field/TextField';
export { capitalize, convertRGBToRGBA } from './theme/colors';
export { getTheme, type Theme, type ThemeName } from './theme/getTheme';
export { ThemeProvider } from './theme/ThemeProvider';
export * from './tokens/tokenSets';
export { imgEmpty } from './utils/assets/imgEmpty';
export { Wheel, type WheelProps } from './wheel/Wheel';
