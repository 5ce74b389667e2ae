import { CustomerContainer } from '~/app/core/customerState';
import { query } from '~/app/core/graphql';
import type { SubscriptionEntry } from './SubscriptionRecord';

/** The customer's subscriptions, and the names that they have taken. */
export class MySubscriptionProvider extends CustomerContainer<{ subscriptionsNames: string[] }> {
  state = { subscriptionsNames: [] as string[] };

  /** Gives nothing when the request failed. */
  async getSubscriptionList(): Promise<SubscriptionEntry[] | undefined> {
    const answer = await query('list-subscription', {}, { fetchPolicy: 'no-cache' });
    return answer.error ? undefined : answer.data.listSubscriptions;
  }

  updateSubscriptionsNames(subscriptionsNames: string[]): void {
    this.setState({ subscriptionsNames });
  }

  getSubscriptionsNames = (): string[] => this.state.subscriptionsNames;
}
