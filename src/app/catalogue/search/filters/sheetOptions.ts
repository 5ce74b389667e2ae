import { type SearchSort, sortOptions, sortParamStrategy } from '~/app/core/search';
import type { AppTheme } from '~/app/core/theme';

export interface SheetOption {
  key: string;
  sortParam: SearchSort;
  icon: string;
  description: string;
  accessibilityLabel: string;
  analytics?: { event: string };
}

/** The sorts that have both an icon in the brand's theme and texts, in the theme's order. */
export function sheetOptions({ asset }: AppTheme): SheetOption[] {
  const texts = sortOptions();
  return Object.entries(asset.custom.sortFilter).flatMap(([key, icon]) => {
    const text = texts[key];
    const sortParam = sortParamStrategy(key);
    if (!icon || !text || !sortParam) return [];
    const { label, accessibility, analytics } = text;
    return { key, sortParam, icon, description: label, accessibilityLabel: accessibility, analytics };
  });
}
