import { useEffect, useRef, useState } from 'react';

const PAUSE = 500;

type Report = (positions: number[]) => void;

/** Collects the positions that were never on show before, once scrolling pauses. */
function createTracker(report: Report) {
  const reported = new Set<number>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  const handle = (positions: number[]) => {
    const fresh = positions.filter(position => !reported.has(position));
    for (const position of fresh) reported.add(position);
    if (fresh.length > 0) report(fresh);
  };
  return {
    stop: () => clearTimeout(timer),
    onViewableItemsChanged({ viewableItems }: { viewableItems: { index?: number | null }[] }) {
      clearTimeout(timer);
      const positions = viewableItems.flatMap(({ index }) => index ?? []);
      timer = setTimeout(handle, PAUSE, positions);
    },
  };
}

/** Tells which positions of a list the customer sees for the first time. The handler stays the same function. */
export function useVisibleItems(callback: Report) {
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });
  const [{ onViewableItemsChanged, stop }] = useState(() =>
    createTracker(positions => latest.current(positions)),
  );
  useEffect(() => stop, [stop]);
  return { onViewableItemsChanged };
}
