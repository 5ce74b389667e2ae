import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type HoldOptions, HoldScreen } from '@zq-bc/ports';
import { type ReactNode, use, useEffect } from 'react';
import { onBackButton } from '~/platform/backButton';
import { holdPage, isPageHeld, mayClose } from '../navigation/heldPages';

/** Lets what stands on the page keep the customer there while it sends something. */
export function HoldablePage({ children }: { children: ReactNode }) {
  const navigation = use(NavigationContext);
  const key = use(NavigationRouteContext)?.key;

  // Gestures, the browser's back button and Escape; taps don't come as far as here.
  useEffect(
    () =>
      navigation?.addListener('beforeRemove', event => {
        if (!mayClose(key)) event.preventDefault();
      }),
    [navigation, key],
  );

  const hold = (options?: HoldOptions) => {
    if (!key) return () => {};
    const release = holdPage(key, options);
    const stop = onBackButton(() => navigation?.isFocused() === true && isPageHeld(key));
    return () => {
      release();
      stop();
    };
  };
  return <HoldScreen value={hold}>{children}</HoldScreen>;
}
