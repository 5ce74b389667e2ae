import { fontStack } from '../styling/fontStack';
import { baseTokens } from './baseTokens';
import { isCalmitov } from './builtBrand';

interface BrandColors {
  colorBrand100: string;
  colorBrand500: string;
  colorBrand900: string;
  colorBrandPure: string;
  colorBrandDark: string;
}

export type Tokens = typeof baseTokens & BrandColors;
export type TokenName = keyof Tokens;
export type ColorTokenName = Extract<TokenName, `color${string}`>;

export const CALMIQUOR_BRAND_TOKENS: Tokens = {
  ...baseTokens,
  colorBrand100: '#E4F5F8',
  colorBrand500: '#00788B',
  colorBrand900: '#005766',
  colorBrandPure: '#00788B',
  colorBrandDark: '#005766',
  fontFamilyGlobal: fontStack('Red Hat Display'),
  fontFamilyHighlight: fontStack('Red Hat Display'),
};

export const CALMITOV_TOKENS: Tokens = {
  ...baseTokens,
  colorBrand100: '#FDE9EA',
  colorBrand500: '#CE0016',
  colorBrand900: '#95011C',
  colorBrandPure: '#EB0017',
  colorBrandDark: '#95011C',
  colorHighlight500: '#3853D8',
  colorHighlight900: '#263A9E',
  colorButtonLabelHighlightSecondaryEnabled: '#3853D8',
  colorButtonLabelHighlightTertiaryEnabled: '#3853D8',
  borderRadiusRounded: 4,
};

/** The set that stands around all pages: the looks of the brand that is built. */
export const BRAND_TOKENS: Tokens = isCalmitov ? CALMITOV_TOKENS : CALMIQUOR_BRAND_TOKENS;

/** What it was called when there was one brand. */
export const CALMI_QUOR_TOKENS = BRAND_TOKENS;

export const QUOR_TOKENS: Tokens = {
  ...BRAND_TOKENS,
  fontFamilyGlobal: baseTokens.fontFamilyGlobal,
  fontFamilyHighlight: baseTokens.fontFamilyHighlight,
};

export const QUOR_CALMITOV_TOKENS: Tokens = {
  ...baseTokens,
  colorBrand100: '#FCEEF1',
  colorBrand500: '#811832',
  colorBrand900: '#541021',
  colorBrandPure: '#811832',
  colorBrandDark: '#541021',
};

export const TERVOLINEM_AZURK_TOKENS: Tokens = {
  ...baseTokens,
  colorBrand100: '#E8F3FC',
  colorBrand500: '#0B5CAD',
  colorBrand900: '#083D73',
  colorBrandPure: '#0B5CAD',
  colorBrandDark: '#083D73',
};

export const SUBSCRIPTION_TOKENS: Tokens = {
  ...baseTokens,
  colorBrand100: baseTokens.colorSubscription100,
  colorBrand500: baseTokens.colorSubscription500,
  colorBrand900: baseTokens.colorSubscription900,
  colorBrandPure: baseTokens.colorSubscriptionPure,
  colorBrandDark: baseTokens.colorSubscription900,
};

export const PRAMEL_TOKENS: Tokens = {
  ...baseTokens,
  colorBrand100: '#FFF0E0',
  colorBrand500: '#A84A00',
  colorBrand900: '#733200',
  colorBrandPure: '#A84A00',
  colorBrandDark: '#733200',
};

export const WHITELABEL_TOKENS: Tokens = {
  ...baseTokens,
  colorBrand100: '#EDEEF2',
  colorBrand500: '#4E5161',
  colorBrand900: '#2C2E38',
  colorBrandPure: '#4E5161',
  colorBrandDark: '#2C2E38',
};
