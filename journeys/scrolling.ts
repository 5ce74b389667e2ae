import type { Page } from '@playwright/test';

/** Tells of each box that was scrolled in a direction in which no finger can scroll it. */
function watch(tell: string): void {
  const known = new WeakSet<Element>();
  const isClosed = (overflow: string) => overflow !== 'auto' && overflow !== 'scroll';
  const look = ({ target }: Event) => {
    if (!(target instanceof Element)) return;
    const isMoved = () => {
      const { overflowX, overflowY } = getComputedStyle(target);
      return (
        (target.scrollLeft !== 0 && isClosed(overflowX)) || (target.scrollTop !== 0 && isClosed(overflowY))
      );
    };
    if (known.has(target) || !isMoved()) return;
    known.add(target);
    const place = `${location.pathname}, by ${target.scrollLeft} and ${target.scrollTop}: ${target.textContent.slice(0, 200)}`;
    // What rises at a page's foot makes it scroll for a moment. It then goes back by itself.
    setTimeout(() => {
      if (!target.isConnected || isMoved())
        (window as unknown as Record<string, (what: string) => void>)[tell]?.(place);
      else known.delete(target);
    }, 500);
  };
  document.addEventListener('scroll', look, { capture: true });
}

/** Playwright also brings into sight what no finger can scroll to. Gives the list of where it did. */
export async function watchScrolling(page: Page): Promise<string[]> {
  const seen: string[] = [];
  const tell = 'tellOutOfReach';
  await page.exposeFunction(tell, (place: string) => seen.push(place));
  await page.addInitScript(watch, tell);
  return seen;
}
