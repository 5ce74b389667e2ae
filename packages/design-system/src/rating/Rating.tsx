import { View } from 'react-native';
import type { IconSize } from '../icon/Icon';
import { type RatingFill, starFills } from '../shared/starFills';
import { styled } from '../theme/styled';
import { RatingsStarItem } from './RatingsStarItem';

export interface RatingProps {
  average: number;
  size?: IconSize;
}

const fillOfFraction = (fraction: number): RatingFill => {
  if (fraction < 0.3) return 'Empty';
  return fraction < 0.8 ? 'Half' : 'Full';
};

export function Rating({ average, size = 'medium' }: RatingProps) {
  return (
    <Row accessible role="img" aria-label={`${average} de 5`.replace('.', ',')}>
      {starFills(average, 5, fillOfFraction).map((status, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a star is its place in the row
        <RatingsStarItem key={index} index={index} size={size} status={status} />
      ))}
    </Row>
  );
}

const Row = styled(View)({ flexDirection: 'row', alignSelf: 'flex-start' });
