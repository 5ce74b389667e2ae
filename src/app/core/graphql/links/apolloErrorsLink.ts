import { ApolloLink } from '@apollo/client';
import { catchError, from, map, of, switchMap, throwError } from 'rxjs';
import {
  FlashMessageDuration,
  FlashMessageLayoutType,
  FlashMessageService,
  FlashMessageType,
} from '../../messages';
import { Localized } from '../../texts';
import { fetchSensediaToken } from '../fetchSensediaToken';
import { formatErrorMessage } from '../formatErrorMessage';
import { type BackendError, backendErrors, httpStatus } from '../RequestFailure';
import { isRenewal, renewTokenOf } from '../refreshToken';

/** The screens of these operations speak for themselves, or nobody waits for them. */
const silentOperations = new Set<string | undefined>([
  'AddCartCouponNew',
  'CreateUser',
  'stretchSpending',
  'getAccelerators',
  'GetBonusInfo',
  'GetZoltBalance',
  'GetZoltCustomerData',
  'NewCheckZoltFlag',
  'UpdateZoltOneClick',
  'CreateBonusInfo',
  'ActivateBonusOffer',
  'activateZivoNrp',
  'associateCoupon',
  'BenviraDebit',
  'CancelDebit',
  'Tagging',
]);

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
      const isForScreen = error?.extensions?.exception?.type === 'BusinessException';
      if (!error || isForScreen || silentOperations.has(operation.operationName)) return unchanged;

      if (error.message === Localized.strings.login.jwtError) {
        if (isRenewal(operation)) return unchanged;
        return from(renewTokenOf(operation)).pipe(switchMap(() => forward(operation)));
      }
      showError(error);
      return unchanged;
    }),
  ),
);

function showError({ message }: BackendError): void {
  FlashMessageService.show({
    type: FlashMessageType.Error,
    message: formatErrorMessage(message),
    messageDuration: FlashMessageDuration.Long,
    icon: 'icon.custom.iconInformative',
    typeOfLayout: FlashMessageLayoutType.MODERN,
  });
}
