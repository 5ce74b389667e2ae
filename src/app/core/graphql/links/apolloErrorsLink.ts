import { ApolloLink } from '@apollo/client';
import { catchError, from, map, of, switchMap, throwError } from 'rxjs';
import { Localized } from '../../texts';
import { fetchSensediaToken } from '../fetchSensediaToken';
import { type BackendError, backendErrors, httpStatus } from '../RequestFailure';
import { isRenewal, renewTokenOf } from '../refreshToken';
import { isForEveryone, isForScreen, tellRefusal } from '../tellFailure';

type Outcome = { result: ApolloLink.Result } | { failure: unknown };

/**
 * Tells the customer what the back end objects to. A request that only lacked a fresh token is sent once more, and
 * whatever the second attempt brings goes on as it is.
 */
export const apolloErrorsLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((result): Outcome => ({ result })),
    catchError((failure: unknown) => of<Outcome>({ failure })),
    switchMap(outcome => {
      const isLost = 'failure' in outcome;
      const unchanged = isLost ? throwError(() => outcome.failure) : of(outcome.result);
      if (isLost && httpStatus(outcome.failure) === 401 && operation.getContext().useApiGateway) {
        return fetchSensediaToken(operation, forward);
      }

      const errors = isLost ? backendErrors(outcome.failure) : outcome.result.errors;
      const error = errors?.[0] as BackendError | undefined;
      if (!error || isForScreen(error)) return unchanged;

      if (error.message === Localized.strings.login.jwtError) {
        if (isRenewal(operation)) return unchanged;
        const { hasEndedSession = async () => false } = operation.getContext();
        return from(hasEndedSession() as Promise<boolean>).pipe(
          switchMap(hasEnded =>
            hasEnded ? unchanged : from(renewTokenOf(operation)).pipe(switchMap(() => forward(operation))),
          ),
        );
      }
      const { isQuiet } = operation.getContext();
      if (!isQuiet && isForEveryone(error, operation.operationName)) tellRefusal(error, operation);
      return unchanged;
    }),
  ),
);
