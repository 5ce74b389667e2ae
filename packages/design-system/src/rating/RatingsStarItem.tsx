import { View } from 'react-native';
import { Icon, type IconSize } from '../icon/Icon';
import type { RatingFill } from '../shared/starFills';
import { styled } from '../theme/styled';

interface RatingsStarItemProps {
  /** The star's place in its row, from 0. */
  index: number;
  size?: IconSize;
  status: RatingFill;
}

const FILL_COLOR = 'rgba(230, 162, 26, 1)';
const OUTLINE_COLOR = 'rgba(131, 92, 15, 1)';

export function RatingsStarItem({ index, size, status }: RatingsStarItemProps) {
  return (
    <View testID={`star-${index}-${status}`}>
      {status !== 'Empty' && (
        <Under>
          <Icon
            symbol={status === 'Half' ? 'zqicon-star-half' : 'zqicon-star-filled'}
            size={size}
            color={FILL_COLOR}
          />
        </Under>
      )}
      <Icon symbol="zqicon-star-outline" size={size} color={OUTLINE_COLOR} />
    </View>
  );
}

const Under = styled(View)({ position: 'absolute', inset: 0 });
