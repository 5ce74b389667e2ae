import { useEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { ControlState, runTo, useLevel } from './motion';

export interface PressEvents {
  onPress?: (event: GestureResponderEvent) => void;
  onPressIn?: (event: GestureResponderEvent) => void;
  onPressOut?: (event: GestureResponderEvent) => void;
}

/** The look of a pressable control as one animated number, and the touches that move it. */
export function usePressLevel(disabled: boolean, { onPressIn, onPressOut }: PressEvents, start?: number) {
  const resting = disabled ? ControlState.Disabled : ControlState.Default;
  const level = useLevel(resting, start);
  // The end of a short touch is told late, after its press, which may have disabled the control.
  const latest = useRef<number>(resting);
  useEffect(() => {
    latest.current = resting;
  }, [resting]);
  return {
    level,
    onPressIn: (event: GestureResponderEvent) => {
      runTo(level, ControlState.Focused);
      onPressIn?.(event);
    },
    onPressOut: (event: GestureResponderEvent) => {
      runTo(level, latest.current);
      onPressOut?.(event);
    },
  };
}
