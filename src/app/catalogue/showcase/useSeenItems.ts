import { InFrontContext } from '@zq-bc/design-system';
import { use, useEffect, useRef } from 'react';
import { Dimensions, type HostInstance } from 'react-native';
import { WaitingSections } from '~/app/components/lazy-section';
import { useVisibleItems } from './useVisibleItems';

/**
 * As `useVisibleItems`, for a list that scrolls sideways in `place`, inside a `LazyScrollView`: its items count once the
 * page is in front and has scrolled to the list.
 */
export function useSeenItems(report: (positions: number[]) => void) {
  const place = useRef<HostInstance>(null);
  const isInFront = use(InFrontContext);
  const waiting = use(WaitingSections);

  const { onViewableItemsChanged, check } = useVisibleItems(report, undefined, act => {
    if (!isInFront) return;
    place.current?.measureInWindow((_x, y, _width, height) => {
      const middle = y + height / 2;
      if (middle > 0 && middle < Dimensions.get('window').height) act();
    });
  });
  useEffect(() => {
    waiting?.add(check);
    return () => void waiting?.delete(check);
  }, [waiting, check]);
  useEffect(() => {
    if (isInFront) check();
  }, [isInFront, check]);
  return { place, onViewableItemsChanged };
}
