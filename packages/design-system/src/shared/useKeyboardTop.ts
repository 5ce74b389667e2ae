import { useEffect, useState } from 'react';
import { Keyboard, type KeyboardEvent, Platform } from 'react-native';

const HIDDEN = Number.POSITIVE_INFINITY;
/** Only iOS tells before the keyboard moves. */
const [showing, hiding] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

const topNow = () => (Platform.OS === 'web' ? HIDDEN : (Keyboard.metrics()?.screenY ?? HIDDEN));

/** Where on the screen the keyboard begins; infinitely far down while there is none. */
export function useKeyboardTop(): number {
  const [top, setTop] = useState(topNow);
  useEffect(() => {
    const follow = (event: KeyboardEvent) => {
      Keyboard.scheduleLayoutAnimation(event);
      setTop(event.endCoordinates.screenY);
    };
    const subscriptions = [
      Keyboard.addListener(showing, follow),
      Keyboard.addListener(hiding, event => {
        Keyboard.scheduleLayoutAnimation(event);
        setTop(HIDDEN);
      }),
    ];
    // It may have come before anybody listened.
    setTop(topNow());
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return top;
}

export const useIsKeyboardShown = (): boolean => useKeyboardTop() < HIDDEN;
