export { GraphQLDocsService } from './GraphQLDocsService';
export { GraphQLMutationProvider } from './GraphQLMutationProvider';
export { GraphQLQueryProvider } from './GraphQLQueryProvider';
export { NetworkStatusProvider } from './NetworkStatusProvider';
export {
  type Hooks,
  type MutationData,
  type MutationName,
  type MutationVariables,
  mutate,
  type QueryData,
  type QueryName,
  type QueryVariables,
  query,
  rethrow,
} from './operations';
export { type FailureKind, RequestCancelled, RequestFailure } from './RequestFailure';
