import { useEffect, useEffectEvent, useState } from 'react';
import type { QueryData, QueryName } from '../graphql';
import { PriceProvider } from '../region';
import { useContainer } from '../StateContainer';
import { UserProvider } from '../session';
import { type Answer, type Asked, LiveQuery, type LiveQueryOptions, type OptionsOf } from './LiveQuery';
import { useRetryOnReturn } from './useRetryOnReturn';

/**
 * Asks a named query while the component is shown, and anew when its variables, its customer or its prices change. A
 * question that got no answer is asked again when the customer comes back.
 */
export function useQuery<Name extends QueryName>(
  name: Name,
  ...[variables, options]: Asked<Name, [options?: LiveQueryOptions]>
): Answer<QueryData<Name>> & { retry: LiveQuery<Name>['retry'] } {
  const [question] = useState(() => new LiveQuery(name, ...([options] as OptionsOf<Name>)));
  const { key, data, error, loading } = useContainer(question, state => state);
  const readKey = () => (variables === null ? undefined : question.keyOf(variables));
  useContainer(PriceProvider, readKey);
  const wanted = useContainer(UserProvider, readKey);

  const ask = useEffectEvent(() => void question.ask(() => variables));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another key is another question
  useEffect(() => ask(), [wanted]);

  const { retry } = question;
  useRetryOnReturn(error !== undefined && !error.isRefusal && retry);
  // Until the question has gone out, the answer is still that to the one before.
  if (key !== wanted) return { data: options?.keepsLast ? data : undefined, loading: Boolean(wanted), retry };
  return { data, error, loading, retry };
}
