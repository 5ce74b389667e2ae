import { type RatingFill, starFills } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AssetImage, type AssetSize } from '../asset-image';
import { VSeparator } from '../layout';
import { RatingsStarItem, RatingsStarsWrapper } from './ratingsStyled';

const fillOfFraction = (fraction: number): RatingFill => {
  if (fraction === 0) return 'Empty';
  return fraction < 1 ? 'Half' : 'Full';
};

/** Each star's fill; without ratings all of them are transparent. */
export const getRatingLevelFill = (average: number | undefined, stars: number) =>
  average ? starFills(average, stars, fillOfFraction) : Array<'Transparent'>(stars).fill('Transparent');

interface RatingsStarsProps {
  average?: number;
  qtyStars?: number;
  size?: AssetSize;
  spaceBetweenStars?: number;
  /** Leaves a gap of this height under each star. */
  height?: number;
}

export function RatingsStars({
  average,
  qtyStars = 5,
  size = 'xxsmall',
  spaceBetweenStars = 2.5,
  height,
}: RatingsStarsProps) {
  const label = average ? `${average} de ${qtyStars}`.replace('.', ',') : undefined;
  return (
    <RatingsStarsWrapper accessible={Boolean(label)} role={label ? 'img' : undefined} aria-label={label}>
      {getRatingLevelFill(average, qtyStars).map((fill, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a star is its place in the row
        <RatingsStarItem key={place} style={{ marginLeft: place ? spaceBetweenStars : 0 }}>
          <View testID={`star-${fill}`}>
            <AssetImage value={`icon.custom.ratingsStar${fill}`} size={size} />
          </View>
          {height !== undefined && <VSeparator height={height} />}
        </RatingsStarItem>
      ))}
    </RatingsStarsWrapper>
  );
}
