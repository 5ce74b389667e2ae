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

export type DayToSchedule =
  Answer<'SchedulesRepository.getScheduleDate'>['scheduleGetMaxDaysToSchedule']['daysToSchedule'][number];
export type TimeSchedule = NonNullable<
  Answer<'SchedulesRepository.getSchedules'>['scheduleGetAvailableDays'][number]['timeSchedule']
>[number];
export type StoreRegionOption =
  Answer<'StoreSearchRepository.getStoresStates'>['scheduleGetStoresStates'][number];

export interface HealthHubStore {
  id: string;
  name: string;
  address: string;
  /** Missing when nobody knows where it stands */
  location?: { latitude: number; longitude: number };
}

export interface Person {
  name: string;
  cpf: string;
  email: string;
  phone: string;
}

/** Who comes at one of the hours */
export interface ScheduledPerson extends Person {
  /** Stands for the whole booking. */
  isResponsible: boolean;
  hour: string;
  /** The full hour that it belongs to */
  mainHour: string;
}

/** The booking that is being made, as far as its steps have come */
export interface SavedAppointment {
  service: HealthHubService;
  /** For how many people it is */
  appointmentQuantity: number;
  scheduleDate: DayToSchedule;
  store: HealthHubStore;
  hours: readonly TimeSchedule[];
  schedules: readonly ScheduledPerson[];
  infoPersonResponsible: Person;
}

/** One of the customer's bookings */
export interface HealthHubAppointment {
  id: string;
  serviceName: string;
  /** "YYYY-MM-DD" */
  scheduleDate: string;
  /** "HH:mm" */
  scheduleHour: string;
  scheduleCustomerName: string;
  phone: string;
  email: string;
  /** Missing when it has closed for good */
  store?: HealthHubStore;
}
