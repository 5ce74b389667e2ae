import { useEffect, useRef, useState } from 'react';
import type { MapRegion } from '~/platform/map';

/** Until the map counts as still */
const STILL = 800;

/** Offers to search the shown area once the customer, and not the map itself, has moved it. */
export function useAreaSearch() {
  const [isRefreshEnabled, setRefreshEnabled] = useState(false);
  const region = useRef<MapRegion>(undefined);
  const isAutoRegionChange = useRef(true);
  const delay = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(delay.current), []);

  const enableRefreshDelayed = () => {
    clearTimeout(delay.current);
    delay.current = setTimeout(() => {
      if (!isAutoRegionChange.current) setRefreshEnabled(true);
      isAutoRegionChange.current = false;
    }, STILL);
  };
  return {
    isRefreshEnabled,
    handleRegionChange(shown: MapRegion) {
      region.current = shown;
      enableRefreshDelayed();
    },
    /** A move to where the map is already is followed by no change of its region. */
    handleAutoMove() {
      isAutoRegionChange.current = true;
      enableRefreshDelayed();
    },
    /** Gives the area to search, and takes the offer back. */
    takeArea() {
      setRefreshEnabled(false);
      return region.current;
    },
  };
}
