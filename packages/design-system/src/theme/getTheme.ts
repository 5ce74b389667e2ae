import {
  BRAND_TOKENS,
  CALMITOV_TOKENS,
  QUOR_CALMITOV_TOKENS,
  QUOR_TOKENS,
  SUBSCRIPTION_TOKENS,
  TERVOLINEM_AZURK_TOKENS,
  type Tokens,
} from '../tokens/tokenSets';

const themes = {
  calmitov: { name: 'calmitov', ...CALMITOV_TOKENS },
  calmiquor: { name: 'calmiquor', ...BRAND_TOKENS },
  quor: { name: 'quor', ...QUOR_TOKENS },
  tervolinemazurk: { name: 'tervolinemazurk', ...TERVOLINEM_AZURK_TOKENS },
  subscription: { name: 'subscription', ...SUBSCRIPTION_TOKENS },
  quorcalmitov: { name: 'quorcalmitov', ...QUOR_CALMITOV_TOKENS },
};

export type ThemeName = keyof typeof themes;
/** A set handed over directly carries no name. */
export type Theme = Tokens & { name?: string };

/** The theme of this name; any other text gives the plain Calmiquor set. */
export function getTheme(name?: string): Theme {
  return name && Object.hasOwn(themes, name) ? themes[name as ThemeName] : BRAND_TOKENS;
}
