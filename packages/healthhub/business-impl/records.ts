import type { Endpoints } from './endpoints.generated';

type Answer<Key extends keyof Endpoints> = Endpoints[Key]['data'];

type Category =
  Answer<'HealthHubCategoryRepository.getCategories'>['scheduleGetServicesByCategories'][number];

export interface HealthHubService extends Omit<Category['services'][number], 'id'> {
  id: string;
}

/** A kind of services, such as the vaccines */
export interface HealthHubCategory extends Omit<Category, 'services'> {
  services: readonly HealthHubService[];
}

/** The days on which a service can be booked */
export type ScheduleDateSettings =
  Answer<'HealthHubDateRepository.getScheduleDate'>['scheduleGetMaxDaysToSchedule'];
export type DayToSchedule = ScheduleDateSettings['daysToSchedule'][number];

/** A day of a store, with its hours */
export type AvailableSchedule =
  Answer<'SchedulesRepository.getSchedules'>['scheduleGetAvailableDays'][number];
export type TimeSchedule = NonNullable<AvailableSchedule['timeSchedule']>[number];

export type StoreRegionOption =
  Answer<'StoreSearchRepository.scheduleGetStoresStates'>['scheduleGetStoresStates'][number];

/** One of the customer's bookings */
export type HealthHubAppointment =
  Answer<'Appointment.getAppointments'>['listUserSchedules']['scheduledServices'][number];

/** Its store; missing when that has closed for good */
export type AppointmentSubsidiary = NonNullable<HealthHubAppointment['subsidiary']>;

export interface HealthHubStore
  extends Pick<AppointmentSubsidiary, 'id' | 'fullTime' | 'schedule' | 'isStoreNotSelectable'> {
  /** Its name */
  value: string;
  /** The street with its number and district */
  address: string;
  street: string;
  /** "São Paulo - SP" */
  city: string;
  /** Missing when nobody knows where it stands */
  latitude?: number;
  longitude?: number;
}

export interface Person {
  name: string;
  cpf: string;
  email: string;
  phone: string;
}

/** Who comes at one of the hours */
export interface ScheduledPerson extends Person {
  /** With the full hour that it belongs to */
  hour: Pick<TimeSchedule, 'hour' | 'mainHour'>;
}

/** What the steps of a booking write down, as far as they have come */
export interface SavedAppointment {
  serviceName: string;
  serviceId: string;
  serviceTime: string | null;
  serviceValue: string | null;
  /** For how many people it is */
  appointmentQuantity: number;
  scheduleDate: DayToSchedule;
  store: HealthHubStore;
  hours: readonly TimeSchedule[];
  schedules: readonly ScheduledPerson[];
  infoPersonResponsible: Person;
}

export interface AppointmentInProgress extends Iterable<[keyof SavedAppointment, unknown]> {
  get<Key extends keyof SavedAppointment>(key: Key): SavedAppointment[Key] | undefined;
}

/** What was booked */
export type AppointmentSummary = Partial<
  Omit<SavedAppointment, 'serviceId' | 'appointmentQuantity' | 'hours'>
>;

/** A booking as its details show it. Whatever is missing is an empty text. */
export interface SelectedAppointment {
  /** Empty when none is selected */
  id: string;
  user: readonly { name: string; hour: string }[];
  responsable: { name: string; phone: string; email: string };
  other: { date: string; type: string; duration: string; price: null };
  store?: HealthHubStore;
}

export interface PrivacyTerms {
  text: string;
  /** What the customer says yes to */
  agreement: string;
}
