import {
  CALMIQUOR_BRAND_TOKENS,
  CALMITOV_TOKENS,
  type Tokens,
  WHITELABEL_TOKENS,
} from '@zq-bc/design-system';

/** What tells the brands apart. */
export interface Palette {
  tokens: Tokens;
  /** Ground and text of discounts, offers and badges, and of nothing else. */
  highlight100: string;
  highlight500: string;
  header: string;
  /** Of a product's discount, of the dashes behind its badge, and of what invites to the loyalty programme. */
  discount: string;
  dashes: string;
  invitation: string;
  /** Ground and text of the palest badge. */
  badge: { ground: string; text: string };
  /** The chosen section of offers, with the customer's consent and without. */
  offers: { circle: string; ground: string; text: string; locked: string };
  corners: { regular: number; medium: number; large: number; xLarge: number; xxLarge: number };
  text: 'Inter' | 'OpenSans' | 'RedHatDisplay';
}

const square = { regular: 4, medium: 8, large: 8, xLarge: 12, xxLarge: 16 };
const round = { regular: 8, medium: 12, large: 16, xLarge: 24, xxLarge: 32 };

const quor = {
  discount: '#D8315A',
  dashes: '#6D7188',
  invitation: '#CE1340',
  badge: { ground: '#FCEEF1', text: '#811832' },
  offers: { circle: '#EBFCFF', ground: '#EBFCFF', text: '#008094', locked: '#EB0017' },
};

export const commonPalette: Palette = {
  tokens: WHITELABEL_TOKENS,
  highlight100: WHITELABEL_TOKENS.colorBrand100,
  highlight500: WHITELABEL_TOKENS.colorBrand500,
  header: '#FFFFFF',
  ...quor,
  corners: square,
  text: 'OpenSans',
};

export const calmiquorPalette: Palette = {
  tokens: CALMIQUOR_BRAND_TOKENS,
  highlight100: '#FCEEF1',
  highlight500: '#CE2650',
  header: CALMIQUOR_BRAND_TOKENS.colorBrand100,
  ...quor,
  corners: round,
  text: 'RedHatDisplay',
};

export const calmitovPalette: Palette = {
  tokens: CALMITOV_TOKENS,
  highlight100: '#F5F6FF',
  highlight500: '#3853D8',
  header: '#FFFFFF',
  discount: '#3853D8',
  dashes: '#B5BDC5',
  invitation: '#C02635',
  badge: { ground: '#FFEBED', text: '#EB0017' },
  offers: { circle: '#FFEBED', ground: '#FFF3F4', text: '#EB0017', locked: '#EB0017' },
  corners: square,
  text: 'Inter',
};
