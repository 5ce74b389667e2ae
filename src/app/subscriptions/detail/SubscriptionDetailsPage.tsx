import { LatestOnly } from '@zq-bc/ports';
import { ScrollView } from 'react-native';
import { Root } from '~/app/components/layout';
import { LoadingState } from '~/app/components/loading-state';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { SubscriptionDetailsProvider } from '../data/SubscriptionDetailsProvider';
import type { SubscriptionRecord } from '../data/SubscriptionRecord';
import { SUBSCRIPTION_CONSTANTS, SubscriptionFlags } from '../SubscriptionFlags';
import { LoadFailure } from '../widgets/LoadFailure';
import { MySubscriptionLoader } from '../widgets/MySubscriptionLoader';
import { SubscriptionDetails } from './SubscriptionDetails';

interface SubscriptionDetailsState {
  loading: boolean;
  subscription?: SubscriptionRecord;
}

/** One of the customer's subscriptions. */
export class SubscriptionDetailsPage extends AppPageComponent<
  PageProps<{ subscriptionId: number }>,
  SubscriptionDetailsState
> {
  override state: SubscriptionDetailsState = { loading: true };
  private readonly visit = new LatestOnly();

  override componentDidMount(): void {
    Navigation.events().bindComponent(this);
  }

  /** Loads anew at each visit, since the pages that open from here change the subscription. */
  override componentDidAppear(): void {
    const { params } = this.props.route;
    if (params) void this.onInit(params.subscriptionId);
  }

  private async onInit(subscriptionId: number): Promise<void> {
    const isLast = this.visit.begin();
    this.setState({ loading: true, subscription: undefined });
    const subscription =
      await Container.get(SubscriptionDetailsProvider).getSubscriptionDetails(subscriptionId);
    const { EVENT_NAME, PARAMS } = ANALYTICS_STRINGS.SUBSCRIPTION.DETAILS.SCREEN_VIEW;
    Container.get(AnalyticsService).sendEvent(EVENT_NAME, PARAMS);
    await Container.get(SubscriptionFlags).getFlagOnce(
      'editSubscriptionPersonalization',
      SUBSCRIPTION_CONSTANTS.TOGGLES.EDIT_SUBSCRIPTION_PERSONALIZATION,
    );
    if (isLast()) this.setState({ loading: false, subscription });
  }

  override render() {
    const { loading, subscription } = this.state;
    return (
      <Root>
        <LoadingState loading={loading} data={Boolean(subscription)}>
          <LoadingState.Shimmer>
            <ScrollView showsVerticalScrollIndicator={false}>
              <MySubscriptionLoader />
            </ScrollView>
          </LoadingState.Shimmer>
          <LoadingState.EmptyState>
            <LoadFailure testID="subscription-details-page" onRetry={() => this.componentDidAppear()} />
          </LoadingState.EmptyState>
          <ScrollView showsVerticalScrollIndicator={false}>
            {subscription && <SubscriptionDetails subscription={subscription} />}
          </ScrollView>
        </LoadingState>
      </Root>
    );
  }
}
