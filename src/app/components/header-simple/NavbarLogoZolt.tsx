import { NavbarLogoStyled } from '../header';

/** The loyalty programme's logo in place of a title. */
export function NavbarLogoZolt() {
  return <NavbarLogoStyled value="image.custom.zolt.zoltNavbarLogo" />;
}
NavbarLogoZolt.options = { name: 'NavbarLogoZolt' };
