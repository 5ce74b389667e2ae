import { NetworkStatus } from '@apollo/client';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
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
  /** Draws anew while a held answer is asked for again, or another page is. */
  notifyOnNetworkStatusChange?: boolean;
  onCompleted?: (data: QueryData<Name>) => void;
  onError?: (error: RequestFailure) => void;
  children: (
    answer: Answer<QueryData<Name>> & {
      networkStatus: NetworkStatus;
      refetch: LiveQuery<Name>['retry'];
      /** Asks for another page. Whoever asks puts it with the others. */
      fetchMore: (change: { variables: Partial<QueryVariables<Name>> }) => Promise<Answered<QueryData<Name>>>;
    },
  ) => ReactNode;
}

function statusOf({ data, error, loading }: Answer<unknown>): NetworkStatus {
  if (loading) return data ? NetworkStatus.refetch : NetworkStatus.loading;
  return error ? NetworkStatus.error : NetworkStatus.ready;
}

/** `useQuery` for those who draw by a function. */
export function QueryContainer<Name extends QueryName>({
  document,
  variables,
  fetchPolicy,
  skip = false,
  notifyOnNetworkStatusChange = true,
  ...props
}: QueryContainerProps<Name>) {
  const asked = [skip ? null : variables, { fetchPolicy }] as Asked<Name, [LiveQueryOptions]>;
  const { retry, ...answer } = useQuery(document, ...asked);
  const [isPaging, setPaging] = useState(false);
  const { data, error } = answer;
  const loading = answer.loading && (notifyOnNetworkStatusChange || !data);
  const tell = useEffectEvent(() => {
    if (loading) return;
    if (error) props.onError?.(error);
    else if (data) props.onCompleted?.(data);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer is told once
  useEffect(() => tell(), [data, error, loading]);
  const fetchMore = async (change: { variables: object }) => {
    const call = [{ ...variables, ...change.variables }, { fetchPolicy }];
    setPaging(notifyOnNetworkStatusChange);
    const more = await query(document, ...(call as unknown as QueryCall<Name>));
    setPaging(false);
    return more;
  };
  const networkStatus = isPaging ? NetworkStatus.fetchMore : statusOf({ data, error, loading });
  return props.children({ data, error, loading, networkStatus, refetch: retry, fetchMore });
}
