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
  return {
    level,
    onPressIn: (event: GestureResponderEvent) => {
      runTo(level, ControlState.Focused);
      onPressIn?.(event);
    },
    onPressOut: (event: GestureResponderEvent) => {
      // The press may have disabled the control.
      runTo(level, resting);
      onPressOut?.(event);
    },
  };
}
