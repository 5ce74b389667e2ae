import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

const TRANSITION = { duration: 200, easing: Easing.bezier(0, 0, 0.2, 1) };

/** Only opacities and places can run on the phone's native side; colours are the script's work. */
export function runTo(level: Animated.Value, toValue: number, native = false) {
  Animated.timing(level, {
    ...TRANSITION,
    toValue,
    useNativeDriver: native && Platform.OS !== 'web',
  }).start();
}

/** An animated value that runs to `level` at first show and whenever it changes. */
export function useLevel(level: number, start = level, native = false): Animated.Value {
  const [value] = useState(() => new Animated.Value(start));
  useEffect(() => runTo(value, level, native), [value, level, native]);
  return value;
}

/** Blends the three looks of a control along its level: -1 disabled, 0 at rest, 1 pressed or focused. */
export const blend = <T extends string | number>(
  level: Animated.Value,
  [disabled, rest, active]: [disabled: T, rest: T, active: T],
): Animated.AnimatedInterpolation<T> =>
  level.interpolate({ inputRange: [-1, 0, 1], outputRange: [disabled, rest, active] as string[] });
