import { capitalize } from '../theme/colors';
import type { Theme } from '../theme/getTheme';
import type { ColorTokenName } from '../tokens/tokenSets';

export interface TagColors {
  labelBGColor: string;
  labelColor: string;
  valueBGColor?: string;
  valueColor?: string;
}

type TagColorFamily =
  Extract<ColorTokenName, `colorTag${string}700`> extends `colorTag${infer Word}700` ? Word : never;
/** A colour word of the tag palette, such as "red". */
export type TagColor = Uncapitalize<TagColorFamily>;

/** "pair" is a tag with a value; the others are a label alone. */
type TagVariant = 'pair' | 'primary' | 'secondary';

/** The colours of one family: a light box with strong text, and a strong box with light text. */
const family = (light: string, strong: string, onStrong: string): Record<TagVariant, TagColors> => ({
  pair: { labelBGColor: light, labelColor: strong, valueBGColor: strong, valueColor: onStrong },
  primary: { labelBGColor: strong, labelColor: onStrong },
  secondary: { labelBGColor: light, labelColor: strong },
});

export function getColors(theme: Theme) {
  const brand = family(theme.colorBrand100, theme.colorBrand500, theme.colorContentWhite);
  const subscription = family(
    theme.colorSubscription100,
    theme.colorSubscription500,
    theme.colorContentWhite,
  );
  const onBlack = { labelBGColor: theme.colorBackgroundBlack, labelColor: theme.colorContentWhite };
  const campaign = theme.name === 'calmiquor' ? '#32B9C5' : '#EE7B56';
  return {
    pair: {
      brand: brand.pair,
      subscription: subscription.pair,
      'black-friday': { ...onBlack, valueBGColor: campaign, valueColor: theme.colorContent900 },
    },
    primary: { brand: brand.primary, subscription: subscription.primary, 'black-friday': onBlack },
    secondary: {
      brand: brand.secondary,
      subscription: subscription.secondary,
      'black-friday': { labelBGColor: campaign, labelColor: theme.colorContent900 },
    },
  } satisfies Record<TagVariant, Record<string, TagColors>>;
}

export function getTagColors(theme: Theme, color: TagColor) {
  const word = capitalize(color);
  return family(theme[`colorTag${word}100`], theme[`colorTag${word}700`], theme.colorContentWhite);
}
