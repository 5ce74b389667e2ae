import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { LatestOnly } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { FlatList, ScrollView } from 'react-native';
import { Root } from '~/app/components/layout';
import { LoadingState } from '~/app/components/loading-state';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { type PageProps, useVisitEffect } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { styled } from '~/app/core/theme';
import { Divider } from '../components/Divider';
import { Label } from '../components/Label';
import { LoadFailure } from '../components/LoadFailure';
import { MySubscriptionLoader } from '../components/MySubscriptionLoader';
import { PlaceholderContext } from '../components/PlaceholderContext';
import { SubscribeBenefitsBanner } from '../components/SubscribeBenefitsBanner';
import { MySubscriptionProvider } from '../data/MySubscriptionProvider';
import type { SubscriptionEntry } from '../data/SubscriptionRecord';
import { NeedHelpMenu } from '../help/NeedHelpMenu';
import { SubscriptionFlags } from '../SubscriptionFlags';
import { subscriptionEvents } from '../subscriptionEvents';
import { PAGES_CONSTANTS } from '../texts/pagesConstants';
import { SubscriptionCard } from './SubscriptionCard';
import { WelcomeSubscription } from './WelcomeSubscription';

const testID = 'my-subscription-page';
const { RENDER_HEADER_TITLE, COMPONENTS } = PAGES_CONSTANTS.MY_SUBSCRIPTION;

function openDetails({ subscriptionId }: SubscriptionEntry): void {
  subscriptionEvents.detailsPressed();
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

/** The customer's subscriptions, with what happens next in each. */
export function MySubcriptionPage({ route }: PageProps<'MySubcriptionPage'>) {
  const syncFlags = route.params?.syncFlags;
  const [visit] = useState(() => new LatestOnly());
  const [loading, setLoading] = useState(true);
  /** Missing when they could not be loaded. */
  const [subscriptions, setSubscriptions] = useState<SubscriptionEntry[] | undefined>([]);

  async function load() {
    const isLast = visit.begin();
    setLoading(true);
    if (syncFlags) await Container.get(SubscriptionFlags).getFlags();
    subscriptionEvents.listOpened();
    const provider = Container.get(MySubscriptionProvider);
    const found = await provider.getSubscriptionList();
    if (!isLast()) return;
    if (found) provider.updateSubscriptionsNames(found.map(({ subscriptionName }) => subscriptionName));
    setSubscriptions(found);
    setLoading(false);
  }
  // The pages that open from here change subscriptions.
  useVisitEffect(() => void load());
  // What is still on its way may be another customer's by now.
  useEffect(() => () => visit.forget(), [visit]);

  return (
    <Root>
      <LoadingState loading={loading} error={!subscriptions} data={!loading && subscriptions?.length !== 0}>
        <LoadingState.Shimmer>
          <MySubscriptionLoader />
        </LoadingState.Shimmer>
        <LoadingState.ErrorPlaceholder>
          <LoadFailure testID={testID} onRetry={() => void load()} />
        </LoadingState.ErrorPlaceholder>
        <LoadingState.EmptyState>
          <NoSubscriptions />
        </LoadingState.EmptyState>
        {subscriptions && <Subscriptions subscriptions={subscriptions} />}
      </LoadingState>
    </Root>
  );
}

const Title = styled(Label)({ fontSize: tokens.fontSizeSmall, fontWeight: tokens.fontWeightBold });
