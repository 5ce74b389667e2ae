import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { getServiceTypeInfo } from '../components';
import type { ScheduleService } from '../state/records';
import { ScheduleProvider } from '../state/ScheduleProvider';
import { dashboardEvents } from './dashboardEvents';
import type { OfferedType } from './parseDataToScheduleCard';

/** Opens the first step of a booking, for several people where the back end has that switched on. */
export function startBooking(
  cardType: OfferedType,
  cardData: ScheduleService[] | undefined,
  screenName: string,
) {
  dashboardEvents.bookingBegun(cardType, screenName);
  const { scheduleFeatureFlagMulti } = Container.get(ScheduleProvider).state;
  const firstStep = scheduleFeatureFlagMulti?.scheduleGetFeatureFlagMulti
    ? 'ScheduleStepOnePage'
    : 'ScheduleRegisterStep1';
  Navigation.push(firstStep, {
    cardType,
    cardData,
    analyticsScheduleType: cardType === 'vacine' ? 'vacinas' : 'covid_test',
    topBar: { title: { text: getServiceTypeInfo(cardType)?.title ?? Localized.strings.schedule.chooseTest } },
  });
}
