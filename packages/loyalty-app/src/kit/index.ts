export { formatToThousand } from '../core/formats';
export { Accordion, type AccordionProps } from './Accordion';
export { Avatar } from './Avatar';
export { BannerCarousel, type BannerCarouselProps } from './BannerCarousel';
export { BottomMenu, type BottomMenuProps } from './BottomMenu';
export { BrandCard, type BrandCardProps } from './BrandCard';
export { BrandCardCarousel, type BrandCardCarouselProps } from './BrandCardCarousel';
export { BrandCategory, type BrandCategoryProps } from './BrandCategory';
export { BrandCategoryCarousel, type BrandCategoryCarouselProps } from './BrandCategoryCarousel';
export { Button, type ButtonProps } from './Button';
export { Callout, type CalloutProps } from './Callout';
export { CatalogList, type CatalogListProps } from './CatalogList';
export { ChatButton, type ChatButtonProps } from './ChatButton';
export { Checkbox, type CheckboxProps } from './Checkbox';
export { Container, type ContainerProps } from './Container';
export { CopyToast } from './CopyToast';
export { Coursel } from './Coursel';
export { DefaultLabel, type DefaultLabelProps } from './DefaultLabel';
export { DefaultMarker, type DefaultMarkerProps } from './DefaultMarker';
export { Dialog, type DialogProps } from './Dialog';
export { DynamicSvg, type DynamicSvgProps } from './DynamicSvg';
export { EnumeratedCard, type EnumeratedCardProps } from './EnumeratedCard';
export { ErrorApi, type ErrorApiProps } from './ErrorApi';
export { ErrorPrize } from './ErrorPrize';
export { FilterCard, type FilterCardProps } from './FilterCard';
export { formatNumber } from './formatNumber';
export { GoBackButton } from './GoBackButton';
export { Header, type HeaderIcon, type HeaderProps } from './Header';
export { HeaderFilter, type HeaderFilterProps, hasBackgroundLight } from './HeaderFilter';
export { HTMLRender, type HTMLRenderProps } from './HTMLRender';
export { HtmlContent, type HtmlContentProps } from './HtmlContent';
export { IconButton, type IconButtonProps } from './IconButton';
export { Illustrations } from './Illustrations';
export { ImageCustom, type ImageCustomProps } from './ImageCustom';
export { type CardEntry, ImageDescriptionFlex, type ImageDescriptionFlexProps } from './ImageDescriptionFlex';
export { IncrementButton, type IncrementButtonProps } from './IncrementButton';
export { InfoAboutZoltCardList, type InfoAboutZoltCardListProps } from './InfoAboutZoltCardList';
export { InfoModal, type InfoModalProps } from './InfoModal';
export { type IconName, type IconSource, KitIcon, type KitIconProps } from './KitIcon';
export { Link, type LinkProps } from './Link';
export { ListCard, type ListCardProps } from './ListCard';
export { ListWithIcon, type ListWithIconProps } from './ListWithIcon';
export { Loading } from './Loading';
export { LoadingSticks } from './LoadingSticks';
export { MessageBar, type MessageBarProps } from './MessageBar';
export { ModalView, type ModalViewProps } from './ModalView';
export { MoreProductsCard, type MoreProductsCardProps } from './MoreProductsCard';
export { OrderByModal, type OrderByModalProps } from './OrderByModal';
export { PaginationItems, type PaginationItemsProps } from './PaginationItems';
export { PartnerCarousel, type PartnerCarouselProps } from './PartnerCarousel';
export { PartnerImages } from './PartnerImages';
export { PartnerLogo, type PartnerLogoProps } from './PartnerLogo';
export { type EarningPartner, PartnerReaisCarousel } from './PartnerReaisCarousel';
export { PriceResume, type PriceResumeProps } from './PriceResume';
export { ProductCard, type ProductCardProps } from './ProductCard';
export { ProductItem, type ProductItemProps } from './ProductItem';
export { ProductRecommendations, type ProductRecommendationsProps } from './ProductRecommendations';
export { ProgressIndicator, type ProgressIndicatorProps } from './ProgressIndicator';
export { disc, type PictureProps, picture, scene, sign } from './picture';
export { Radio, type RadioProps } from './Radio';
export { SearchField, type SearchFieldProps } from './SearchField';
export { Select, type SelectProps } from './Select';
export { SelectList, type SelectListProps } from './SelectList';
export { Separator, type SeparatorProps } from './Separator';
export { ServiceCard, type ServiceCardProps } from './ServiceCard';
export { SimpleBanner, type SimpleBannerProps } from './SimpleBanner';
export { StatusBarContext, StatusBarProvider, useStatusBar, useStatusBarColor } from './StatusBarProvider';
export { Statusbar } from './Statusbar';
export { Swiper, type SwiperHandle, type SwiperProps } from './Swiper';
export { Bar, BlueBar, Slider } from './sliderStyles';
export { TabBar, type TabBarProps } from './TabBar';
export { Tag, type TagProps } from './Tag';
export { Text, type TextColorName, type TextProps, type TypographyName } from './Text';
export { TextField, type TextFieldProps } from './TextField';
export { Toggle, type ToggleProps } from './Toggle';
export { ToggleHeader, type ToggleHeaderProps } from './ToggleHeader';
export { Tooltip, type TooltipProps } from './Tooltip';
export {
  Percentage,
  styled,
  ThemeProvider,
  useThemeContext,
  ValuePx,
  type ZoltTheme,
  ZoltThemeDefault,
} from './theme';
export { useChatBot } from './useChatBot';
export { ZoltMoneyStatus, type ZoltMoneyStatusProps } from './ZoltMoneyStatus';
