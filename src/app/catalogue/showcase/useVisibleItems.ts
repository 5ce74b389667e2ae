import { useEffect, useRef, useState } from 'react';

const PAUSE = 500;

interface Watch {
  /** Gets the positions of what came into view. */
  report: (positions: number[]) => void;
  /** Tells rows apart whose positions change; a row is reported once. */
  keyOf: (position: number) => unknown;
  /** Does what it is given if the list itself is on the screen. */
  whenOnScreen: (act: () => void) => void;
}

/** Collects what was never on show before, once scrolling pauses. */
function createTracker(watch: () => Watch) {
  const reported = new Set<unknown>();
  let visible: number[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;

  const handle = () => {
    const { report, keyOf, whenOnScreen } = watch();
    const fresh = visible.filter(position => !reported.has(keyOf(position)));
    if (fresh.length === 0) return;
    whenOnScreen(() => {
      for (const position of fresh) reported.add(keyOf(position));
      report(fresh);
    });
  };
  const check = () => {
    clearTimeout(timer);
    timer = setTimeout(handle, PAUSE);
  };
  return {
    check,
    stop: () => clearTimeout(timer),
    onViewableItemsChanged({ viewableItems }: { viewableItems: { index?: number | null }[] }) {
      visible = viewableItems.flatMap(({ index }) => index ?? []);
      check();
    },
  };
}

/**
 * Tells which positions of a list the customer sees for the first time. The handler stays the same function. `check`
 * looks again, for a list that has itself come into view.
 */
export function useVisibleItems(
  report: Watch['report'],
  keyOf: Watch['keyOf'] = position => position,
  whenOnScreen: Watch['whenOnScreen'] = act => act(),
) {
  const latest = useRef<Watch>({ report, keyOf, whenOnScreen });
  useEffect(() => {
    latest.current = { report, keyOf, whenOnScreen };
  });
  const [{ onViewableItemsChanged, check, stop }] = useState(() => createTracker(() => latest.current));
  useEffect(() => stop, [stop]);
  return { onViewableItemsChanged, check };
}
