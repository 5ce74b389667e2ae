export {
  AnalyticsAddMedication,
  AnalyticsAdherenceHomeCard,
  AnalyticsHomeAdherence,
  AnalyticsScheduleReminder,
  AnalyticsStartedAdherence,
  doseReminderEvents,
  homeCardEvents,
  medicationEvents,
  type OnboardingView,
  onboardingEvents,
  treatmentEvents,
} from './adherenceEvents';
