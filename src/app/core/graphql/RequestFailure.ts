import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';
import { InDoubtError } from '@zq-bc/ports';
import type { GraphQLFormattedError } from 'graphql';
import { TimeoutError } from 'rxjs';
import { formatErrorMessage } from './formatErrorMessage';
import { transportMessage } from './NetworkStatusProvider';

/** `refused`: the back end said no. `badAnswer`: it broke down, or what came back is no answer. */
export type FailureKind = 'noConnection' | 'timeout' | 'refused' | 'badAnswer';

/** An error of the back end as this app's services write it. */
export interface BackendError extends GraphQLFormattedError {
  extensions?: { exception?: { type?: string; status?: number; internal_code?: string } };
}

/**
 * Ends a request that can't be sent now, without a further message to the customer. It has a cause when something on
 * the way was out of reach; otherwise the session is over.
 */
export class RequestCancelled extends Error {
  override name = 'RequestCancelled';
}

/** Likewise. The back end did nothing: its customer has to log in first, and the message says so. */
export class LoginNeeded extends RequestCancelled {}

/** Likewise. The back end did what it was asked for, and the answer came when its customer had gone. */
export class AnswerUnheard extends RequestCancelled {}

/** The request never reached the back end, or its answer never came back. */
export class ConnectionLost extends Error {
  override name = 'ConnectionLost';
}

const UNAUTHORISED = 401;
const TOO_MANY = 429;

/** What the caller of an operation gets when it failed. The message can be shown to the customer. */
export class RequestFailure extends Error {
  override name = 'RequestFailure';
  readonly kind: FailureKind;
  /** The back end's errors; empty when it gave none. */
  readonly graphQLErrors: readonly BackendError[];
  /** The HTTP status, when there was an answer and it was no success. */
  readonly statusCode?: number;

  constructor(cause: unknown) {
    const graphQLErrors = backendErrors(cause);
    const isForCustomer = cause instanceof InDoubtError || cause instanceof LoginNeeded;
    const otherwise = isForCustomer ? cause.message : transportMessage();
    super(formatErrorMessage(graphQLErrors[0]?.message ?? '') || otherwise, { cause });
    this.kind = failureKind(cause);
    this.graphQLErrors = graphQLErrors;
    this.statusCode = httpStatus(cause);
  }

  /** Whether the back end has dealt with the request and said no. Whatever else came back may change with time. */
  get isRefusal(): boolean {
    const { cause, statusCode, graphQLErrors } = this;
    if (cause instanceof RequestCancelled) return this.isForNobody;
    const status = statusCode ?? graphQLErrors[0]?.extensions?.exception?.status ?? 0;
    return graphQLErrors.length > 0 ? status < 500 && status !== TOO_MANY : status === UNAUTHORISED;
  }

  /** Whether who asked has gone. The next customer has asked for nothing. */
  get isForNobody(): boolean {
    return this.cause instanceof RequestCancelled && !this.cause.cause;
  }

  /** Whether the answer came when who asked had gone; see `sendChange`. */
  get isUnheard(): boolean {
    return this.cause instanceof AnswerUnheard;
  }

  /** Whether it asked for a change that may have been made, and nobody could be asked. */
  get isInDoubt(): boolean {
    return this.cause instanceof InDoubtError;
  }

  /** Whether it got lost on its way, so that the same request may succeed later. */
  get isLost(): boolean {
    return this.kind === 'noConnection' || this.kind === 'timeout' || (this.statusCode ?? 0) >= 500;
  }
}

export function httpStatus(error: unknown): number | undefined {
  return ServerError.is(error) ? error.statusCode : undefined;
}

/** The errors that the back end listed, also in the body of an answer whose HTTP status was no success. */
export function backendErrors(error: unknown): readonly BackendError[] {
  if (CombinedGraphQLErrors.is(error)) return error.errors as readonly BackendError[];
  if (!ServerError.is(error)) return [];
  try {
    const { errors } = JSON.parse(error.bodyText);
    return Array.isArray(errors) ? errors : [];
  } catch {
    return [];
  }
}

function failureKind(error: unknown): FailureKind {
  if (error instanceof RequestCancelled) return error.cause ? 'noConnection' : 'refused';
  if (CombinedGraphQLErrors.is(error)) return 'refused';
  const status = httpStatus(error);
  if (status) return status < 500 ? 'refused' : 'badAnswer';
  if (error instanceof TimeoutError) return 'timeout';
  return error instanceof ConnectionLost || error instanceof InDoubtError ? 'noConnection' : 'badAnswer';
}
