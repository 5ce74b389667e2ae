import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';
import { FlashMessageService, FlashMessageType } from '../../messages';
import { transportMessage } from '../NetworkStatusProvider';
import { RequestCancelled } from '../RequestFailure';

/** Tells the customer that a request got lost. */
export const networkErrorsLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap({
      error: (error: Error) => {
        // Nobody waits for an event.
        if (error instanceof RequestCancelled || operation.operationName === 'Tagging') return;
        console.warn(error.message);
        FlashMessageService.show({ type: FlashMessageType.Error, message: transportMessage() });
      },
    }),
  ),
);
