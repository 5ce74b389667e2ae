import { type ReactNode, useEffect, useEffectEvent } from 'react';
import {
  type Answered,
  type QueryCall,
  type QueryData,
  type QueryName,
  type QueryVariables,
  query,
  type RequestFailure,
} from '../graphql';
import type { Answer, Asked, LiveQuery, LiveQueryOptions } from './LiveQuery';
import { useQuery } from './useQuery';

interface QueryContainerProps<Name extends QueryName> {
  /** The query's name. */
  document: Name;
  variables?: QueryVariables<Name>;
  fetchPolicy?: LiveQueryOptions['fetchPolicy'];
  /** Nothing is asked meanwhile. */
  skip?: boolean;
  onCompleted?: (data: QueryData<Name>) => void;
  onError?: (error: RequestFailure) => void;
  children: (
    answer: Answer<QueryData<Name>> & {
      refetch: LiveQuery<Name>['retry'];
      /** Asks for another page. Whoever asks puts it with the others. */
      fetchMore: (change: { variables: Partial<QueryVariables<Name>> }) => Promise<Answered<QueryData<Name>>>;
    },
  ) => ReactNode;
}

/** `useQuery` for those who draw by a function. */
export function QueryContainer<Name extends QueryName>({
  document,
  variables,
  fetchPolicy,
  skip = false,
  ...props
}: QueryContainerProps<Name>) {
  const asked = [skip ? null : variables, { fetchPolicy }] as Asked<Name, [LiveQueryOptions]>;
  const { data, error, loading, retry } = useQuery(document, ...asked);
  const tell = useEffectEvent(() => {
    if (loading) return;
    if (error) props.onError?.(error);
    else if (data) props.onCompleted?.(data);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer is told once
  useEffect(() => tell(), [data, error, loading]);
  const fetchMore = (change: { variables: object }) => {
    const call = [{ ...variables, ...change.variables }, { fetchPolicy }];
    return query(document, ...(call as unknown as QueryCall<Name>));
  };
  return props.children({ data, error, loading, refetch: retry, fetchMore });
}
