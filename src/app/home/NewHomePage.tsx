import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import { ProductsProvider } from '~/app/catalogue';
import { Header } from '~/app/components/header';
import { Inert } from '~/app/components/inert';
import { later } from '~/app/components/later';
import { Spinner } from '~/app/components/spinner';
import { MaxymiserProvider } from '~/app/core/ab-content';
import { SendEventScreen } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { onReturnOrOnline } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { useContainer } from '~/app/core/StateContainer';
import { LinxImpulseService, SearchProvider } from '~/app/core/search';
import { styled } from '~/app/core/theme';
import { FeedbackReminderProvider, OrderProvider } from '~/app/orders';
import { DynamicHomeProvider } from './dynamic/DynamicHomeProvider';

/** Header and tab bar come first; they can be used while the rest is fetched and drawn. */
const HomeContent = later(
  () => {
    // Asks for the showcases meanwhile.
    Container.get(ProductsProvider);
    return import('./dynamic/HomeContent').then(module => module.HomeContent);
  },
  <Spinner style={{ flex: 1 }} />,
);

async function reportVisit(): Promise<void> {
  if (await Container.get(SearchProvider).getEnableLinxHome()) {
    await Container.get(LinxImpulseService).postLinx('home', {});
  }
}

const findOrder = () => void Container.get(OrderProvider).hasOrderPending().catch(captureException);

/** What is new since the last visit. None of it waits for another. */
function refresh(): void {
  reportVisit().catch(captureException);
  Container.get(MaxymiserProvider).refreshContentMaxymiser().catch(captureException);
  Container.get(DynamicHomeProvider).getHomeContent().catch(captureException);
  findOrder();
}

/** The first tab. */
export function NewHomePage() {
  useFocusEffect(
    useCallback(() => {
      refresh();
      return onReturnOrOnline(findOrder);
    }, []),
  );
  useEffect(() => {
    const feedback = Container.get(FeedbackReminderProvider);
    if (feedback.state.isAppReviewEnabled) feedback.showModalInAppReview().catch(captureException);
  }, []);
  const data = useContainer(DynamicHomeProvider, state => state.data);
  const [isCovered, setCovered] = useState(false);
  return (
    <Page>
      <SendEventScreen eventScreen="/home/" />
      <Header placedAtHome showLogo showCart showSearch onCover={setCovered} />
      <Inert isOn={isCovered} style={{ flex: 1 }}>
        <HomeContent dataRefresh={data} />
      </Inert>
    </Page>
  );
}

const Page = styled(View)(({ color }) => ({ flex: 1, backgroundColor: color.grayXLight }));
