import { isPageNew, notePageChange } from '@zq-bc/design-system';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Platform, View } from 'react-native';
import type { NavigationRef } from '~/app/core/navigation';

/** How far the two taps of a double tap lie apart. */
const FINGER = 24;

/** Knows the second of two quick taps on one spot, of which the first has opened or closed something. */
class Taps {
  private last = { x: 0, y: 0 };

  isSecond(x: number, y: number): boolean {
    const isNear = Math.hypot(x - this.last.x, y - this.last.y) < FINGER;
    this.last = { x, y };
    return isNear && isPageNew();
  }
}

/**
 * Drops the second tap of a double tap that opens or closes something: it was not meant for what is there now, such as a
 * button that pays.
 */
export function SingleTaps({ navigation, children }: { navigation: NavigationRef; children: ReactNode }) {
  const [taps] = useState(() => new Taps());
  const openPage = useRef<string>(undefined);

  useEffect(
    () =>
      navigation.addListener('state', () => {
        const page = navigation.getCurrentRoute()?.key;
        if (page !== openPage.current) notePageChange();
        openPage.current = page;
      }),
    [navigation],
  );

  // Browsers press by clicks.
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    const drop = (click: MouseEvent) => {
      const isKey = click.detail === 0;
      if (isKey || !taps.isSecond(click.clientX, click.clientY)) return;
      click.stopPropagation();
      click.preventDefault();
    };
    document.addEventListener('click', drop, true);
    return () => document.removeEventListener('click', drop, true);
  }, [taps]);

  return (
    <View
      // Without a view of its own, or iPhones would scroll nothing in it while it holds a touch.
      style={{ flex: 1, display: 'contents' }}
      onStartShouldSetResponderCapture={({ nativeEvent: { pageX, pageY } }) =>
        Platform.OS !== 'web' && taps.isSecond(pageX, pageY)
      }
    >
      {children}
    </View>
  );
}
