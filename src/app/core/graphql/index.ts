export { GraphQLDocsService } from './GraphQLDocsService';
export { NetworkStatusProvider, transportMessage } from './NetworkStatusProvider';
export { onReturnOrOnline } from './onReturnOrOnline';
export {
  type Answered,
  type Ask,
  dataOf,
  forgetAnswers,
  type Hooks,
  type MutationCall,
  type MutationData,
  type MutationName,
  type MutationVariables,
  mutate,
  mutateOrThrow,
  type QueryCall,
  type QueryData,
  type QueryName,
  type QueryVariables,
  query,
  type WhenLost,
} from './operations';
export { type FailureKind, LoginNeeded, RequestCancelled, RequestFailure } from './RequestFailure';
export { RetryOnReturn } from './RetryOnReturn';
export { type OperationCallbacks, withCallbacks } from './withCallbacks';
