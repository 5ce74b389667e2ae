import { Animate } from '@zq-bc/design-system';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, PanResponder, useWindowDimensions } from 'react-native';
import { useNativeDriver } from '~/app/components/motion';

const SLIDE = 200;
/** Points a millisecond from which a pull down takes the sheet away. */
const FLING = 2;

/** Rises over the page, follows a pull downwards, and goes with a fast one. */
export function StoryContentSheet({ onDismiss, children }: { onDismiss: () => void; children: ReactNode }) {
  const { height } = useWindowDimensions();
  const [offset] = useState(() => new Animated.Value(height));
  const slideTo = (toValue: number, onEnd?: () => void) =>
    Animate.timing(offset, { toValue, duration: SLIDE, useNativeDriver }).start(onEnd);

  useEffect(() => {
    Animate.timing(offset, { toValue: 0, duration: SLIDE, useNativeDriver }).start();
  }, [offset]);

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(0, dy)),
    onPanResponderRelease: (_, { dy, vy }) =>
      dy > 0 && vy > FLING ? slideTo(height, onDismiss) : slideTo(0),
    onPanResponderTerminate: () => slideTo(0),
  });
  return (
    <Animated.View {...panHandlers} style={{ flex: 1, transform: [{ translateY: offset }] }}>
      {children}
    </Animated.View>
  );
}
