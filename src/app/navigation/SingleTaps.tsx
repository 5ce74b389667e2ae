import { type ReactNode, useEffect, useRef } from 'react';
import { Platform, View } from 'react-native';
import type { NavigationRef } from '~/app/core/navigation';

/** The longest time between the two taps of a double tap. */
const DOUBLE_TAP = 300;

const isJustPast = (time: number) => Date.now() - time < DOUBLE_TAP;

/** Drops the second of two quick taps, of which the first has closed a page: it was not meant for what lay beneath. */
export function SingleTaps({ navigation, children }: { navigation: NavigationRef; children: ReactNode }) {
  const closedAt = useRef(0);

  useEffect(() => {
    let openPages = 0;
    return navigation.addListener('state', () => {
      const count = navigation.getRootState()?.routes.length ?? 0;
      if (count < openPages) closedAt.current = Date.now();
      openPages = count;
    });
  }, [navigation]);

  // Browsers press by clicks, which the responder below doesn't see.
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    const drop = (click: Event) => {
      if (!isJustPast(closedAt.current)) return;
      click.stopPropagation();
      click.preventDefault();
    };
    document.addEventListener('click', drop, true);
    return () => document.removeEventListener('click', drop, true);
  }, []);

  return (
    <View style={{ flex: 1 }} onStartShouldSetResponderCapture={() => isJustPast(closedAt.current)}>
      {children}
    </View>
  );
}
