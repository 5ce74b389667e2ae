import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { platform } from '../platform';

/** What the phone's back button and a browser's Escape key do while the screen is in front, in place of going back. */
export function useBackButton(onPress: () => void): void {
  const press = useEffectEvent(onPress);
  useFocusEffect(
    useCallback(
      () =>
        platform().onBackButton(() => {
          press();
          return true;
        }),
      [],
    ),
  );
}
