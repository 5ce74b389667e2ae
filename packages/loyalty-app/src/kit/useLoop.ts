import { Animate } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { Animated, Easing, type EasingFunction, Platform } from 'react-native';

interface Loop {
  duration: number;
  easing?: EasingFunction;
  /** Turns and shifts by points can run on the phone's native side; other changes are the script's work. */
  native?: boolean;
}

/** A value that runs from 0 to 1, again and again, for as long as `isRunning`. */
export function useLoop(
  isRunning: boolean,
  { duration, easing = Easing.linear, native = true }: Loop,
): Animated.Value {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isRunning) return;
    const useNativeDriver = native && Platform.OS !== 'web';
    const loop = Animate.loop(
      Animate.timing(progress, { toValue: 1, duration, easing, useNativeDriver, isInteraction: false }),
    );
    loop.start();
    return () => loop.stop();
  }, [progress, isRunning, duration, easing, native]);
  return progress;
}
