import glyphs from '../../kit/glyphs.json';
import { ZoltThemeDefault } from '../../kit/theme';

const { brands, greys } = ZoltThemeDefault.colorsZolt;

const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 225" width="720" height="450">
  <path fill="${brands.purpleDark}" d="M0 0h360v225H0z"/>
  <path fill="${brands.purple}" d="M0 170C90 110 170 240 360 130v95H0z"/>
  <path fill="${brands.yellow}" d="${glyphs.gift}" transform="translate(126 52) scale(4.500)"/>
  <path fill="${greys.white}" d="${glyphs.star}" transform="translate(56 40) scale(1.500)"/>
  <path fill="${brands.primaryLight}" d="${glyphs.star}" transform="translate(268 110) scale(2)"/>
</svg>`;

/** Stands for whatever the programme advertises. */
export const bannerMock = `data:image/svg+xml;base64,${btoa(svg)}`;
