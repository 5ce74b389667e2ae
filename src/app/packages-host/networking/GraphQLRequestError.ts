import {
  type GraphQLFailure,
  NotFoundError,
  UnauthorizedError,
  UnprocessableEntityError,
} from '@zq-bc/ports';

/** An operation that the back end refused, with its reasons. */
export class GraphQLRequestError extends Error {
  override name = 'GraphQLRequestError';

  constructor(readonly graphQLErrors: readonly GraphQLFailure[]) {
    super(graphQLErrors[0]?.message);
  }
}

const kinds: Record<number, new (message: string) => Error> = {
  401: UnauthorizedError,
  404: NotFoundError,
  422: UnprocessableEntityError,
};

/** The error that callers know for the status that the back end names; others keep the whole list of reasons. */
export function toPortError(error: GraphQLRequestError): Error {
  const Kind = kinds[error.graphQLErrors[0]?.extensions?.exception?.status ?? 0];
  return Kind ? new Kind(error.message) : error;
}
