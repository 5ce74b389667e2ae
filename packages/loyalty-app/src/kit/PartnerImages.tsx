/*
 * Builds a table of picture components once, when the module loads. Partner logos come either from
 * letters on a coloured plate or from artwork of the design system, and the explaining pictures
 * come from the shared sign and scene helpers. The table's keys also serve as a type, so the
 * lookup that turns a partner's key into a logo can only name pictures that exist here.
 */
import { type LogoName, logoArtwork, zoltArtwork } from '@zq-bc/design-system';
import glyphs from './glyphs.json';
import { partnerLetters } from './partnerLetters';
import { picture, scene, sign } from './picture';
import { ZoltThemeDefault } from './theme';

/**
 * Read from the default theme outside any component, so these colours don't follow a theme that is
 * changed while the app runs.
 */
const { brands, greys, partners } = ZoltThemeDefault.colorsZolt;

/**
 * Lays letters over a 120 by 72 rectangle with corners of radius 12. The ground is listed before
 * the letters, as SVG paints later shapes over earlier ones. Ink is white unless it is given, as
 * it is for Bexo, whose letters are dark. The letters argument is a key of partnerLetters, so a
 * misspelt one fails to compile.
 */
const plate = (letters: keyof typeof partnerLetters, ground: string, ink: string = greys.white) =>
  picture({
    box: [120, 72],
    shapes: [
      {
        d: 'M12 0h96a12 12 0 0 1 12 12v48a12 12 0 0 1-12 12H12A12 12 0 0 1 0 60V12A12 12 0 0 1 12 0z',
        fill: ground,
      },
      { d: partnerLetters[letters], fill: ink },
    ],
  });

/**
 * Takes the artwork as it is, with no plate behind it and no colours from here.
 */
const logo = (name: LogoName) => picture(logoArtwork[name]);

/** The partners' logos, and pictures that explain the programme. */
export const PartnerImages = {
  PomarDoce: plate('pomarDoce', '#2E7D3A'),
  Ultri: plate('ultri', '#B4470B'),
  Calmitov: logo('calmitov'),
  CalmiQuor: logo('calmiquor'),
  Casteli: plate('casteli', '#7A4B1D'),
  Tellmark: plate('tellmark', '#0B5C8A'),
  Bexo: plate('bexo', partners.bexoBlue, greys.grey8),
  VLO: plate('vlo', '#8C1C3F'),
  Lumiro: plate('lumiro', brands.purpleDark),
  NotFound: picture({
    box: [96, 96],
    shapes: [
      {
        d: 'M12 0h72a12 12 0 0 1 12 12v72a12 12 0 0 1-12 12H12A12 12 0 0 1 0 84V12A12 12 0 0 1 12 0z',
        fill: greys.grey1,
      },
      { d: glyphs.store, fill: greys.grey4, transform: 'translate(24 24) scale(2)' },
    ],
  }),
  ZoltLogo: picture(zoltArtwork),

  FrameTicket: picture({
    box: [156, 87],
    shapes: [
      {
        d: 'M9 1h138a8 8 0 0 1 8 8v24a10 10 0 0 0 0 21v24a8 8 0 0 1-8 8H9a8 8 0 0 1-8-8V54a10 10 0 0 0 0-21V9a8 8 0 0 1 8-8z',
        stroke: brands.primary,
        strokeWidth: 2,
      },
    ],
  }),

  Register: sign('user'),
  HelpStore: sign('store'),
  P2P: sign('paper-plane'),
  Exchange: sign('gift'),
  Balance: sign('piggy-bank'),

  OnboardingOne: scene('piggy-bank', 'plus', brands.pink),
  OnboardingTwo: scene('shopping-bag', 'percent'),
  OnboardingThree: scene('gift', 'heart', brands.pink),
  OnboardingFour: scene('user-friends', 'paper-plane', brands.primaryDark),

  Store: scene('store'),
  WalletZolt: scene('wallet', 'coins'),
  Success: scene('receipt', 'check', brands.greenDark),
  TShirt: scene('tshirt', 'tag'),
  MobileLumiro: scene('mobile-alt', 'qrcode'),
  CoupomLumiro: scene('receipt', 'barcode'),
};
