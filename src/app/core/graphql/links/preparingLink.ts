import { ApolloLink } from '@apollo/client';
import { defer, switchMap } from 'rxjs';

/** A link that prepares a request, waiting if it must, and then passes it on. When it fails, so does the request. */
export function preparingLink(
  prepare: (operation: ApolloLink.Operation) => void | Promise<void>,
): ApolloLink {
  return new ApolloLink((operation, forward) =>
    defer(async () => prepare(operation)).pipe(switchMap(() => forward(operation))),
  );
}

/** Adds headers to those that the request carries already. */
export function addHeaders(operation: ApolloLink.Operation, headers: Record<string, string>): void {
  operation.setContext(context => ({ headers: { ...context.headers, ...headers } }));
}
