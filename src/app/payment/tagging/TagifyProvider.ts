import { type QueryVariables, query } from '~/app/core/graphql';

/** Hands events to the back end, which reports them. */
export class TagifyProvider {
  readonly sendTagifyEvent = (event: QueryVariables<'tagging'>) =>
    query('tagging', event, { fetchPolicy: 'no-cache' });
}
