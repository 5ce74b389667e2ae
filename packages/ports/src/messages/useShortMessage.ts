import { useEffect, useState } from 'react';
import { takeMessagePlace } from './shortMessages';

/** Whether a short message may be drawn: its caller shows it, and no newer one has taken its place. */
export function useShortMessage(isShown: boolean): boolean {
  const [isReplaced, setReplaced] = useState(false);
  if (!isShown && isReplaced) setReplaced(false);
  useEffect(() => (isShown ? takeMessagePlace(() => setReplaced(true)) : undefined), [isShown]);
  return isShown && !isReplaced;
}
