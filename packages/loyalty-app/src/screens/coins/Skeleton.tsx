import { useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { styled } from '../../kit/theme';
import { useLoop } from '../../kit/useLoop';

const EASING = Easing.inOut(Easing.ease);

/** A box with a band of light that runs across it, in place of what is still to come. */
export function Skeleton({ duration = 700 }: { duration?: number }) {
  const [width, setWidth] = useState(0);
  const progress = useLoop(true, { duration, easing: EASING });
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, width] });
  return (
    <Box
      accessible
      role="progressbar"
      accessibilityLabel="Carregando"
      onLayout={({ nativeEvent: { layout } }) => layout.width && setWidth(layout.width)}
    >
      <Band style={{ transform: [{ translateX }] }} />
    </Box>
  );
}

const Box = styled(View)(theme => ({
  width: '100%',
  height: '100%',
  overflow: 'hidden',
  backgroundColor: theme.colorsZolt.greys.grey2,
}));
const Band = styled(Animated.View)(theme => ({
  width: '40%',
  height: '100%',
  opacity: 0.2,
  backgroundColor: theme.colorsZolt.greys.grey1,
}));
