/** How far the phone's clock is ahead of the back end's, in milliseconds. */
let ahead = 0;

/** An answer's date has whole seconds. */
const SECOND = 1000;

/**
 * Compares the clocks by an answer's date. The back end wrote it at some time between question and answer, so clocks
 * only differ when it lies outside.
 */
export function compareClocks(date: string | null | undefined, asked: number, answered = Date.now()): void {
  const written = Date.parse(date ?? '');
  if (Number.isNaN(written)) return;
  ahead = Math.max(0, asked - written - SECOND) + Math.min(0, answered - written);
}

/** What time it is for the back end, by which its deadlines are judged: phones' clocks may be wrong. */
export const backendNow = (): number => Date.now() - ahead;

/** What the phone's clock shows at a time that the back end names. */
export const toPhoneTime = (date: string): Date => new Date(Date.parse(date) + ahead);
