import { ApolloClient, type ErrorPolicy, type OperationVariables } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { sendChange } from '@zq-bc/ports';
import type { DocumentNode, OperationDefinitionNode } from 'graphql';
import { loadDocuments } from '~/app/data/graphql/documents';
import type { MutationOperations, QueryOperations } from '~/app/data/graphql/operations.generated';
import { Container } from '../container';
import { captureException, LogService } from '../logging';
import { FlashMessageService } from '../messages';
import { createCache } from './createCache';
import { GraphQLDocsService } from './GraphQLDocsService';
import { NetworkStatusProvider } from './NetworkStatusProvider';
import { ConnectionLost, RequestFailure } from './RequestFailure';
import { tellOutcome } from './tellFailure';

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

interface QueryOptions {
  fetchPolicy?: 'cache-first' | 'network-only' | 'no-cache' | 'cache-only';
  errorPolicy?: ErrorPolicy;
  /** The customer hears nothing of a failure, unless from the caller. */
  isQuiet?: boolean;
}

/** Asks the back end anew, without a word to the customer. Rejects with the failure. */
export type Ask = <Name extends QueryName>(
  name: Name,
  ...variables: Call<QueryVariables<Name>, never>
) => Promise<QueryData<Name>>;

/** Gives what the lost answer would have told, or nothing when the change wasn't made. */
type Finding<Data> = 'repeat' | ((ask: Ask, failure: RequestFailure) => Promise<Data | undefined>);
export type WhenLost<Name extends MutationName> = Finding<MutationData<Name>>;

interface MutationOptions<Name extends MutationName> {
  fetchPolicy?: 'network-only' | 'no-cache';
  errorPolicy?: ErrorPolicy;
  /** The customer hears nothing of a failure, unless from the caller. */
  isQuiet?: boolean;
  /** How to find out whether the change was made when its answer got lost; see `sendChange`. */
  whenLost?: WhenLost<Name>;
  /** Knows an answer that refuses the change. */
  isNo?: (data: MutationData<Name>) => boolean;
  /** Of a change that ends the session: whether it has, so that nobody renews it. */
  hasEndedSession?: () => Promise<boolean>;
}

/** Variables may only be missing where the operation needs none. */
type Call<Variables, Options> =
  Record<never, never> extends Variables
    ? [variables?: Variables, options?: Options]
    : [variables: Variables, options?: Options];

type Kind = 'query' | 'mutation';

const logLabels = { query: 'GraphQL Query Provider', mutation: 'GraphQL Mutation Provider error' };

/** As `onError`, it makes a call reject with its failure. */
const rethrow = (error: unknown): never => {
  throw error;
};

