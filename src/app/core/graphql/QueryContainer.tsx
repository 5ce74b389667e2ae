import { ApolloClient, NetworkStatus, type OperationVariables } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { type ReactNode, useEffect, useEffectEvent, useMemo } from 'react';
import { Container } from '../container';
import { getOperationDocument, type QueryData, type QueryName, type QueryVariables } from './operations';
import { RequestFailure } from './RequestFailure';

interface QueryResult<Name extends QueryName> {
  loading: boolean;
  error?: RequestFailure;
  data?: QueryData<Name>;
  networkStatus: NetworkStatus;
  refetch: useQuery.Result<QueryData<Name>>['refetch'];
  fetchMore: useQuery.Result<QueryData<Name>>['fetchMore'];
}

interface QueryContainerProps<Name extends QueryName> {
  document: Name;
  variables?: QueryVariables<Name>;
  fetchPolicy?: 'cache-first' | 'cache-and-network' | 'network-only' | 'no-cache';
  /** While true, the query doesn't run. */
  skip?: boolean;
  /** Also redraws while a refetch or a further page is on its way. */
  notifyOnNetworkStatusChange?: boolean;
  onCompleted?: (data: QueryData<Name>) => void;
  onError?: (error: RequestFailure) => void;
  children: (result: QueryResult<Name>) => ReactNode;
}

/** Runs a named query while it is shown, and again when its variables change. */
export function QueryContainer<Name extends QueryName>({
  document,
  variables,
  fetchPolicy,
  skip,
  notifyOnNetworkStatusChange = false,
  onCompleted,
  onError,
  children,
}: QueryContainerProps<Name>) {
  const { data, error, loading, networkStatus, refetch, fetchMore } = useQuery<
    QueryData<Name>,
    OperationVariables
  >(getOperationDocument('query', document), {
    client: Container.get(ApolloClient),
    variables,
    fetchPolicy,
    skip,
    notifyOnNetworkStatusChange,
  });
  const failure = useMemo(() => (error ? new RequestFailure(error) : undefined), [error]);

  const report = useEffectEvent((completed?: QueryData<Name>) => {
    if (failure) onError?.(failure);
    else if (completed && networkStatus === NetworkStatus.ready) onCompleted?.(completed);
  });
  useEffect(() => {
    // biome-ignore lint/suspicious/noExplicitAny: the library's type for data masks fragments, which this app doesn't use
    if (failure || networkStatus === NetworkStatus.ready) report(data as any);
  }, [data, failure, networkStatus]);

  return children({
    loading,
    error: failure,
    data: data as QueryData<Name> | undefined,
    networkStatus,
    refetch,
    fetchMore,
  });
}
