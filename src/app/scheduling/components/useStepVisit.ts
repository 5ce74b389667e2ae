import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useVisitEffect } from '~/app/core/page';
import { onBackButton } from '~/platform/backButton';
import { scheduleEvents } from './scheduleEvents';

/** Whoever passes by quickly hasn't seen the screen. */
const LOOK = 200;

/** How analytics knows a page. */
export interface StepVisit {
  screenName: string;
  /** Names the event of leaving it, with the phone's own back button or the page's. */
  backEvent?: (isHardwareBack: boolean) => string;
}

/** Tells that the customer looks at a step of the booking, and with which back button they left it. */
export function useStepVisit({ screenName, backEvent }: StepVisit): void {
  const navigation = useNavigation();
  const isHardwareBack = useRef(false);

  useVisitEffect(() => {
    const timer = setTimeout(() => scheduleEvents.screenShown(screenName), LOOK);
    const stop = onBackButton(() => {
      isHardwareBack.current = true;
      return false;
    });
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [screenName]);

  const tellBack = useEffectEvent(() => {
    if (backEvent && navigation.isFocused()) {
      scheduleEvents.stepLeft(backEvent(isHardwareBack.current), screenName);
    }
  });
  useEffect(() => navigation.addListener('beforeRemove', () => tellBack()), [navigation]);
}
