import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

const TRANSITION = { duration: 200, easing: Easing.bezier(0, 0, 0.2, 1) };

/** Colours can only be animated by the script, so that is the rule; opacities may run on the native side. */
export function runTo(level: Animated.Value, toValue: number, useNativeDriver = false) {
  Animated.timing(level, { ...TRANSITION, toValue, useNativeDriver }).start();
}

/** An animated value that runs to `level` at first show and whenever it changes. */
export function useLevel(level: number, start = level, useNativeDriver = false): Animated.Value {
  const [value] = useState(() => new Animated.Value(start));
  useEffect(() => runTo(value, level, useNativeDriver), [value, level, useNativeDriver]);
  return value;
}
