import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { Animate } from './Animate';

const TRANSITION = { duration: 200, easing: Easing.bezier(0, 0, 0.2, 1) };

/** Only opacities and places can run on the phone's native side; colours are the script's work. */
export function runTo(level: Animated.Value, toValue: number, native = false) {
  Animate.timing(level, {
    ...TRANSITION,
    toValue,
    useNativeDriver: native && Platform.OS !== 'web',
  }).start();
}

/** An animated value that starts at `start` and runs to `level` whenever that changes. */
export function useLevel(level: number, start = level, native = false): Animated.Value {
  const [value] = useState(() => new Animated.Value(start));
  const target = useRef(start);
  useEffect(() => {
    // An animation that leads nowhere would still redraw the control at every frame.
    if (target.current === level) return;
    target.current = level;
    runTo(value, level, native);
  }, [value, level, native]);
  return value;
}

/** The levels of a control's look. */
export const ControlState = { Disabled: -1, Default: 0, Focused: 1 } as const;

/** Blends the looks of a control: disabled, at rest, and pressed or focused. */
export const blend = <T extends string | number>(
  level: Animated.Value,
  [disabled, rest, active]: [disabled: T, rest: T, active: T],
): Animated.AnimatedInterpolation<T> =>
  level.interpolate({
    inputRange: Object.values(ControlState),
    outputRange: [disabled, rest, active] as string[],
  });
