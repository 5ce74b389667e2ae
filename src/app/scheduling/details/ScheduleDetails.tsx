import { formatCity } from '@zq-bc-healthhub/business-impl/contracts';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { Button } from '~/app/components/button';
import { VBox } from '~/app/components/layout';
import { Navigation, useClosePage } from '~/app/core/navigation';
import type { PageParams, PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { LeaveFlow } from '../components';
import { dashboardEvents } from '../dashboard/dashboardEvents';
import { formatAddressToCard, formatMoment } from './bookingTexts';
import { DetailText, ScheduleDetailItem } from './ScheduleDetailItem';
import { StoreDetailCard } from './StoreDetailCard';

/** One of the customer's bookings, over the dashboard. */
export function ScheduleDetails({ route: { params } }: PageProps<'ScheduleDetails'>) {
  return params?.data === undefined ? <LeaveFlow /> : <Details {...params} />;
}

function Details(props: PageParams<'ScheduleDetails'>) {
  const { data, cardMoment, storeDistance, withCancelOption, handleCancel, currentScreenName } = props;
  const { serviceName, subsidiary, scheduleCustomerName } = data;
  const closePage = useClosePage();

  const handleRoutesTap = () =>
    subsidiary &&
    Navigation.replace('ScheduleRegisterMapPage', {
      stores: [subsidiary],
      currentScreenName,
      analyticsScheduleType: props.analyticsScheduleType,
      topBar: { title: { text: serviceName ?? undefined } },
    });
  const onTap = () => {
    dashboardEvents.cancellationWantedInDetails(currentScreenName);
    closePage();
    handleCancel();
  };

  return (
    <BottomSheet
      centerTitle
      maxHeight={640}
      title={Localized.strings.schedule.details.title}
      onClose={closePage}
    >
      <VBox style={{ gap: 20, paddingVertical: 16 }}>
        <ScheduleDetailItem
          title={Localized.strings.schedule.details.service}
          icon="icon.custom.schedule.taskList"
        >
          <DetailText>{serviceName}</DetailText>
        </ScheduleDetailItem>
        {scheduleCustomerName && (
          <ScheduleDetailItem
            title={Localized.strings.schedule.details.person}
            icon="icon.custom.schedule.profileUser"
          >
            <DetailText>{scheduleCustomerName}</DetailText>
          </ScheduleDetailItem>
        )}
        <ScheduleDetailItem
          title={Localized.strings.schedule.details.date}
          icon="icon.custom.schedule.calendarScheduleDetail"
        >
          <DetailText isMoment={cardMoment === 'future'}>{formatMoment(data)}</DetailText>
        </ScheduleDetailItem>
        {subsidiary && (
          <ScheduleDetailItem
            title={Localized.strings.schedule.details.place}
            icon="icon.custom.schedule.shop"
          >
            <StoreDetailCard
              address={[formatAddressToCard(subsidiary.address), storeDistance].filter(Boolean).join(' • ')}
              city={formatCity(subsidiary.address)}
              neighborhood={subsidiary.name}
              onMapPress={handleRoutesTap}
              onCardPress={handleRoutesTap}
            />
          </ScheduleDetailItem>
        )}
        {withCancelOption && (
          <Button.Bottomsheet expanded text={Localized.strings.schedule.details.cancel} onTap={onTap} />
        )}
      </VBox>
    </BottomSheet>
  );
}
