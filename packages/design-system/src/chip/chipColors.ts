import { convertRGBToRGBA } from '../theme/colors';
import type { Theme } from '../theme/getTheme';

export type ChipType = 'filter' | 'field' | 'suggestion';

export function getBGColors(theme: Theme) {
  const weakest = theme.opacityLevelWeakest;
  const overlay = (color: string, opacity = weakest) => ({
    unpressed: 'transparent',
    pressed: convertRGBToRGBA(color, opacity),
  });
  return {
    filter: { unselected: overlay(theme.colorBackgroundBlack), selected: overlay(theme.colorBrand500) },
    field: { unselected: overlay(theme.colorBackgroundBlack, 0.16), selected: overlay(theme.colorBrand900) },
    suggestion: {
      unselected: { unpressed: 'transparent', pressed: 'transparent' },
      selected: overlay(theme.colorBrand900),
    },
  };
}

export const getBorderColors = (theme: Theme) => ({
  unselected: theme.colorBackground500,
  selected: theme.colorBrand500,
});

export const getInnerContentColors = (theme: Theme) => ({
  unselected: theme.colorContent700,
  selected: theme.colorBrand500,
});

export const getDisabledColors = (theme: Theme) => ({
  border: theme.colorBackground300,
  content: theme.colorContent400,
});
