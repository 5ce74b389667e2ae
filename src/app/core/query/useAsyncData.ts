import { useEffect, useState } from 'react';
import { captureException } from '../logging';
import { useRetryOnReturn } from './useRetryOnReturn';

const isNothing = (found: unknown) => found == null || (Array.isArray(found) && found.length === 0);

/**
 * What a part of a page is made of; `undefined` until there is an answer. As long as that is `null` or an empty list, which
 * may come of a failure, it is looked for again whenever the customer comes back.
 */
export function useAsyncData<Found>(find: () => Promise<Found>): Found | undefined {
  const [answer, setAnswer] = useState<{ found: Found }>();
  const look = () => void find().then(found => setAnswer({ found }), captureException);
  // biome-ignore lint/correctness/useExhaustiveDependencies: looked for once
  useEffect(look, []);
  useRetryOnReturn(answer !== undefined && isNothing(answer.found) && look);
  return answer?.found;
}
