import { useTask } from '@zq-bc/ports';
import { formatCity } from '@zq-bc-healthhub/business-impl/contracts';
import { Navigation } from '~/app/core/navigation';
import { distanceText } from '~/app/stores/shared';
import { type CardMoment, formatAddressToCard, formatMoment } from '../details/bookingTexts';
import { findPositionSoon } from '../details/findPositionSoon';
import type { ScheduledService } from '../state/records';
import { dashboardEvents } from './dashboardEvents';
import { InformationCard } from './InformationCard';
import type { Cancellation } from './useCancellation';

interface BookingCardProps {
  booking: ScheduledService;
  cardMoment: CardMoment;
  /** The part of the dashboard on which it stands */
  screenName: string;
  /** Only for those to come */
  cancellation?: Cancellation;
}

/** One of the customer's bookings. */
export function BookingCard({ booking, cardMoment, screenName, cancellation }: BookingCardProps) {
  const [, start] = useTask();
  const { id, serviceName, subsidiary, service } = booking;
  const handleCancel = () => cancellation?.handleScheduleCancel(booking);

  async function goToDetails() {
    const isStillThere = Navigation.watchTop();
    const position = await findPositionSoon();
    if (!isStillThere()) return;
    Navigation.push('ScheduleDetails', {
      data: booking,
      cardMoment,
      storeDistance: distanceText(position, subsidiary?.location),
      withCancelOption: cardMoment === 'future',
      handleCancel,
      currentScreenName: screenName,
      analyticsScheduleType: service?.type === 'vacine' ? 'vacinas' : 'testes_covid',
    });
  }

  return (
    <InformationCard
      title={serviceName ?? ''}
      cardMoment={cardMoment}
      date={formatMoment(booking)}
      local={subsidiary?.name}
      address={formatAddressToCard(subsidiary?.address)}
      city={formatCity(subsidiary?.address)}
      onPressMore={() => void start(goToDetails)}
      onPressCancel={() => {
        dashboardEvents.cancellationWanted(screenName);
        handleCancel();
      }}
      isCancelling={cancellation?.cancelling === id}
    />
  );
}
