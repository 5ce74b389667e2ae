import { TIME_LIMIT } from '@zq-bc/ports';

const holds = new Set<{ key: string; since: number }>();
let isAppMoving = false;

/** Keeps the customer on a page until what it gives is called, and no longer than a request may take. */
export function holdPage(key: string): () => void {
  const hold = { key, since: performance.now() };
  holds.add(hold);
  return () => void holds.delete(hold);
}

export const isPageHeld = (key: string | undefined): boolean =>
  [...holds].some(hold => hold.key === key && performance.now() - hold.since < TIME_LIMIT);

/** Leaves a held page too: not the customer moves, but the app, such as at the end of what it has sent. */
export function moveApp(move: () => void): void {
  isAppMoving = true;
  try {
    move();
  } finally {
    isAppMoving = false;
  }
}

/** Whether it is the customer who closes a page, and nothing holds them there. */
export const isLeftByCustomer = (key: string | undefined): boolean => !isAppMoving && !isPageHeld(key);

/** Whether a page may close now. */
export const mayClose = (key: string | undefined): boolean => isAppMoving || !isPageHeld(key);
