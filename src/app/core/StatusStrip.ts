import { InFrontContext } from '@zq-bc/design-system';
import { use, useEffect } from 'react';
import { Container } from './container';
import { StateContainer } from './StateContainer';

/** How much darker the strip gets to match a white header beneath each of these. */
const SHADES = { overlay: 0.26, hint: 0.39, packageOverlay: 0.52, sheet: 0.74 };

interface Strip {
  color?: string;
  /** Of all that darkens the page beneath and is in front. */
  shades: readonly number[];
}

/** The strip under the phone's status bar. It has the header's colour, unless the page in front brings its own. */
export class StatusStrip extends StateContainer<Strip> {
  state: Strip = { shades: [] };
}

/** The strip lies outside the pages, so whatever darkens them darkens it too. */
export function useDarkenedStrip(by: keyof typeof SHADES | false): void {
  const isInFront = use(InFrontContext);
  useEffect(() => {
    if (!by || !isInFront) return;
    const strip = Container.get(StatusStrip);
    const shade = SHADES[by];
    strip.setState(({ shades }) => ({ shades: [...shades, shade] }));
    return () =>
      strip.setState(({ shades }) => ({ shades: shades.filter((_, at) => at !== shades.indexOf(shade)) }));
  }, [by, isInFront]);
}
