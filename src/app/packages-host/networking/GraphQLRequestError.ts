import {
  CustomerError,
  type GraphQLFailure,
  NotFoundError,
  UnauthorizedError,
  UnprocessableEntityError,
} from '@zq-bc/ports';
import { formatErrorMessage } from '~/app/core/graphql/formatErrorMessage';
import { Localized } from '~/app/core/texts';

const BROKEN_DOWN = 500;

/** The back end's services write their refusals for customers; what breaks inside it speaks to nobody. */
function describe({ message, extensions }: GraphQLFailure = { message: '' }): string {
  const isRefusal = extensions?.exception && (extensions.exception.status ?? 0) < BROKEN_DOWN;
  return (isRefusal && formatErrorMessage(message)) || Localized.strings.errors.genericErrorMessage;
}

/** An operation that the back end refused, with its reasons. */
export class GraphQLRequestError extends CustomerError {
  override name = 'GraphQLRequestError';

  constructor(readonly graphQLErrors: readonly GraphQLFailure[]) {
    super(describe(graphQLErrors[0]));
  }

  /** The back end broke down, maybe after it had done its work. */
  get isLost(): boolean {
    return (this.graphQLErrors[0]?.extensions?.exception?.status ?? 0) >= BROKEN_DOWN;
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
