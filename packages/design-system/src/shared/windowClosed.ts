/**
 * How long a window takes at most to open or close: half a second on iPhones, which begins a moment after it was asked for. One
 * that was removed, or never shown, doesn't say so.
 */
export const LONGEST_MOVE = 700;

/** Phones open a camera, or a window, only when no other is on its way out. */
export const windowClosed = (): Promise<void> => new Promise(done => setTimeout(done, LONGEST_MOVE));
