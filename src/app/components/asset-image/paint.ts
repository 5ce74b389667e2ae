import type { Shape } from '@zq-bc/design-system';
import type { AppTheme } from '~/app/core/theme';
import type { Paint, Picture } from '~/assets';

type NamedPaint = Exclude<Paint, `#${string}`>;

const paintsOf = ({ color }: AppTheme): Record<NamedPaint, string> => ({
  ink: color.grayXDark,
  paper: color.white,
  shade: color.grayLight,
  brand: color.primary,
  brandSoft: color.redesignTheme.brand100,
  brandMid: color.redesignTheme.brand200,
  brandDark: color.redesignTheme.brand900,
  accent: color.zivo.badgeText,
  positive: color.success,
  negative: color.alert,
  warning: color.toast.warning,
});

/** Paints of the ground, on which a tinted picture keeps its outline readable. */
const GROUND: readonly (Paint | undefined)[] = ['paper', 'brandSoft', 'brandMid'];

/** The picture's layers in the theme's colours, or in one tint. */
export function paint(picture: Picture, theme: AppTheme, tint?: string): Shape[] {
  const paints = paintsOf(theme);
  const isOutline = picture.layers.every(({ fill, stroke }) => GROUND.includes(fill ?? stroke));
  const colorOf = (name?: Paint) => {
    if (!name) return undefined;
    if (tint && (isOutline || !GROUND.includes(name))) return tint;
    return name.startsWith('#') ? name : paints[name as NamedPaint];
  };
  return picture.layers.map(layer => ({
    ...layer,
    fill: colorOf(layer.fill),
    stroke: colorOf(layer.stroke),
  }));
}
