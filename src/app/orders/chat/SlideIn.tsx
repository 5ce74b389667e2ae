/*
 * Fades its children in while moving them sideways into place; one animated value, started by an
 * effect after mounting, drives both.
 */
import { Animate } from '@zq-bc/design-system';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useNativeDriver } from '~/app/components/motion';

const TRAVEL = 80;

/** Brings its content in from the side once. */
export function SlideIn({ fromRight, children }: { fromRight?: boolean; children: ReactNode }) {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animate.timing(shown, { toValue: 1, duration: 400, useNativeDriver }).start();
  }, [shown]);
  const start = fromRight ? TRAVEL : -TRAVEL;
  // At a value of 0.5 the offset is 40 with `fromRight` and -40 without it.
  const translateX = shown.interpolate({ inputRange: [0, 1], outputRange: [start, 0] });
  return <Animated.View style={{ opacity: shown, transform: [{ translateX }] }}>{children}</Animated.View>;
}
