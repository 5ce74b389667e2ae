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
