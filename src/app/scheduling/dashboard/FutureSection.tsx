import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { IconInfoCard, ScheduleEmptyInformation } from '../components';
import { ScheduleProvider } from '../state/ScheduleProvider';
import { BookingCard } from './BookingCard';
import { HeaderTitle } from './HeaderTitle';
import { InformationCardShimmer } from './InformationCard';
import { parseDataToScheduleCard } from './parseDataToScheduleCard';
import { ScheduleAccordion } from './ScheduleAccordion';
import { SchedulesCard, SchedulesCardShimmer } from './SchedulesCard';
import { TabInfoShimmer } from './ScheduleTabSectionList';
import { startBooking } from './startBooking';
import type { Cancellation } from './useCancellation';

interface FutureSectionProps {
  screenName: string;
  cancellation: Cancellation;
}

/** What the customer has booked, can book, and may ask. */
export function FutureSection({ screenName, cancellation }: FutureSectionProps) {
  const { subtitle1, subtitle2 } = Localized.strings.schedule.dashboard;
  const faqs = useContainer(ScheduleProvider, state => state.faqs);
  const isWaiting = useContainer(
    ScheduleProvider,
    state => !state.userFutureSchedules && state.isLoadingUserFutureSchedules,
  );
  // What stands below the bookings would move when they come.
  if (isWaiting)
    return (
      <>
        <TabInfoShimmer />
        <InformationCardShimmer />
        {parseDataToScheduleCard().map(([type]) => (
          <SchedulesCardShimmer key={type} />
        ))}
      </>
    );
  return (
    <>
      <FutureBookings screenName={screenName} cancellation={cancellation} />
      <HeaderTitle>{subtitle1}</HeaderTitle>
      <ServiceTypes screenName={screenName} />
      {faqs && faqs.length > 0 && (
        <>
          <HeaderTitle>{subtitle2}</HeaderTitle>
          <ScheduleAccordion data={faqs.map((faq, index) => ({ ...faq, id: String(index) }))} />
        </>
      )}
    </>
  );
}

function FutureBookings({ screenName, cancellation }: FutureSectionProps) {
  const held = useContainer(ScheduleProvider, state => state.userFutureSchedules);
  const bookings = held?.listUserSchedules.scheduledServices;
  if (!bookings)
    return (
      <ScheduleEmptyInformation
        info={Localized.strings.schedule.dashboard.failed}
        onRetry={() => Container.get(ScheduleProvider).fetchUserSchedules(true)}
      />
    );
  if (bookings.length === 0)
    return (
      <IconInfoCard
        text={Localized.strings.schedule.dashboard.withoutSchedule.scheduled}
        iconPath="icon.schedule.calendarSchedule"
        hasMargin="8px 0px"
        hasPadding="8px 16px"
      />
    );
  return bookings.map(booking => (
    <BookingCard key={booking.id} cardMoment="future" {...{ booking, screenName, cancellation }} />
  ));
}

function ServiceTypes({ screenName }: { screenName: string }) {
  const answer = useContainer(ScheduleProvider, state => state.services);
  const isLoading = useContainer(ScheduleProvider, state => state.isLoadingScheduleServices);
  const services = answer?.listServices?.services;
  const types = parseDataToScheduleCard(services);
  if (isLoading && !services) return types.map(([type]) => <SchedulesCardShimmer key={type} />);
  return types.map(([type, ofType]) => (
    <SchedulesCard
      key={type}
      cardType={type}
      // Without the list the first step asks for the services itself.
      isActive={!services || Boolean(ofType?.some(({ active }) => active === 'active'))}
      onPress={() => startBooking(type, services && ofType, screenName)}
    />
  ));
}
