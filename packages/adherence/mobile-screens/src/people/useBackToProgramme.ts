import { type RouteName, useRefInject } from '@zq-bc/ports';

const steps: RouteName[] = [
  'adherence/patient-list-adherence',
  'adherence/patient-details-adherence',
  'adherence/caregiver-list-adherence',
  'adherence/caregiver-details-adherence',
  'adherence/caregiver-register-adherence',
  'adherence/caregiver-edit-adherence',
];

/** Leads from all that concerns other people back to the programme's home, and leaves no step behind. */
export function useBackToProgramme(): (canShowCaregiverTab: boolean) => void {
  const navigator = useRefInject('Navigator');
  return canShowCaregiverTab =>
    void navigator.endFlow(navigator.topKey(), steps, 'adherence/home-adherence', { canShowCaregiverTab });
}
