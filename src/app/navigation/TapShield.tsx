import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NavigationRef } from '~/app/core/navigation';

/** The longest time between the two taps of a double tap. */
const DOUBLE_TAP = 300;

/** Takes the second of two quick taps, of which the first has closed a page: it was not meant for what lay beneath. */
export function TapShield({ navigation }: { navigation: NavigationRef }) {
  const [isUp, setUp] = useState(false);
  const openPages = useRef(0);

  useEffect(
    () =>
      navigation.addListener('state', () => {
        const count = navigation.getRootState()?.routes.length ?? 0;
        setUp(count < openPages.current);
        openPages.current = count;
      }),
    [navigation],
  );
  useEffect(() => {
    if (!isUp) return;
    const timer = setTimeout(() => setUp(false), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [isUp]);

  return isUp && <View style={StyleSheet.absoluteFill} />;
}
