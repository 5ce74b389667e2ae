import { Animate } from '@zq-bc/design-system';
import { useEffect } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';

/** All blocks shine by one value, so that they do it together and cost one animation. */
const opacity = new Animated.Value(1);
const turn = { duration: 800, easing: Easing.inOut(Easing.ease), useNativeDriver: true };
const loop = Animate.loop(
  Animated.sequence([
    Animate.timing(opacity, { ...turn, toValue: 0.5 }),
    Animate.timing(opacity, { ...turn, toValue: 1 }),
  ]),
);
let blocks = 0;

/** A view that fades and returns without end. */
export function Shine({ style, ...props }: ViewProps) {
  useEffect(() => {
    blocks += 1;
    if (blocks === 1) loop.start();
    return () => {
      blocks -= 1;
      if (blocks === 0) loop.reset();
    };
  }, []);
  return <Animated.View {...props} style={[style, { opacity }]} />;
}
