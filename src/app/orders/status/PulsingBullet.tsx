import { View } from 'react-native';
import { Pulse, useBeat } from '~/app/components/pulse';
import { styled } from '~/app/core/theme';

const PULSE = 1000;
const PAUSE = 500;

/** The mark of the step that an order is at. */
export function PulsingBullet() {
  const beat = useBeat(PULSE + PAUSE);
  return (
    <Place>
      <Pulse beat={beat} duration={PULSE}>
        <Circle />
      </Pulse>
    </Place>
  );
}

const Place = styled(View)(({ spacing }) => ({ marginHorizontal: -spacing.small / 2 }));
const Circle = styled(View)(({ color, spacing }) => {
  const side = spacing.small + spacing.large;
  return {
    width: side,
    height: side,
    borderRadius: side / 2,
    borderWidth: 6,
    borderColor: color.grayLight,
    backgroundColor: color.secondary,
  };
});
