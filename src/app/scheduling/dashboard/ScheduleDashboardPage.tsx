import { useEffect, useState } from 'react';
import { RefreshControl } from 'react-native';
import { Root, Scroll } from '~/app/components/layout';
import { LoadingView } from '~/app/components/loading';
import { Placeholder } from '~/app/components/placeholder';
import { Container } from '~/app/core/container';
import { useOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { AuthProvider, useCustomer } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';
import { useStepVisit } from '../components';
import { ScheduleProvider } from '../state/ScheduleProvider';
import { type DashboardTab, dashboardEvents, dashboardScreen } from './dashboardEvents';
import { FutureSection } from './FutureSection';
import { PastSection } from './PastSection';
import { ScheduleTabSectionList } from './ScheduleTabSectionList';
import { useCancellation } from './useCancellation';
import { firstPage, isCloseToBottom, usePastPages } from './usePastPages';

/** The customer's bookings, and all that can be booked. */
export function ScheduleDashboardPage() {
  const customer = useCustomer();
  if (customer) return <Dashboard key={customer.id} />;
  return (
    <Root>
      {customer === undefined ? (
        <LoadingView />
      ) : (
        <Placeholder
          type={Placeholder.Type.UserLogout}
          title={Localized.strings.schedule.dashboard.login.title}
          buttonText={Localized.strings.schedule.dashboard.login.button}
          onTap={() => Container.get(AuthProvider).navigateToLogin()}
        />
      )}
    </Root>
  );
}

/** What was booked or cancelled elsewhere shows when the customer comes back; the rest is asked for once. */
function loadDashboard(): void {
  const provider = Container.get(ScheduleProvider);
  const { userPreviousSchedules, services, faqs, scheduleFeatureFlagMulti } = provider.state;
  void provider.fetchUserSchedules(true);
  if (!userPreviousSchedules) void provider.fetchUserSchedules(false, firstPage);
  if (!services) void provider.fetchScheduleServices();
  if (!faqs) void provider.fetchFaqs();
  // Whoever comes by a link hasn't passed the cards that ask for it.
  if (!scheduleFeatureFlagMulti) void provider.getFeatureFlagMulti();
}

function Dashboard() {
  const [tab, setTab] = useState<DashboardTab>('agendados');
  const [isRefreshing, setRefreshing] = useState(false);
  const hasBookings = useContainer(ScheduleProvider, ({ userFutureSchedules }) =>
    Boolean(userFutureSchedules?.listUserSchedules.scheduledServices.length),
  );
  const { isLoadingMore, loadMore, followScroll } = usePastPages();
  const { color, spacing } = useTheme();
  const screenName = dashboardScreen(tab);
  const cancellation = useCancellation(screenName);
  useStepVisit({ screenName });
  useEffect(loadDashboard, []);
  useOnReturn(loadDashboard);

  async function refreshUserSchedules() {
    setRefreshing(true);
    const provider = Container.get(ScheduleProvider);
    await (tab === 'agendados'
      ? provider.fetchUserSchedules(true)
      : provider.fetchUserSchedules(false, firstPage));
    setRefreshing(false);
  }
  const choose = (chosen: DashboardTab) => () => {
    setTab(chosen);
    const provider = Container.get(ScheduleProvider);
    // Bookings come to this list with time, and when they are cancelled.
    if (chosen === 'anteriores' && !provider.state.isLoadingUserPreviousSchedules)
      void provider.fetchUserSchedules(false, firstPage);
    dashboardEvents.tabChosen(chosen);
  };

  return (
    <Root bgColor>
      <Scroll
        contentContainerStyle={{ paddingTop: spacing.large, paddingHorizontal: spacing.gutter }}
        refreshControl={
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={() => void refreshUserSchedules()}
            colors={[color.primary]}
            tintColor={color.primary}
          />
        }
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => {
          if (tab === 'anteriores' && isCloseToBottom(nativeEvent)) followScroll();
        }}
      >
        <ScheduleTabSectionList
          leftSectionName={Localized.strings.schedule.dashboard.future.title}
          rightSectionName={Localized.strings.schedule.dashboard.past.title}
          leftSectionDescription={Localized.strings.schedule.dashboard.future.description}
          rightSectionDescription={Localized.strings.schedule.dashboard.past.description}
          hasLeftInfoTab={hasBookings}
          hasRightInfoTab
          onPressLeftTouchable={choose('agendados')}
          onPressRightTouchable={choose('anteriores')}
          renderLeftSection={() => <FutureSection {...{ screenName, cancellation }} />}
          renderRightSection={() => <PastSection {...{ screenName, isLoadingMore, loadMore }} />}
        />
      </Scroll>
    </Root>
  );
}
