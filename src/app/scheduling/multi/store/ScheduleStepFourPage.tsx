import { bookingNotices } from '@zq-bc-healthhub/business-impl/contracts';
import { Root } from '~/app/components/layout';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { LeaveFlow } from '../../components';
import type { ChosenDay } from '../MultiBookingParams';
import { leavingEvents, ScheduleStepAction } from '../ScheduleStepAction';
import { ScheduleStoreSearch } from './ScheduleStoreSearch';
import { useHours } from './useHours';
import { useStoreSearch } from './useStoreSearch';

const leaving = leavingEvents('schedulestepfour');

/** Step four: in which store, and at what hour for each person. */
export function ScheduleStepFourPage({ route: { params } }: PageProps<'ScheduleStepFourPage'>) {
  return params?.dateSelected === undefined ? <LeaveFlow /> : <StoreStep {...params} />;
}

function StoreStep(params: ChosenDay) {
  const search = useStoreSearch(params);
  const hours = useHours(params);
  const { storeId, slots } = hours;
  return (
    <Root>
      <ScheduleStoreSearch params={params} search={search} hours={hours} />
      <ScheduleStepAction
        notice={hours.isHourGone ? bookingNotices.hourGone : undefined}
        disabledNextBtn={!storeId || slots.length !== params.numberOfSchedule || hours.isLoading}
        onTapNext={() => {
          const store = search.stores?.find(({ id }) => id === storeId);
          if (storeId) Navigation.navigate('ScheduleStepFivePage', { ...params, storeId, store, slots });
        }}
        {...leaving}
      />
    </Root>
  );
}
