/*
 * Fades its children in while they move up, once after mounting.
 */
import { Animate } from '@zq-bc/design-system';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useNativeDriver } from '../motion';

/** Lets a banner rise into its place. */
export function AnimatedBanner({ children }: { children: ReactNode }) {
  // Created lazily and kept, so a re-render doesn't restart the banner from 0.
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animate.timing(shown, { toValue: 1, duration: 300, useNativeDriver }).start();
  }, [shown]);
  // At 0.5 the banner is half opaque and 8 points below its place.
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [16, 0] });
  return <Animated.View style={{ opacity: shown, transform: [{ translateY }] }}>{children}</Animated.View>;
}
