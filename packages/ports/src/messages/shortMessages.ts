let hideLast: (() => void) | undefined;

/**
 * Short messages lie at the foot of the screen, whoever shows them. A new one takes the place of the last, which is told to
 * hide. Call the function that it gives when the message has gone by itself.
 */
export function takeMessagePlace(hide: () => void): () => void {
  const last = hideLast;
  hideLast = hide;
  if (last !== hide) last?.();
  return () => {
    if (hideLast === hide) hideLast = undefined;
  };
}

/** Whether one is on the screen, for what isn't worth its place. */
export const isMessageShown = (): boolean => hideLast !== undefined;
