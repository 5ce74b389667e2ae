import { type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { type HostInstance, View } from 'react-native';
import { findNearness } from './findNearness';
import { WaitingSections } from './LazyScrollView';

interface LazySectionProps {
  /** About how high the section will be. */
  height: number;
  /** It belongs to what the page shows first. */
  atOnce?: boolean;
  children: ReactNode;
}

/** A part of a `LazyScrollView` that is drawn when it is less than a screen away, and stays from then on. */
export function LazySection({ height, atOnce = false, children }: LazySectionProps) {
  const [isDrawn, setDrawn] = useState(atOnce);
  const place = useRef<HostInstance>(null);
  const waiting = useContext(WaitingSections);

  useEffect(() => {
    if (isDrawn) return;
    const look = () => findNearness(place, 1, isNear => isNear && setDrawn(true));
    waiting?.add(look);
    return () => void waiting?.delete(look);
  }, [isDrawn, waiting]);

  return isDrawn ? children : <View ref={place} style={{ height }} />;
}
