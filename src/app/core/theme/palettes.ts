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
  corners: { regular: number; medium: number; large: number; xLarge: number; xxLarge: number };
  text: 'Inter' | 'OpenSans' | 'RedHatDisplay';
}

const square = { regular: 4, medium: 8, large: 8, xLarge: 12, xxLarge: 16 };
const round = { regular: 8, medium: 12, large: 16, xLarge: 24, xxLarge: 32 };

export const commonPalette: Palette = {
  tokens: WHITELABEL_TOKENS,
  highlight100: WHITELABEL_TOKENS.colorBrand100,
  highlight500: WHITELABEL_TOKENS.colorBrand500,
  header: '#FFFFFF',
  corners: square,
  text: 'OpenSans',
};

export const calmiquorPalette: Palette = {
  tokens: CALMIQUOR_BRAND_TOKENS,
  highlight100: '#FCEEF1',
  highlight500: '#CE2650',
  header: CALMIQUOR_BRAND_TOKENS.colorBrand100,
  corners: round,
  text: 'RedHatDisplay',
};

export const calmitovPalette: Palette = {
  tokens: CALMITOV_TOKENS,
  highlight100: '#F5F6FF',
  highlight500: '#3853D8',
  header: '#FFFFFF',
  corners: square,
  text: 'Inter',
};
