export { Header, type HeaderProps } from './Header';
export {
  type CartLine,
  type CartSource,
  headerParts,
  type SearchHistoryOverlayProps,
  type SearchNavbarProps,
} from './HeaderParts';
export { FlexView, LoadingView, MainStyledView, NavbarLogoStyled } from './headerStyled';
export { closeOnLeave, keepFocus } from './keepFocus';
export { NavButton, NavButtonComponent, type NavButtonProps } from './NavButton';
export { useCartLines } from './useCartLines';
export { useCloseOnBack } from './useCloseOnBack';
