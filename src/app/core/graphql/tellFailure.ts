import { InDoubtError } from '@zq-bc/ports';
import {
  FlashMessageDuration,
  FlashMessageLayoutType,
  FlashMessageService,
  FlashMessageType,
} from '../messages';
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

/** Whether the customer hears of what the back end objects to from here, and not from the screen. */
export const isForEveryone = (error: BackendError, operationName?: string): boolean =>
  error.extensions?.exception?.type !== 'BusinessException' && !silentOperations.has(operationName);

/** Tells the customer what the back end objects to. */
export function tellRefusal({ message }: BackendError): void {
  FlashMessageService.show({
    type: FlashMessageType.Error,
    message: formatErrorMessage(message),
    messageDuration: FlashMessageDuration.Long,
    icon: 'icon.custom.iconInformative',
    typeOfLayout: FlashMessageLayoutType.MODERN,
  });
}

/** Tells the customer that a request got lost. */
export function tellLoss(error: unknown, operationName?: string): void {
  // Nobody waits for an event.
  if (error instanceof RequestCancelled || operationName === 'Tagging') return;
  console.warn((error as Error).message);
  FlashMessageService.show({ type: FlashMessageType.Error, message: transportMessage() });
}

/** Tells what came of a change, about which nothing has been said while the back end was asked for it. */
export function tellOutcome(failure: RequestFailure, operationName?: string): void {
  const { cause, graphQLErrors, message } = failure;
  const [error] = graphQLErrors;
  // After what the page says, which only knows of failures.
  if (cause instanceof InDoubtError)
    FlashMessageService.show({ type: FlashMessageType.Error, message }, true);
  else if (!error) tellLoss(cause, operationName);
  else if (isForEveryone(error, operationName)) tellRefusal(error);
}
