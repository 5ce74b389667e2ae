import type { GestureResponderEvent } from 'react-native';
import { runTo, useLevel } from './motion';

export interface PressEvents {
  onPress?: (event: GestureResponderEvent) => void;
  onPressIn?: (event: GestureResponderEvent) => void;
  onPressOut?: (event: GestureResponderEvent) => void;
}

/** The look of a pressable control as one animated number: -1 disabled, 0 at rest, 1 pressed. */
export function usePressLevel(disabled: boolean, { onPressIn, onPressOut }: PressEvents, start?: number) {
  const level = useLevel(disabled ? -1 : 0, start);
  return {
    level,
    onPressIn: (event: GestureResponderEvent) => {
      runTo(level, 1);
      onPressIn?.(event);
    },
    onPressOut: (event: GestureResponderEvent) => {
      runTo(level, 0);
      onPressOut?.(event);
    },
  };
}
