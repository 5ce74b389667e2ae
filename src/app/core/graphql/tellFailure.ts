import type { ApolloLink } from '@apollo/client';
import { InDoubtError } from '@zq-bc/ports';
import { ExceptionType } from '../enums';
import {
  FlashMessageDuration,
  FlashMessageLayoutType,
  type FlashMessageParams,
  FlashMessageService,
  FlashMessageType,
  flashMessageDuration,
  showError,
} from '../messages';
import { Navigation } from '../navigation';
import { formatErrorMessage } from './formatErrorMessage';
import { transportMessage } from './NetworkStatusProvider';
import { type BackendError, RequestCancelled, type RequestFailure } from './RequestFailure';

/** The screens of these operations speak for themselves, or nobody waits for them. */
const silentOperations = new Set<string | undefined>([
  'AddCartCouponNew',
  'CreateUser',
  'stretchSpending',
  'getAccelerators',
  'GetBonusInfo',
  'GetZoltBalance',
  'GetZoltMissions',
  'GetZoltNewAccelerators',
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

/** Whether the back end means its objection for the screen that asked. */
export const isForScreen = ({ extensions }: BackendError): boolean =>
  extensions?.exception?.type === ExceptionType.BusinessException;

/** Whether the customer hears of what the back end objects to from here, and not from the screen. */
export const isForEveryone = (error: BackendError, operationName?: string): boolean =>
  !isForScreen(error) && !silentOperations.has(operationName);

let last: { page?: string; operation?: ApolloLink.Operation; until: number } = { until: 0 };

/** A page asks for much at once, and says in its place what is missing. So its failures share one message. */
function tell(params: FlashMessageParams, operation?: ApolloLink.Operation): void {
  const page = Navigation.ref?.current?.getCurrentRoute()?.key;
  const isOneMore = page !== undefined && page === last.page && Date.now() < last.until;
  if (isOneMore && operation?.operationType === 'query' && operation !== last.operation) return;
  last = { page, operation, until: Date.now() + flashMessageDuration(params) };
  FlashMessageService.show(params);
}

/** Tells the customer what the back end objects to. */
export function tellRefusal({ message }: BackendError, operation?: ApolloLink.Operation): void {
  const refusal = {
    type: FlashMessageType.Error,
    message: formatErrorMessage(message),
    messageDuration: FlashMessageDuration.Long,
    icon: 'icon.custom.iconInformative',
    typeOfLayout: FlashMessageLayoutType.MODERN,
  };
  tell(refusal, operation);
}

/** Tells the customer that a request got lost. */
export function tellLoss(error: unknown, operation?: ApolloLink.Operation): void {
  // Nobody waits for what is sent to analytics.
  if (error instanceof RequestCancelled || operation?.operationName === 'Tagging') return;
  console.warn((error as Error).message);
  const messageDuration = FlashMessageDuration.Short;
  tell({ type: FlashMessageType.Error, message: transportMessage(), messageDuration }, operation);
}

/** Tells what came of a change, about which nothing has been said while the back end was asked for it. */
export function tellOutcome(failure: RequestFailure, operationName?: string): void {
  const { cause, graphQLErrors, message } = failure;
  const [error] = graphQLErrors;
  // After what the page says, which only knows of failures.
  if (cause instanceof InDoubtError) showError(message, { due: operationName }, true);
  else if (!error) tellLoss(cause);
  else if (isForEveryone(error, operationName)) tellRefusal(error);
}
