import { InFrontContext } from '@zq-bc/design-system';
import { createContext, use, useEffect } from 'react';
import { Container } from './container';
import { StateContainer } from './StateContainer';

/** How much darker the strip gets to match a white header beneath each of these. */
const SHADES = { overlay: 0.26, hint: 0.39, packageOverlay: 0.52, sheet: 0.74 };

interface Look {
  color: string;
  /** The phone's signs on it are white. */
  isDark: boolean;
}

interface Strip {
  /** Of the pages in front that bring their own, the topmost last. */
  looks: readonly Look[];
  /** Of all that darkens the page beneath and is in front. */
  shades: readonly number[];
}

/** The strip under the phone's status bar. It has the header's colour, unless the page in front brings its own. */
export class StatusStrip extends StateContainer<Strip> {
  state: Strip = { looks: [], shades: [] };
}

/** Whether the page around has darkened the strip already, as much as all that it shows over the one beneath. */
export const DarkenedStripContext = createContext(false);

/** The strip lies outside the pages, so whatever darkens them darkens it too. */
export function useDarkenedStrip(by: keyof typeof SHADES | false): void {
  const isInFront = use(InFrontContext);
  const isDarkened = use(DarkenedStripContext);
  useEffect(() => {
    if (!by || !isInFront || isDarkened) return;
    const strip = Container.get(StatusStrip);
    const shade = SHADES[by];
    strip.setState(({ shades }) => ({ shades: [...shades, shade] }));
    return () =>
      strip.setState(({ shades }) => ({ shades: shades.filter((_, at) => at !== shades.indexOf(shade)) }));
  }, [by, isInFront, isDarkened]);
}

/** The strip goes on in the colour of a page that has no header of the app's, as long as that is in front. */
export function useStripColor(color: string | undefined, isDark = false): void {
  const isInFront = use(InFrontContext);
  useEffect(() => {
    if (!color || !isInFront) return;
    const strip = Container.get(StatusStrip);
    const look = { color, isDark };
    strip.setState(({ looks }) => ({ looks: [...looks, look] }));
    return () => strip.setState(({ looks }) => ({ looks: looks.filter(other => other !== look) }));
  }, [color, isDark, isInFront]);
}
