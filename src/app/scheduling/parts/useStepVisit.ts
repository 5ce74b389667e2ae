import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { onBackButton } from '~/platform/backButton';
import { sendScheduleEvent, sendScreenView } from './scheduleEvents';

/** Whoever passes by quickly hasn't seen the screen. */
const LOOK = 200;

/** Tells that the customer looks at a step of the booking, and with which back button they left it. */
export function useStepVisit(screenName: string, backEvent?: (isHardwareBack: boolean) => string): void {
  const navigation = useNavigation();
  const isHardwareBack = useRef(false);

  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => sendScreenView(screenName), LOOK);
      const stop = onBackButton(() => {
        isHardwareBack.current = true;
        return false;
      });
      return () => {
        clearTimeout(timer);
        stop();
      };
    }, [screenName]),
  );

  const tellBack = useEffectEvent(() => {
    if (!backEvent || !navigation.isFocused()) return;
    const name = backEvent(isHardwareBack.current);
    sendScheduleEvent(name, { screenName, category: 'voltar_etapa', label: 'voltar' });
  });
  useEffect(() => navigation.addListener('beforeRemove', () => tellBack()), [navigation]);
}
