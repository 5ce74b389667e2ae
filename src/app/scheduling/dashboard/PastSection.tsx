import { View } from 'react-native';
import { LinkButton } from '~/app/components/link-button';
import { Spinner } from '~/app/components/spinner';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { IconInfoCard, ScheduleEmptyInformation } from '../components';
import { ScheduleProvider } from '../state/ScheduleProvider';
import { BookingCard } from './BookingCard';
import { InformationCardShimmer } from './InformationCard';
import { firstPage } from './usePastPages';

interface PastSectionProps {
  screenName: string;
  isLoadingMore: boolean;
  loadMore: () => void;
}

/** Bookings that are over or cancelled, the latest first. */
export function PastSection({ screenName, isLoadingMore, loadMore }: PastSectionProps) {
  const held = useContainer(ScheduleProvider, state => state.userPreviousSchedules);
  const isLoading = useContainer(ScheduleProvider, state => state.isLoadingUserPreviousSchedules);
  if (!held) {
    return isLoading ? (
      [1, 2, 3].map(card => <InformationCardShimmer key={card} />)
    ) : (
      <ScheduleEmptyInformation
        info={Localized.strings.schedule.dashboard.failed}
        onRetry={() => Container.get(ScheduleProvider).fetchUserSchedules(false, firstPage)}
      />
    );
  }
  const { scheduledServices, pagination } = held.listUserSchedules;
  if (scheduledServices.length === 0)
    return (
      <IconInfoCard
        text={Localized.strings.schedule.dashboard.withoutSchedule.previous}
        iconPath="icon.custom.schedule.clock"
        iconTint="brand.pure"
        hasMargin="8px 0px"
        hasPadding="8px 16px"
      />
    );
  return (
    <>
      {scheduledServices.map(booking => (
        <BookingCard key={booking.id} cardMoment="past" {...{ booking, screenName }} />
      ))}
      {pagination.hasNextPage && (
        <View style={{ minHeight: 56, alignItems: 'center', justifyContent: 'center' }}>
          {isLoadingMore ? (
            <Spinner />
          ) : (
            <LinkButton text={Localized.strings.schedule.dashboard.more} onTap={loadMore} />
          )}
        </View>
      )}
    </>
  );
}
