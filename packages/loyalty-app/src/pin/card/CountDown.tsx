import { useCountdown } from '@zq-bc/ports';
import { useEffect, useEffectEvent } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { formatTime } from '../../core/formats';
import { CardText } from './CardText';

interface CountDownProps {
  seconds: number;
  onExpired: () => void;
  style?: StyleProp<TextStyle>;
}

/** The time that is left, such as 01:00. */
export function CountDown({ seconds, onExpired, style }: CountDownProps) {
  const [secondsLeft, restart] = useCountdown(seconds);
  const begin = useEffectEvent(() => restart(seconds));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another time begins anew
  useEffect(() => begin(), [seconds]);

  const isOver = secondsLeft <= 0;
  const expire = useEffectEvent(onExpired);
  useEffect(() => {
    if (isOver) expire();
  }, [isOver]);

  return <CardText style={style}>{formatTime([Math.floor(secondsLeft / 60), secondsLeft % 60])}</CardText>;
}
