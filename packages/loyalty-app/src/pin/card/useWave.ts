import type { Animated } from 'react-native';
import { useLoop } from '../../kit/useLoop';

interface Wave {
  isRunning: boolean;
  /** How many things move, one after the other */
  count: number;
  /** Milliseconds that each of them waits for the one before, rises, and falls */
  step: number;
  native?: boolean;
}

type Range<Value> = [rest: Value, peak: Value];

/** Gives what each thing in a row goes through while a wave runs along it. */
export function useWave({ isRunning, count, step, native }: Wave) {
  const steps = count + 1;
  const progress = useLoop(isRunning, { duration: steps * step, native });
  return <Value extends number | string>(index: number, [rest, peak]: Range<Value>) =>
    progress.interpolate({
      inputRange: [index, index + 1, index + 2].map(time => time / steps),
      outputRange: [rest, peak, rest] as number[],
      extrapolate: 'clamp',
    }) as Animated.AnimatedInterpolation<Value>;
}
