import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import type { StepperHandle } from '~/app/components/stepper';
import { handOnFocus } from '~/platform/focusView';

/** The button and the stepper take each other's place when they are pressed; the focus goes on to the one that comes. */
export function useHandedFocus(hasStepper: boolean, isBusy: boolean) {
  const stepper = useRef<StepperHandle>(null);
  const place = useRef<HostInstance>(null);
  const isPressed = useRef(false);
  const last = useRef(hasStepper);
  useEffect(() => {
    if (isBusy || last.current === hasStepper) return;
    last.current = hasStepper;
    if (!isPressed.current) return;
    isPressed.current = false;
    if (hasStepper) stepper.current?.takeFocus();
    else handOnFocus(place.current);
  }, [hasStepper, isBusy]);
  const notePress = () => {
    isPressed.current = true;
  };
  return { stepper, place, notePress };
}
