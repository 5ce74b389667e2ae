import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Platform, View } from 'react-native';
import { type NavigationRef, notePageChange, sincePageChange } from '~/app/core/navigation';

/** The longest time between the two taps of a double tap, and how far they lie apart. */
const DOUBLE_TAP = 300;
const FINGER = 24;

/** Knows the second of two quick taps on one spot, of which the first has opened or closed a page. */
class Taps {
  private last = { x: 0, y: 0 };

  isSecond(x: number, y: number): boolean {
    const isNear = Math.hypot(x - this.last.x, y - this.last.y) < FINGER;
    this.last = { x, y };
    return isNear && sincePageChange() < DOUBLE_TAP;
  }
}

/**
 * Drops the second tap of a double tap that opens or closes a page: it was not meant for what is there now, such as a button
 * that pays.
 */
export function SingleTaps({ navigation, children }: { navigation: NavigationRef; children: ReactNode }) {
  const [taps] = useState(() => new Taps());
  const openPages = useRef(0);

  useEffect(
    () =>
      navigation.addListener('state', () => {
        const count = navigation.getRootState()?.routes.length ?? 0;
        if (count !== openPages.current) notePageChange();
        openPages.current = count;
      }),
    [navigation],
  );

  // Browsers press by clicks.
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    const drop = (click: MouseEvent) => {
      if (!taps.isSecond(click.clientX, click.clientY)) return;
      click.stopPropagation();
      click.preventDefault();
    };
    document.addEventListener('click', drop, true);
    return () => document.removeEventListener('click', drop, true);
  }, [taps]);

  return (
    <View
      style={{ flex: 1 }}
      onStartShouldSetResponderCapture={({ nativeEvent: { pageX, pageY } }) =>
        Platform.OS !== 'web' && taps.isSecond(pageX, pageY)
      }
    >
      {children}
    </View>
  );
}
