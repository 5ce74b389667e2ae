let last = 0;

/** A page has closed, or a screen within one. */
export function noteClosing(): void {
  last = Date.now();
}

/** In milliseconds. */
export const sinceClosing = (): number => Date.now() - last;
