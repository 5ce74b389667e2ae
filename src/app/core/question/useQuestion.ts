import { useEffect, useEffectEvent, useState } from 'react';
import type { QueryData, QueryName } from '../graphql';
import { PriceProvider } from '../region';
import { useContainer } from '../StateContainer';
import { UserProvider } from '../session';
import { type Answer, type Asked, Question, type QuestionOptions } from './Question';
import { useComeback } from './useComeback';

/**
 * Asks a named query while the component is shown, and anew when its variables, its customer or its prices change. A
 * question that got no answer is asked again when the customer comes back.
 */
export function useQuestion<Name extends QueryName>(
  name: Name,
  ...[variables, options]: Asked<Name, [options?: QuestionOptions]>
): Answer<QueryData<Name>> & { retry: Question<Name>['retry'] } {
  const [question] = useState(() => new Question(name, options));
  const { key, data, error, loading } = useContainer(question, state => state);
  const readKey = () => (variables === null ? undefined : question.keyOf(variables));
  useContainer(PriceProvider, readKey);
  const wanted = useContainer(UserProvider, readKey);

  const ask = useEffectEvent(() => void question.ask(() => variables));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another key is another question
  useEffect(() => ask(), [wanted]);

  const { retry } = question;
  useComeback(error !== undefined && !error.isRefusal && retry);
  // Until the question has gone out, the answer is still that to the one before.
  if (key !== wanted) return { data: options?.keepsLast ? data : undefined, loading: Boolean(wanted), retry };
  return { data, error, loading, retry };
}
