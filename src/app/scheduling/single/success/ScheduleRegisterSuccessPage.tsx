import { useEffect, useState } from 'react';
import { Container } from '~/app/core/container';
import { type DeviceLocation, LocationProvider } from '~/app/core/location';
import { type PageParams, type PageProps, useVisitEffect } from '~/app/core/page';
import { distanceText } from '~/app/stores/shared';
import { onBackButton } from '~/platform/backButton';
import { getServiceTypeInfo, LeaveFlow, useStepVisit } from '../../components';
import { showNewBooking } from '../../state/dashboardWays';
import { singleBookingSteps } from '../singleBookingEvents';
import { ScheduleDetails } from './ScheduleDetails';

/** Shows a new booking. Every way on leads to the dashboard, and none back into the steps. */
export function ScheduleRegisterSuccessPage({ route: { params } }: PageProps<'ScheduleRegisterSuccessPage'>) {
  return params?.scheduleName === undefined ? <LeaveFlow /> : <Success {...params} />;
}

function Success(params: PageParams<'ScheduleRegisterSuccessPage'>) {
  const { cardType, service, store, analyticsScheduleType } = params;
  const [position, setPosition] = useState<DeviceLocation['location']>();
  useStepVisit(singleBookingSteps.booked(analyticsScheduleType));

  useEffect(() => {
    const found = Container.get(LocationProvider).getLocation(false, 6);
    found.then(({ location }) => setPosition(location)).catch(() => {}); // The distance is no news worth a failure.
  }, []);
  useVisitEffect(() =>
    onBackButton(() => {
      showNewBooking();
      return true;
    }),
  );
  return (
    <ScheduleDetails
      title={params.topBar?.title?.text}
      name={params.scheduleName}
      phone={params.schedulePhone}
      description={[getServiceTypeInfo(cardType)?.title2, service.name].filter(Boolean).join(' - ')}
      date={params.scheduleDate}
      hour={params.scheduleHour}
      store={store}
      storeDistance={distanceText(position, store.location)}
      analyticsScheduleType={analyticsScheduleType}
      resetStackPages={showNewBooking}
    />
  );
}
