import { LoginGuard } from '~/app/components/login-guard';
import {
  AppPageNavigationType,
  type PageEntry,
  type PageGuard,
  type PageList,
  type PageLoader,
  type PageName,
  page,
} from '~/app/core/page';
import type { PickersParams } from './pickers/PickersParams';
import type { EditParams } from './reminder/EditParams';
import type { SavedReminderParams } from './reminder/SavedReminderParams';
import type { MemberMedication, ReminderSubject } from './state/AdherenceState';

declare module '~/app/core/page' {
  interface Pages extends PickersParams {
    HomeAdherence: undefined;
    /** With a care, the medicine goes there at once. */
    MedicationRegistration: { care_id?: string; memberMedicationID?: number };
    AdherenceAddedMedicationBottomSheet: { data: ReminderSubject };
    ScheduleReminder: { data: ReminderSubject };
    ActivateNotificationsBottomSheet: SavedReminderParams;
    ScheduleReminderEdit: EditParams;
    UpdatedReminderNotificationBottomSheet: SavedReminderParams;
    DetailsTreatment: { itemContent: MemberMedication };
    MotivationMedicationEdit: { member_medication_id: number };
    UpdatedMotivationBottomSheet: undefined;
    SupportAdhrence: undefined;
    ContactAdherence: undefined;
    UnsubscribeAdherence: undefined;
    OnboardingWelcome: undefined;
    OnboardingInfo: undefined;
    OnboardingStart: undefined;
    RegulationAdherence: undefined;
  }
}

const { Overlay, Stack } = AppPageNavigationType;
const list = (...entries: PageEntry[]): PageList => ({ register: () => entries });

const guard = LoginGuard({ popOnUnauthorized: true });
const formGuard = LoginGuard({ popOnUnauthorized: true, keepsInput: true });

/** Each has a top bar of its own. Those for customers have a guard. */
const card = <Name extends PageName>(name: Name, load: PageLoader<Name>, ofCustomer?: PageGuard) =>
  page(
    {
      name,
      navigation: Stack,
      topBar: { isVisible: false },
      screenOptions: { headerShown: false },
      deeplinkingAuth: ofCustomer !== undefined,
    },
    load,
    ofCustomer,
  );
const sheet = <Name extends PageName>(name: Name, load: PageLoader<Name>) =>
  page({ name, navigation: Overlay }, load);

const HomeAdherenceNavigation = list(card('HomeAdherence', () => import('./home/HomeAdherence'), guard));

const MedicationRegistrationNavigation = list(
  card('MedicationRegistration', () => import('./registration/MedicationRegistration'), guard),
  sheet(
    'AdherenceAddedMedicationBottomSheet',
    () => import('./registration/AdherenceAddedMedicationBottomSheet'),
  ),
);

const ScheduleReminderNavigation = list(
  card('ScheduleReminder', () => import('./reminder/ScheduleReminder'), formGuard),
  sheet('IntervalBottomSheet', () => import('./pickers/IntervalBottomSheet')),
  sheet('PickerHoursBottomSheet', () => import('./pickers/PickerHoursBottomSheet')),
  sheet('PickQuantityBottomSheet', () => import('./pickers/PickQuantityBottomSheet')),
  sheet('AddNewHourBottomSheet', () => import('./pickers/AddNewHourBottomSheet')),
  sheet('AddMoreChipsBottomSheet', () => import('./pickers/AddMoreChipsBottomSheet')),
  sheet('PickerDateBottomSheet', () => import('./pickers/PickerDateBottomSheet')),
  sheet('ActivateNotificationsBottomSheet', () => import('./notices/ActivateNotificationsBottomSheet')),
  sheet('RebuyIntervalBottomSheet', () =>
    import('./pickers/RebuyBottomSheet').then(module => module.RebuyBottomSheet),
  ),
);

const ScheduleReminderEditNavigation = list(
  card('ScheduleReminderEdit', () => import('./reminder/ScheduleReminderEdit'), formGuard),
  sheet(
    'UpdatedReminderNotificationBottomSheet',
    () => import('./reminder/UpdatedReminderNotificationBottomSheet'),
  ),
);

const DetailsTreatmentNavigation = list(
  card('DetailsTreatment', () => import('./details/DetailsTreatment'), guard),
);

const MotivationMedicationEditNavigation = list(
  card('MotivationMedicationEdit', () => import('./details/MotivationMedicationEdit'), guard),
  sheet('UpdatedMotivationBottomSheet', () => import('./details/UpdatedMotivationBottomSheet')),
);

const SupportAdherenceNavigation = list(card('SupportAdhrence', () => import('./support/SupportAdhrence')));

const ContactAdherenceNavigation = list(card('ContactAdherence', () => import('./support/ContactAdherence')));

const UnsubscribeNavigation = list(
  card('UnsubscribeAdherence', () => import('./leaving/UnsubscribeAdherence'), guard),
);

const OnboardingWelcomePageNavigation = list(
  card('OnboardingWelcome', () => import('./onboarding/OnboardingWelcome'), guard),
);

const OnboardingInfoNavigation = list(card('OnboardingInfo', () => import('./onboarding/OnboardingInfo')));

const OnboardingStartNavigation = list(card('OnboardingStart', () => import('./onboarding/OnboardingStart')));

const RegulationAdherenceNavigation = list(
  card('RegulationAdherence', () => import('./onboarding/RegulationAdherence')),
);

/** All of the programme's pages. */
export const AdherenceNavigation: PageList = {
  register: () =>
    [
      HomeAdherenceNavigation,
      MedicationRegistrationNavigation,
      ScheduleReminderNavigation,
      ScheduleReminderEditNavigation,
      DetailsTreatmentNavigation,
      MotivationMedicationEditNavigation,
      SupportAdherenceNavigation,
      ContactAdherenceNavigation,
      UnsubscribeNavigation,
      OnboardingWelcomePageNavigation,
      OnboardingInfoNavigation,
      OnboardingStartNavigation,
      RegulationAdherenceNavigation,
    ].flatMap(list => list.register()),
};
