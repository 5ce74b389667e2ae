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

const drawStar = (theme: AppTheme, fill: string, left: number): Shape[] => {
  const picture = findPicture(assetsOf(theme.theme), `icon.custom.ratingsStar${fill}`);
  return picture ? paint(picture, theme).map(shape => ({ ...shape, transform: `translate(${left} 0)` })) : [];
};

interface RatingsStarsProps {
  average?: number;
  qtyStars?: number;
  size?: AssetSize;
  spaceBetweenStars?: number;
  /** Leaves a gap of this height under the stars. */
  height?: number;
}

/** All stars are one drawing: lists show many of them, and phones pay for each view. */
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
        shapes={getRatingLevelFill(average, qtyStars).flatMap((fill, place) =>
          drawStar(theme, fill, place * step),
        )}
      />
    </View>
  );
}
