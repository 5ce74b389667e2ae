import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';

interface StoryClock {
  /** Milliseconds that the story takes, once its picture or film is there. */
  duration?: number;
  /** The story plays, and nobody holds it. */
  isRunning: boolean;
  /** Another story has taken its turn, so that this one starts over when it comes back. */
  hasGone: boolean;
  onEnd: () => void;
}

/** How much of a story has played, from 0 to 1. */
export function useStoryClock({ duration, isRunning, hasGone, onEnd }: StoryClock): Animated.Value {
  const [progress] = useState(() => new Animated.Value(0));
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    if (hasGone) progress.setValue(0);
  }, [hasGone, progress]);

  useEffect(() => {
    if (!isRunning || duration === undefined) return;
    let played = 0;
    const listener = progress.addListener(({ value }) => {
      played = value;
    });
    let isStopped = false;
    progress.stopAnimation(value => {
      if (isStopped) return;
      const rest = duration * (1 - value);
      const timing = { toValue: 1, duration: rest, easing: Easing.linear, useNativeDriver: false };
      // biome-ignore lint/plugin: it keeps the time, and the motion is how it shows it
      Animated.timing(progress, timing).start(({ finished }) => {
        if (!finished || isStopped) return;
        progress.setValue(0);
        end();
      });
    });
    return () => {
      isStopped = true;
      progress.stopAnimation();
      progress.removeListener(listener);
      progress.setValue(played);
    };
  }, [duration, isRunning, progress]);
  return progress;
}
