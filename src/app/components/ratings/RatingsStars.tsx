import { Drawing, type RatingFill, type Shape, starFills } from '@zq-bc/design-system';
import { View } from 'react-native';
import { type AppTheme, useTheme } from '~/app/core/theme';
import { assetsOf, findPicture } from '~/assets';
import { ASSET_POINTS, type AssetSize, paint } from '../asset-image';

const fillOfFraction = (fraction: number): RatingFill => {
  if (fraction === 0) return 'Empty';
  return fraction < 1 ? 'Half' : 'Full';
};

/** Each star's fill; without ratings all of them are transparent. */
export const getRatingLevelFill = (average: number | undefined, stars: number) =>
  average ? starFills(average, stars, fillOfFraction) : Array<'Transparent'>(stars).fill('Transparent');

/** The grid on which a star is drawn. */
const GRID = 24;

const drawStar = (theme: AppTheme, fill: string): Shape[] => {
  const picture = findPicture(assetsOf(theme.theme), `icon.custom.ratingsStar${fill}`);
  return picture ? paint(picture, theme) : [];
};

/** A star's outline further right. */
const moveBy = (left: number, d: string) =>
  d.replace(/([ML])([\d.]+)/g, (_all, step: string, x: string) => step + (Number(x) + left));

/** One shape for all that looks the same: lists show many stars, and phones pay for each shape too. */
function drawStars(theme: AppTheme, fills: readonly string[], step: number): Shape[] {
  const shapes = new Map<string, Shape>();
  for (const [place, fill] of fills.entries())
    for (const shape of drawStar(theme, fill)) {
      const look = `${shape.fill} ${shape.stroke}`;
      const d = (shapes.get(look)?.d ?? '') + moveBy(place * step, shape.d);
      shapes.set(look, { ...shape, d });
    }
  return [...shapes.values()];
}

interface RatingsStarsProps {
  average?: number;
  qtyStars?: number;
  size?: AssetSize;
  spaceBetweenStars?: number;
  /** Leaves a gap of this height under the stars. */
  height?: number;
}

/** All stars are one drawing. */
export function RatingsStars({
  average,
  qtyStars = 5,
  size = 'xxsmall',
  spaceBetweenStars = 2.5,
  height = 0,
}: RatingsStarsProps) {
  const theme = useTheme();
  const label = average ? `${average} de ${qtyStars}`.replace('.', ',') : undefined;
  const points = ASSET_POINTS[size];
  const width = qtyStars * (points + spaceBetweenStars) - spaceBetweenStars;
  const step = (GRID * (points + spaceBetweenStars)) / points;
  return (
    <View
      accessible={Boolean(label)}
      role={label ? 'img' : undefined}
      aria-label={label}
      style={{ width, height: points, marginBottom: height }}
    >
      <Drawing
        box={[(GRID * width) / points, GRID]}
        shapes={drawStars(theme, getRatingLevelFill(average, qtyStars), step)}
      />
    </View>
  );
}
