import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';
import { tellLoss } from '../tellFailure';

/** Tells the customer that a request got lost. */
export const networkErrorsLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap({
      error: (error: Error) => {
        if (!operation.getContext().isQuiet) tellLoss(error, operation);
      },
    }),
  ),
);
