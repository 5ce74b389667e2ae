import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Pulse } from '~/app/components/pulse';
import { styled } from '~/app/core/theme';

const PULSE = 1000;
const PAUSE = 500;

/** The mark of the step that an order is at. */
export function PulsingBullet() {
  const [beat, setBeat] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setBeat(last => last + 1), PULSE + PAUSE);
    return () => clearInterval(timer);
  }, []);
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
