export { GraphQLDocsService } from './GraphQLDocsService';
export { NetworkStatusProvider } from './NetworkStatusProvider';
export {
  forgetAnswers,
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
