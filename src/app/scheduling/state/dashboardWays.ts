import { Navigation } from '~/app/core/navigation';

/** The steps of a booking for several people */
export const multiSteps = [
  'ScheduleStepOnePage',
  'ScheduleStepTwoPage',
  'ScheduleStepThreePage',
  'ScheduleStepFourPage',
  'ScheduleStepFivePage',
  'ScheduleUserFormModalPage',
  'SchedulePrivacyNoticePage',
  'ScheduleCancelStepModalPage',
];

/** The steps of a booking for one person */
export const singleSteps = [
  'ScheduleRegisterStep1',
  'ScheduleRegisterStep2Page',
  'ScheduleRegisterStep3Page',
  'ScheduleRegisterStep4Page',
  'ScheduleRegisterStep4Modal',
  'ScheduleRegisterStep5Modal',
];

/** All that tells of a booking, whether it is being made or stands */
const bookingPages = [
  ...multiSteps,
  ...singleSteps,
  'ScheduleRegisterMultiSuccessPage',
  'ScheduleRegisterSuccessPage',
  'ScheduleRegisterMapPage',
  'ScheduleDetails',
];

/** Nothing of the last customer's booking stays open. */
export function closeBooking(): void {
  Navigation.endFlow(Navigation.keyOf(bookingPages), bookingPages, 'ScheduleDashboardPage');
}

/** Gives up the booking: its steps give way to the dashboard. */
export function leaveToDashboard(): void {
  const hasSteps = Navigation.endFlow(Navigation.topKey(), multiSteps, 'ScheduleDashboardPage');
  if (!hasSteps) Navigation.navigate('ScheduleDashboardPage');
}

/** After a booking no way leads back to a step that would book again. */
export function showNewBooking(): void {
  Navigation.popToRoot();
  Navigation.navigate('ScheduleDashboardPage', { hasUpdateSchedules: { isOK: true } });
}
