let last: { hide: () => void; isFailure: boolean } | undefined;

/**
 * Short messages lie at the foot of the screen, whoever shows them. A new one takes the place of the last, which is told to
 * hide. Call the function that it gives when the message has gone by itself.
 */
export function takeMessagePlace(hide: () => void, isFailure = false): () => void {
  const before = last;
  const message = { hide, isFailure };
  last = message;
  if (before?.hide !== hide) before?.hide();
  return () => {
    if (last === message) last = undefined;
  };
}

/** For what is tried again: the message of its last failure, which would stay until it is closed, no longer holds. */
export function hideFailure(): void {
  if (last?.isFailure) last.hide();
}

/** Whether one is on the screen, for what isn't worth its place. */
export const isMessageShown = (): boolean => last !== undefined;
