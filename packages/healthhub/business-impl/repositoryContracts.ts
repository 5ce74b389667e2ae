import type {
  AppointmentInProgress,
  AvailableSchedule,
  DayToSchedule,
  HealthHubAppointment,
  HealthHubCategory,
  HealthHubService,
  HealthHubStore,
  Person,
  PrivacyTerms,
  SavedAppointment,
  ScheduleDateSettings,
  ScheduledPerson,
  StoreRegionOption,
} from './records';

/** The customer's bookings, and the one that is being made */
export interface AppointmentRepository {
  getSavedAppointment(): AppointmentInProgress;
  /** Counts at once. */
  setValue<Key extends keyof SavedAppointment>(key: Key, value: SavedAppointment[Key]): Promise<void>;
  setStore(store: HealthHubStore): Promise<void>;
  clearAppointment(): Promise<void>;
  /** Books what was written down, and gives what there is to say of it. */
  saveApointment(): Promise<string>;
  /** Whether the booking was made of which nobody could say so. Fails as long as nobody can. */
  settleAppointment(): Promise<boolean | undefined>;
  getAppointments(): Promise<HealthHubAppointment[]>;
  getPastAppointment(): Promise<HealthHubAppointment[]>;
  cancelAppointment(scheduleId: string): Promise<string>;
}

export interface NewAppointmentServiceSelectionRepository {
  setServiceName(name: string): Promise<void>;
  setServiceId(id: string): Promise<void>;
  setServiceValue(value: string | null): Promise<void>;
  setServiceTime(time: string | null): Promise<void>;
}

export interface NewAppointmentQuantitySelectionRepository {
  setAppointmentQuantity(quantity: number): Promise<void>;
}

export interface NewAppointmentDateSelectionRepository {
  setScheduleDate(day: DayToSchedule): Promise<void>;
}

export interface NewAppointmentStoreSelectionRepository {
  setStoreSelection(store: HealthHubStore): Promise<void>;
}

export interface NewAppointmentPersonalDataRepository {
  setSchedules(schedules: readonly ScheduledPerson[]): Promise<void>;
  setResponsible(infoPersonResponsible: Person): Promise<void>;
}

export interface HealthHubCategoryRepository {
  getCategories(): Promise<readonly HealthHubCategory[]>;
  getServices(type: string): Promise<readonly HealthHubService[]>;
}

export interface AppointmentConfigRepository {
  /** The most people that can be booked at once */
  getMaxSlotsPerUser(): Promise<number>;
}

export interface HealthHubDateRepository {
  getScheduleDate(serviceId: string): Promise<ScheduleDateSettings>;
}

export interface SchedulesRepository {
  /** The days after the one that is asked for come along. */
  getSchedules(
    storeId: string,
    serviceId: string,
    appointmentQuantity: number,
    scheduleDate: string,
  ): Promise<AvailableSchedule[]>;
}

/** The stores that do a service on a day, and where there are any */
export interface StoreSearchRepository {
  getStoresByRegisteredAddress(date: string, serviceId: string, userCep: string): Promise<HealthHubStore[]>;
  getStoresByGeoLocation(
    date: string,
    serviceId: string,
    latitude: number,
    longitude: number,
  ): Promise<HealthHubStore[]>;
  getStoresBySearch(date: string, serviceId: string, address: string): Promise<HealthHubStore[]>;
  /** Those where the customer has been */
  getStoresByMostRecent(date: string, serviceId: string, mainID: number): Promise<HealthHubStore[]>;
  getStoresStates(serviceId: string): Promise<StoreRegionOption[]>;
  getStoresCities(serviceId: string, state: string): Promise<StoreRegionOption[]>;
  getStoresDistricts(serviceId: string, state: string, city: string): Promise<StoreRegionOption[]>;
}

export interface PrivacyWarningRepository {
  getPrivacyTerms(): Promise<PrivacyTerms>;
}

/** Holds one store. */
export interface StoreRepository {
  getStore(): HealthHubStore | undefined;
  setStore(store: HealthHubStore): void;
}

/** Makes names of texts. */
export interface Normalizer {
  /** "teste_covid19" from "Teste (Covid-19)" */
  analytics(text: string): string;
  /** A test id made of the text's first three words */
  testID(text: string): string;
}
