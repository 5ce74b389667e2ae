/*
 * Builds one complete token set per brand by laying brand colours, and here and there a font or
 * radius, over the shared base. The order of the spreads matters, since the last value of a key
 * wins. The app name in the Expo config picks `BRAND_TOKENS` once, when the module loads, and what
 * derives from that set follows the choice.
 */
import Constants from 'expo-constants';
import { fontStack } from '../styling/fontStack';
import { baseTokens } from './baseTokens';

/**
 * If any step of the path is missing, the comparison is with `undefined`, and the Calmiquor look
 * is taken.
 */
const isCalmitov = Constants.expoConfig?.extra?.environment?.APP_NAME === 'CALMITOV';

/** A brand's colour: its light tint, at rest and pressed. Buttons that sell have no colour of their own. */
const brandColors = (tint: string, rest: string, pressed: string) => ({
  colorBrand100: tint,
  colorBrand500: rest,
  colorBrand900: pressed,
  colorBrandPure: rest,
  colorBrandDark: pressed,
  colorHighlight500: rest,
  colorHighlight900: pressed,
  colorButtonLabelHighlightPrimaryEnabled: baseTokens.colorContentWhite,
  colorButtonLabelHighlightSecondaryEnabled: rest,
  colorButtonLabelHighlightTertiaryEnabled: rest,
});

export type Tokens = typeof baseTokens & ReturnType<typeof brandColors>;
type TokenName = keyof Tokens;
/**
 * Keeps just the keys that begin with "color", so code that takes such a name can count on a
 * colour string, not a size or weight.
 */
export type ColorTokenName = Extract<TokenName, `color${string}`>;

export const CALMIQUOR_BRAND_TOKENS: Tokens = {
  ...baseTokens,
  ...brandColors('#E4F5F8', '#00788B', '#005766'),
  fontFamilyGlobal: fontStack('Red Hat Display'),
  fontFamilyHighlight: fontStack('Red Hat Display'),
};

export const CALMITOV_TOKENS: Tokens = {
  ...baseTokens,
  ...brandColors('#FDE9EA', '#CE0016', '#95011C'),
  borderRadiusRounded: 4,
};

/** The set that stands around all pages: the looks of the brand that is built. */
export const BRAND_TOKENS: Tokens = isCalmitov ? CALMITOV_TOKENS : CALMIQUOR_BRAND_TOKENS;

/** What it was called when there was one brand. */
export const CALMI_QUOR_TOKENS = BRAND_TOKENS;

/**
 * Follows the built brand in everything but its fonts: the Calmitov build gives it #CE0016 and a
 * radius of 4, any other #00788B and 8.
 */
export const QUOR_TOKENS: Tokens = {
  ...BRAND_TOKENS,
  fontFamilyGlobal: baseTokens.fontFamilyGlobal,
  fontFamilyHighlight: baseTokens.fontFamilyHighlight,
};

export const QUOR_CALMITOV_TOKENS: Tokens = {
  ...baseTokens,
  ...brandColors('#FCEEF1', '#811832', '#541021'),
};

export const TERVOLINEM_AZURK_TOKENS: Tokens = {
  ...baseTokens,
  ...brandColors('#E8F3FC', '#0B5CAD', '#083D73'),
};

/**
 * Makes the subscription purple the brand colour too, so buttons and highlights turn #8D3FF9 at
 * rest and #631BB6 when pressed.
 */
export const SUBSCRIPTION_TOKENS: Tokens = {
  ...baseTokens,
  ...brandColors(
    baseTokens.colorSubscription100,
    baseTokens.colorSubscription500,
    baseTokens.colorSubscription900,
  ),
};

/**
 * `getTheme` has no name for this set; a provider gets it as an object.
 */
export const PRAMEL_TOKENS: Tokens = {
  ...baseTokens,
  ...brandColors('#FFF0E0', '#A84A00', '#733200'),
};

export const WHITELABEL_TOKENS: Tokens = {
  ...baseTokens,
  ...brandColors('#EDEEF2', '#4E5161', '#2C2E38'),
};