/** The document of a named operation; the name may already end with its kind. */
function getOperationDocument(kind: Kind, name: string): DocumentNode {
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
 * What came of a question: its data, or the failure, of which the customer has been told. There is no `data` to read
 * before somebody has looked whether it failed, so that a failure can't pass for "none".
 */
export type Answered<Data> = { data: Data; error?: undefined } | { error: RequestFailure };

/** The data, for those who leave a failure to their caller: it is thrown. */
export function dataOf<Data>(answer: Answered<Data>): Data {
  if (answer.error) throw answer.error;
  return answer.data;
}

/** What follows the name in a call of `query`. */
export type QueryCall<Name extends QueryName> = Call<
  QueryVariables<Name>,
  QueryOptions & Hooks<QueryData<Name>>
>;

/** Runs a named query. */
export function query<Name extends QueryName>(
  name: Name,
  ...[variables, options = {}]: QueryCall<Name>
): Promise<Answered<QueryData<Name>>> {
  const { fetchPolicy, errorPolicy, isQuiet, ...hooks } = options;
  // Who wants a fresh answer doesn't get that of a request which went out before.
  const queryDeduplication = fetchPolicy !== 'no-cache' && fetchPolicy !== 'network-only';
  const context = { isQuiet, queryDeduplication };
  return run('query', name, hooks, document =>
    load('query', name, variables, () =>
      Container.get(ApolloClient).query({ query: document, variables, fetchPolicy, errorPolicy, context }),
    ),
  );
}

/** What follows the name in a call of `mutate`. */
export type MutationCall<Name extends MutationName> = Call<
  MutationVariables<Name>,
  MutationOptions<Name> & Hooks<MutationData<Name>>
>;

/**
 * Runs a named mutation. Gives its data, or nothing when it failed, of which the customer has been told. One that must
 * not be made twice says what to do `whenLost`.
 */
export async function mutate<Name extends MutationName>(
  name: Name,
  ...[variables, options = {}]: MutationCall<Name>
): Promise<MutationData<Name> | undefined> {
  const { fetchPolicy, errorPolicy, isQuiet, whenLost, isNo, hasEndedSession, ...hooks } = options;
  const answer = await run('mutation', name, hooks, document => {
    // Without a connection nothing gets as far as the back end.
    const isChecked = whenLost && Container.get(NetworkStatusProvider).state.hasInternetConnection;
    const context = { isQuiet: isQuiet || isChecked, hasEndedSession };
    const send = () =>
      load<MutationData<Name>>('mutation', name, variables, () =>
        Container.get(ApolloClient).mutate({
          mutation: document,
          variables,
          fetchPolicy,
          errorPolicy,
          context,
        }),
      );
    return isChecked ? change(document, variables, send, { whenLost, isNo, isQuiet }) : send();
  });
  return answer.error ? undefined : answer.data;
}

/** The same for those who leave a failure to their caller: it is thrown. */
export async function mutateOrThrow<Name extends MutationName>(
  name: Name,
  variables: MutationVariables<Name>,
  options: MutationOptions<Name> & Pick<Hooks<unknown>, 'onStart'> = {},
): Promise<MutationData<Name>> {
  const call = [variables, { ...options, onError: rethrow }] as unknown as MutationCall<Name>;
  return (await mutate(name, ...call)) as MutationData<Name>;
}

const ask: Ask = async (name, ...[variables]) => {
  const context = { isQuiet: true, queryDeduplication: false };
  const query = getOperationDocument('query', name);
  return load('query', name, variables, () =>
    Container.get(ApolloClient).query({ query, variables, fetchPolicy: 'no-cache', context }),
  );
};

interface ChangeOptions<Data> {
  whenLost: Finding<Data>;
  isNo?: (data: Data) => boolean;
  isQuiet?: boolean;
}

async function change<Data>(
  document: DocumentNode,
  variables: OperationVariables | undefined,
  send: () => Promise<Data>,
  { whenLost, isNo, isQuiet }: ChangeOptions<Data>,
): Promise<Data> {
  const operationName = (document.definitions[0] as OperationDefinitionNode).name?.value;
  const look =
    whenLost === 'repeat' ? whenLost : (failure: unknown) => whenLost(ask, failure as RequestFailure);
  try {
    const answer = await sendChange(`${operationName} ${JSON.stringify(variables)}`, send, look, isNo);
    if (operationName) FlashMessageService.settle(operationName);
    return answer;
  } catch (cause) {
    const failure = cause instanceof RequestFailure ? cause : new RequestFailure(cause);
    if (!isQuiet) tellOutcome(failure, operationName);
    throw failure;
  }
}

type Sent = Promise<{ data?: unknown; error?: unknown }>;

/** Rejects with a `RequestFailure`. */
function load<Data>(
  kind: Kind,
  name: string,
  variables: OperationVariables | undefined,
  send: () => Sent,
): Promise<Data> {
  return Container.get(LogService).recordResource(kind, name, { ...variables }, () => getData<Data>(send()));
}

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

async function fetchDocument(kind: Kind, name: string): Promise<DocumentNode> {
  try {
    await loadDocuments(`${name}.${kind}`);
  } catch (cause) {
    throw new RequestFailure(new ConnectionLost('The documents are out of reach', { cause }));
  }
  return getOperationDocument(kind, name);
}

async function run<Data>(
  kind: Kind,
  name: string,
  hooks: Hooks<Data>,
  send: (document: DocumentNode) => Promise<Data>,
): Promise<Answered<Data>> {
  hooks.onStart?.();
  let data: Data;
  try {
    data = await send(await fetchDocument(kind, name));
  } catch (failure) {
    const error = failure as RequestFailure;
    console.warn(logLabels[kind], name, error.message);
    hooks.onError?.(error);
    return { error };
  }
  try {
    void Promise.resolve(hooks.onSuccess?.(data)).catch(captureException);
  } catch (error) {
    captureException(error);
  }
  return { data };
}
