let last = 0;

/** A page has opened or closed, or a screen within one. */
export function notePageChange(): void {
  last = Date.now();
}

/** In milliseconds. */
export const sincePageChange = (): number => Date.now() - last;
