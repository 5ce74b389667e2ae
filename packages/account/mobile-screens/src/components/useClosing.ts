import { useEffect, useState } from 'react';

/** Aborted once the component has gone. */
export function useClosing(): AbortSignal {
  const [closing] = useState(() => new AbortController());
  useEffect(() => () => closing.abort(), [closing]);
  return closing.signal;
}
