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

/** All that tells of a booking that is being made, or was just made */
const bookingPages = [
  ...multiSteps,
  'ScheduleRegisterMultiSuccessPage',
  'ScheduleRegisterStep1',
  'ScheduleRegisterStep5Modal',
  'ScheduleRegisterSuccessPage',
];

/** Nothing of the last customer's booking stays open. */
export function closeBooking(): void {
  Navigation.endFlow(bookingPages, 'ScheduleDashboardPage');
}

/** Gives up the booking: its steps give way to the dashboard. */
export function leaveToDashboard(): void {
  if (!Navigation.endFlow(multiSteps, 'ScheduleDashboardPage')) Navigation.navigate('ScheduleDashboardPage');
}

/** After a booking no way leads back to a step that would book again. */
export function showNewBooking(): void {
  Navigation.popToRoot();
  Navigation.navigate('ScheduleDashboardPage', { hasUpdateSchedules: { isOK: true } });
}
