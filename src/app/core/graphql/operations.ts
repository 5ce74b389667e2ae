import { ApolloClient, type ErrorPolicy, type OperationVariables } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import type { DocumentNode } from 'graphql';
import type { MutationOperations, QueryOperations } from '~/app/data/graphql/operations.generated';
import { Container } from '../container';
import { captureException, LogService } from '../logging';
import { createCache } from './cache';
import { GraphQLDocsService } from './GraphQLDocsService';
import { RequestFailure } from './RequestFailure';

export type QueryName = keyof QueryOperations;
export type MutationName = keyof MutationOperations;
export type QueryVariables<Name extends QueryName> = QueryOperations[Name]['variables'];
export type QueryData<Name extends QueryName> = QueryOperations[Name]['data'];
export type MutationVariables<Name extends MutationName> = MutationOperations[Name]['variables'];
export type MutationData<Name extends MutationName> = MutationOperations[Name]['data'];

/** What one call reports. Hooks belong to the call that sets them, whatever else runs meanwhile. */
export interface Hooks<Data> {
  onStart?: () => void;
  onSuccess?: (data: Data) => unknown;
  onError?: (error: RequestFailure) => unknown;
}

export interface QueryOptions {
  fetchPolicy?: 'cache-first' | 'network-only' | 'no-cache' | 'cache-only';
  errorPolicy?: ErrorPolicy;
}

export interface MutationOptions {
  fetchPolicy?: 'network-only' | 'no-cache';
  errorPolicy?: ErrorPolicy;
}

/** Variables may only be missing where the operation needs none. */
type Call<Variables, Options> =
  Record<never, never> extends Variables
    ? [variables?: Variables, options?: Options]
    : [variables: Variables, options?: Options];

type Kind = 'query' | 'mutation';

const logLabels = { query: 'GraphQL Query Provider', mutation: 'GraphQL Mutation Provider error' };

/** As `onError`, it makes a call reject with its failure. */
export const rethrow = (error: unknown): never => {
  throw error;
};

/** The document of a named operation; the name may already end with its kind. */
export function getOperationDocument(kind: Kind, name: string): DocumentNode {
  const key = name.endsWith(`.${kind}`) ? name : `${name}.${kind}`;
  return Container.get(GraphQLDocsService).getDocument(key);
}

/**
 * Asks everything anew from now on: the answers so far no longer hold for who asks. Customer, region and benefit card
 * are added below the client, which would also share a request under way with the next one who asks the same.
 */
export function forgetAnswers(): void {
  const { link } = Container.get(ApolloClient);
  Container.set(ApolloClient, new ApolloClient({ link, cache: createCache() }));
}

/**
 * Runs a named query. Gives its data, or nothing when it failed: a failure goes to `onError`, after the customer has
 * been told what happened.
 */
export function query<Name extends QueryName>(
  name: Name,
  ...[variables, options = {}]: Call<QueryVariables<Name>, QueryOptions & Hooks<QueryData<Name>>>
): Promise<QueryData<Name> | undefined> {
  const { fetchPolicy, errorPolicy, ...hooks } = options;
  // Who wants a fresh answer doesn't get that of a request which went out before.
  const context = { queryDeduplication: fetchPolicy !== 'no-cache' && fetchPolicy !== 'network-only' };
  return run('query', name, variables, hooks, document =>
    Container.get(ApolloClient).query({ query: document, variables, fetchPolicy, errorPolicy, context }),
  );
}

/** Runs a named mutation, as `query` does. */
export function mutate<Name extends MutationName>(
  name: Name,
  ...[variables, options = {}]: Call<MutationVariables<Name>, MutationOptions & Hooks<MutationData<Name>>>
): Promise<MutationData<Name> | undefined> {
  const { fetchPolicy, errorPolicy, ...hooks } = options;
  return run('mutation', name, variables, hooks, document =>
    Container.get(ApolloClient).mutate({ mutation: document, variables, fetchPolicy, errorPolicy }),
  );
}

type Sent = Promise<{ data?: unknown; error?: unknown }>;

async function getData<Data>(sent: Sent): Promise<Data> {
  try {
    const { data, error } = await sent;
    // Errors of the back end may come beside data when the caller wants them so; a lost request may not.
    if (error && !CombinedGraphQLErrors.is(error)) throw error;
    return data as Data;
  } catch (cause) {
    throw new RequestFailure(cause);
  }
}

async function run<Data>(
  kind: Kind,
  name: string,
  variables: OperationVariables | undefined,
  hooks: Hooks<Data>,
  send: (document: DocumentNode) => Sent,
): Promise<Data | undefined> {
  hooks.onStart?.();
  const document = getOperationDocument(kind, name);
  let data: Data;
  try {
    data = await Container.get(LogService).recordResource(kind, name, { ...variables }, () =>
      getData<Data>(send(document)),
    );
  } catch (failure) {
    const error = failure as RequestFailure;
    console.warn(logLabels[kind], name, error.message);
    hooks.onError?.(error);
    return undefined;
  }
  try {
    void Promise.resolve(hooks.onSuccess?.(data)).catch(captureException);
  } catch (error) {
    captureException(error);
  }
  return data;
}
