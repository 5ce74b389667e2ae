import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { LatestOnly } from '@zq-bc/ports';
import { FlatList, ScrollView } from 'react-native';
import { Root } from '~/app/components/layout';
import { LoadingState } from '~/app/components/loading-state';
import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { styled } from '~/app/core/theme';
import { MySubscriptionProvider } from '../data/MySubscriptionProvider';
import type { SubscriptionEntry } from '../data/SubscriptionRecord';
import { NeedHelpMenu } from '../help/NeedHelpMenu';
import { SubscriptionFlags } from '../SubscriptionFlags';
import { PAGES_CONSTANTS } from '../texts/pagesConstants';
import { Divider } from '../widgets/Divider';
import { Label } from '../widgets/Label';
import { LoadFailure } from '../widgets/LoadFailure';
import { MySubscriptionLoader } from '../widgets/MySubscriptionLoader';
import { PlaceholderContext } from '../widgets/PlaceholderContext';
import { SubscribeBenefitsBanner } from '../widgets/SubscribeBenefitsBanner';
import { SubscriptionCard } from './SubscriptionCard';
import { WelcomeSubscription } from './WelcomeSubscription';

const testID = 'my-subscription-page';
const { RENDER_HEADER_TITLE, COMPONENTS } = PAGES_CONSTANTS.MY_SUBSCRIPTION;
const { EVENT_CLICK, MY_SUBSCRIPTION, SUBSCRIPTIONS_EVENT_CATEGORY } = ANALYTICS_STRINGS.SUBSCRIPTION;

function openDetails({ subscriptionId }: SubscriptionEntry): void {
  const event = {
    screenName: '/minhas_assinaturas',
    eventCategory: SUBSCRIPTIONS_EVENT_CATEGORY,
    eventAction: 'clicou',
    eventLabel: 'detalhes_assinaturas',
  };
  Container.get(AnalyticsService).sendEvent(EVENT_CLICK, event, PriorityLevelEvent.LEVEL_5);
  Navigation.push('SubscriptionDetailsPage', { subscriptionId });
}

function NoSubscriptions() {
  const isBuyAndPickupEnabled = useContainer(SubscriptionFlags, state => state.subscriptionBuyAndPick);
  const texts = COMPONENTS.WITHOUT_SUBSCRIPTION_PLACEHOLDER;
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingVertical: 40, rowGap: 40 }}
      testID={`${testID}-empty-placeholder`}
    >
      <PlaceholderContext
        image="image.subscription.withoutSubscription"
        title={texts.TITLE}
        subTitle={texts.SUBTITLE}
        testID={`${testID}-placeholder-context`}
      />
      <SubscribeBenefitsBanner
        benefitsTitle={texts.BENEFITS_TITLE}
        isBuyAndPickupEnabled={isBuyAndPickupEnabled}
        testID={`${testID}-without-subscription-placeholder`}
      />
    </ScrollView>
  );
}

function Subscriptions({ subscriptions }: { subscriptions: SubscriptionEntry[] }) {
  const userName = useContainer(UserProvider, () => Container.get(UserProvider).getUserFirstName());
  const hasHelp = useContainer(SubscriptionFlags, state => state.mySubscriptionNeedHelp);
  return (
    <FlatList
      data={subscriptions}
      keyExtractor={({ subscriptionId }) => String(subscriptionId)}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ padding: 16 }}
      testID={`${testID}-flat-list-container`}
      ListHeaderComponent={
        <>
          <WelcomeSubscription userName={userName} testID={`${testID}-welcome-subscription`} />
          <Title role="heading">{RENDER_HEADER_TITLE}</Title>
        </>
      }
      renderItem={({ item }) => (
        <SubscriptionCard
          subscription={item}
          onPress={() => openDetails(item)}
          testID={`${testID}-subscription-card`}
        />
      )}
      ItemSeparatorComponent={Divider}
      ListFooterComponent={hasHelp ? <NeedHelpMenu /> : undefined}
    />
  );
}

interface MySubcriptionState {
  loading: boolean;
  /** Missing when they could not be loaded. */
  subscriptions?: SubscriptionEntry[];
}

/** The customer's subscriptions, with what happens next in each. */
export class MySubcriptionPage extends AppPageComponent<
  PageProps<{ syncFlags?: boolean }>,
  MySubcriptionState
> {
  override state: MySubcriptionState = { loading: true, subscriptions: [] };
  private readonly visit = new LatestOnly();

  override componentDidMount(): void {
    Navigation.events().bindComponent(this);
  }

  override componentDidAppear(): void {
    void this.load();
  }

  /** What is still on its way may be another customer's by now. */
  override componentWillUnmount(): void {
    this.visit.forget();
  }

  /** Loads anew at each visit, since the pages that open from here change subscriptions. */
  private async load(): Promise<void> {
    const isLast = this.visit.begin();
    this.setState({ loading: true });
    if (this.props.route.params?.syncFlags) await Container.get(SubscriptionFlags).getFlags();
    const { EVENT_NAME, PARAMS } = MY_SUBSCRIPTION.SCREEN_VIEW;
    Container.get(AnalyticsService).sendEvent(EVENT_NAME, PARAMS);
    const provider = Container.get(MySubscriptionProvider);
    const subscriptions = await provider.getSubscriptionList();
    if (!isLast()) return;
    if (subscriptions) {
      provider.updateSubscriptionsNames(subscriptions.map(({ subscriptionName }) => subscriptionName));
    }
    this.setState({ loading: false, subscriptions });
  }

  override render() {
    const { loading, subscriptions } = this.state;
    return (
      <Root>
        <LoadingState loading={loading} error={!subscriptions} data={!loading && subscriptions?.length !== 0}>
          <LoadingState.Shimmer>
            <MySubscriptionLoader />
          </LoadingState.Shimmer>
          <LoadingState.ErrorPlaceholder>
            <LoadFailure testID={testID} onRetry={() => void this.load()} />
          </LoadingState.ErrorPlaceholder>
          <LoadingState.EmptyState>
            <NoSubscriptions />
          </LoadingState.EmptyState>
          {subscriptions && <Subscriptions subscriptions={subscriptions} />}
        </LoadingState>
      </Root>
    );
  }
}

const Title = styled(Label)({ fontSize: tokens.fontSizeSmall, fontWeight: tokens.fontWeightBold });
