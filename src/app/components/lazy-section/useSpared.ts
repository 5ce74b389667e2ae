import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { useIsBuried } from '~/app/core/page';
import { findNearness, type Place } from './findNearness';
import { WaitingSections } from './LazyScrollView';

/** Until then the page in front has opened, and customers who only had a look are back. */
const COVERED_FOR = 2000;

/**
 * Whether a place in a `LazyScrollView` can do without its drawing: from when another page covers it and it was out of
 * sight, until the customer is back and less than a screen away; and as long as the page is buried.
 */
export function useSpared(place: Place): boolean {
  const [isSpared, setSpared] = useState(false);
  const isBuried = useIsBuried();
  const navigation = use(NavigationContext);
  const waiting = use(WaitingSections);

  useEffect(() => {
    if (!waiting || !navigation) return;
    const look = () => {
      const isCovered = !navigation.isFocused();
      if (isCovered || isSpared) findNearness(place, isCovered ? 0 : 1, isNear => setSpared(!isNear));
    };
    waiting.add(look);
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stops = [
      navigation.addListener('focus', look),
      navigation.addListener('blur', () => {
        clearTimeout(timer);
        timer = setTimeout(look, COVERED_FOR);
      }),
    ];
    return () => {
      waiting.delete(look);
      clearTimeout(timer);
      for (const stop of stops) stop();
    };
  }, [isSpared, navigation, place, waiting]);
  return isSpared || isBuried;
}
