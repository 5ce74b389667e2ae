export { HeaderSimple } from './HeaderSimple';
export { NavbarLogoZolt } from './NavbarLogoZolt';
