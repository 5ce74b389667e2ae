const CLOSING_TIME = 500;

/** Phones open a camera, or a window, only when no other is on its way out. */
export const windowClosed = (): Promise<void> => new Promise(done => setTimeout(done, CLOSING_TIME));
