import type { Page } from '@playwright/test';

/** Tells of each box that was scrolled in a direction in which no finger can scroll it. */
function watch(tell: string): void {
  const known = new WeakSet<Element>();
  const canScroll = (overflow: string) => overflow === 'auto' || overflow === 'scroll';
  const look = ({ target: box }: Event) => {
    // A field's text follows what is typed.
    if (!(box instanceof Element) || box.matches('input, textarea') || known.has(box)) return;
    const { overflowX, overflowY } = getComputedStyle(box);
    const { scrollLeft: x, scrollTop: y, textContent } = box;
    if ((x === 0 || canScroll(overflowX)) && (y === 0 || canScroll(overflowY))) return;
    known.add(box);
    const place = `${location.pathname}, by ${x} and ${y}: ${textContent.slice(0, 200)}`;
    (window as unknown as Record<string, (place: string) => void>)[tell]?.(place);
  };
  document.addEventListener('scroll', look, { capture: true });
}

/** Playwright also brings into sight what no finger can scroll to. Gives the list of where it did. */
export async function watchScrolling(page: Page): Promise<string[]> {
  const places: string[] = [];
  const tell = 'tellOutOfReach';
  await page.exposeFunction(tell, (place: string) => places.push(place));
  await page.addInitScript(watch, tell);
  return places;
}
