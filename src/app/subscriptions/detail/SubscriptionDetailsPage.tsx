import { LatestOnly } from '@zq-bc/ports';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Root } from '~/app/components/layout';
import { LoadingState } from '~/app/components/loading-state';
import { Container } from '~/app/core/container';
import { type PageProps, useVisitEffect } from '~/app/core/page';
import { LoadFailure } from '../components/LoadFailure';
import { MySubscriptionLoader } from '../components/MySubscriptionLoader';
import { SubscriptionDetailsProvider } from '../data/SubscriptionDetailsProvider';
import type { SubscriptionRecord } from '../data/SubscriptionRecord';
import { SUBSCRIPTION_CONSTANTS, SubscriptionFlags } from '../SubscriptionFlags';
import { subscriptionEvents } from '../subscriptionEvents';
import { SubscriptionDetails } from './SubscriptionDetails';

/** One of the customer's subscriptions. */
export function SubscriptionDetailsPage({ route }: PageProps<'SubscriptionDetailsPage'>) {
  const subscriptionId = route.params?.subscriptionId;
  const [visit] = useState(() => new LatestOnly());
  const [loading, setLoading] = useState(true);
  const [subscription, setSubscription] = useState<SubscriptionRecord>();

  async function load(id: number) {
    const isLast = visit.begin();
    setLoading(true);
    // The customer may just have changed what it says.
    setSubscription(undefined);
    const found = await Container.get(SubscriptionDetailsProvider).getSubscriptionDetails(id);
    subscriptionEvents.detailsOpened();
    await Container.get(SubscriptionFlags).getFlagOnce(
      'editSubscriptionPersonalization',
      SUBSCRIPTION_CONSTANTS.TOGGLES.EDIT_SUBSCRIPTION_PERSONALIZATION,
    );
    if (!isLast()) return;
    setSubscription(found);
    setLoading(false);
  }
  const start = () => {
    if (subscriptionId !== undefined) void load(subscriptionId);
  };
  // The pages that open from here change the subscription.
  useVisitEffect(start);

  return (
    <Root>
      <LoadingState loading={loading} data={Boolean(subscription)}>
        <LoadingState.Shimmer>
          <ScrollView showsVerticalScrollIndicator={false}>
            <MySubscriptionLoader />
          </ScrollView>
        </LoadingState.Shimmer>
        <LoadingState.EmptyState>
          <LoadFailure testID="subscription-details-page" onRetry={start} />
        </LoadingState.EmptyState>
        <ScrollView showsVerticalScrollIndicator={false}>
          {subscription && <SubscriptionDetails subscription={subscription} />}
        </ScrollView>
      </LoadingState>
    </Root>
  );
}
