import { useEffect } from 'react';
import { BackHandler } from 'react-native';

/** Android's back button does nothing while `blocked`. */
export function useBlockedBack(blocked: boolean): void {
  useEffect(() => {
    if (!blocked) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => subscription.remove();
  }, [blocked]);
}
