import { Animate } from '@zq-bc/design-system';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useNativeDriver } from '../motion';

interface PulseProps {
  /** Each new value plays the pulse anew; it also plays when the content first shows. */
  beat?: unknown;
  /** Holds still, whatever the beat. */
  idle?: boolean;
  duration?: number;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Lets its content swell and settle once. */
export function Pulse({ beat, idle, duration = 400, children, style }: PulseProps) {
  const [progress] = useState(() => new Animated.Value(0));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new beat is what plays it again
  useEffect(() => {
    if (idle) return;
    progress.setValue(0);
    Animate.timing(progress, { toValue: 1, duration, useNativeDriver }).start();
  }, [progress, duration, idle, beat]);

  const scale = progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 1.2, 1] });
  return <Animated.View style={[style, { transform: [{ scale }] }]}>{children}</Animated.View>;
}

/** A number that grows each time, for what pulses on and on. */
export function useBeat(interval: number): number {
  const [beat, setBeat] = useState(0);
  useEffect(() => {
    // biome-ignore lint/plugin: it may stand still while the phone sleeps
    const timer = setInterval(() => setBeat(last => last + 1), interval);
    return () => clearInterval(timer);
  }, [interval]);
  return beat;
}
