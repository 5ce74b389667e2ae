/*
 * Draws the first tab and starts its background work. Each visit runs refresh, which sets off four
 * independent requests whose failures are logged and not shown. The order lookup also has a
 * trigger of its own between visits, and the review prompt is tied to mounting instead.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Header } from '~/app/components/header';
import { Inert } from '~/app/components/inert';
import { MaxymiserProvider } from '~/app/core/ab-content';
import { SendEventScreen } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { onReturnOrOnline } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { useVisitEffect } from '~/app/core/page';
import { LinxImpulseService, SearchProvider } from '~/app/core/search';
import { styled } from '~/app/core/theme';
import { FeedbackReminderProvider, OrderProvider } from '~/app/orders';
import { DynamicHomeProvider } from './dynamic/DynamicHomeProvider';
import { HomeWrapperProvider } from './dynamic/HomeWrapperProvider';

async function reportVisit(): Promise<void> {
  // Asked anew on each visit; when the answer is no, nothing is posted.
  if (await Container.get(SearchProvider).getEnableLinxHome()) {
    await Container.get(LinxImpulseService).postLinx('home', {});
  }
}

const findOrder = () => void Container.get(OrderProvider).hasOrderPending().catch(captureException);

/** What is new since the last visit. None of it waits for another. */
function refresh(): void {
  // Each promise has its own catch, so one that rejects neither stops the others nor goes
  // unhandled.
  reportVisit().catch(captureException);
  Container.get(MaxymiserProvider).refreshContentMaxymiser().catch(captureException);
  Container.get(DynamicHomeProvider).getHomeContent().catch(captureException);
  findOrder();
}

/** The first tab. */
export function NewHomePage() {
  useVisitEffect(() => {
    refresh();
    // Only the order lookup repeats here; the rest waits for the next visit. The result goes back
    // to useVisitEffect, so keep the return.
    return onReturnOrOnline(findOrder);
  });
  useEffect(() => {
    const feedback = Container.get(FeedbackReminderProvider);
    if (feedback.state.isAppReviewEnabled) feedback.showModalInAppReview().catch(captureException);
  }, []);
  // Set by the header, which stays outside Inert and so remains usable while the content below is
  // inert.
  const [isCovered, setCovered] = useState(false);
  return (
    <Page>
      <SendEventScreen eventScreen="/home/" />
      <Header placedAtHome showLogo showCart showSearch onCover={setCovered} />
      <Inert isOn={isCovered} style={{ flex: 1 }}>
        {Container.get(HomeWrapperProvider).create()}
      </Inert>
    </Page>
  );
}

const Page = styled(View)(({ color }) => ({ flex: 1, backgroundColor: color.grayXLight }));
