import { InFrontContext } from '@zq-bc/design-system';
import { use, useEffect } from 'react';
import { Container } from './container';
import { StateContainer } from './StateContainer';

interface Strip {
  color?: string;
  /** How many pages that darken the one beneath are in front. */
  shades: number;
}

/** The strip under the phone's status bar. It has the header's colour, unless the page in front brings its own. */
export class StatusStrip extends StateContainer<Strip> {
  state: Strip = { shades: 0 };
}

/** The strip lies outside the pages, so whatever darkens them darkens it too. */
export function useDarkenedStrip(isDark = true): void {
  const isInFront = use(InFrontContext);
  useEffect(() => {
    if (!isDark || !isInFront) return;
    const strip = Container.get(StatusStrip);
    const add = (count: number) => strip.setState(({ shades }) => ({ shades: shades + count }));
    add(1);
    return () => add(-1);
  }, [isDark, isInFront]);
}
