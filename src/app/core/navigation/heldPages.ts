import { type HoldOptions, TIME_LIMIT } from '@zq-bc/ports';

const holds = new Set<HoldOptions & { key: string; since: number }>();
let isAppMoving = false;

/** Keeps the customer on a page until what it gives is called, and no longer than a request may take. */
export function holdPage(key: string, options?: HoldOptions): () => void {
  const hold = { ...options, key, since: performance.now() };
  holds.add(hold);
  return () => void holds.delete(hold);
}

const holdsOf = (key: string | undefined) =>
  [...holds].filter(hold => hold.key === key && performance.now() - hold.since < TIME_LIMIT);

export const isPageHeld = (key: string | undefined): boolean => holdsOf(key).some(hold => !hold.mayLeave);

/** Whether something that was sent from the page is on its way, also where the customer may leave meanwhile. */
export const isPageSending = (key: string | undefined): boolean => holdsOf(key).length > 0;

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
