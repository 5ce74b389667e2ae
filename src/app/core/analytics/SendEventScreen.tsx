import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { setTagifyOptions } from './tagify';

/** Makes its screen's path the one that commerce events carry while the screen is in front. It draws nothing. */
export function SendEventScreen({ eventScreen }: { eventScreen: string }) {
  useFocusEffect(useCallback(() => setTagifyOptions({ eventScreen }), [eventScreen]));
  return null;
}
