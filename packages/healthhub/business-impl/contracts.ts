import type { SchedulePeriodInput, ScheduleStoresInput } from './endpoints.generated';
import type {
  DayToSchedule,
  HealthHubAppointment,
  HealthHubCategory,
  HealthHubService,
  HealthHubStore,
  Person,
  SavedAppointment,
  ScheduledPerson,
  StoreRegionOption,
  TimeSchedule,
} from './records';

export { BookingDoubt } from './BookingDoubt';
export type * from './records';
export * from './rules';

/** The door that the app opens. */
export interface HealthHubController {
  /** "dashboard" stands for the package's home, anything else for a category of services. */
  navigate(category?: string, params?: { category: string; categoryName: string }): Promise<void>;
}

/** Bookings to come, or those that are over or cancelled */
export type AppointmentList = 'agendados' | 'anteriores';

/** How far a cancellation is: asked for, given up or confirmed */
export type CancellationStage = '' | 'desistiu_' | 'confirmou_';

export interface HealthHubHomeController {
  getCategories(): Promise<HealthHubCategory[]>;
  getAppointments(list: AppointmentList): Promise<HealthHubAppointment[]>;
  /** Gives what there is to say of it. */
  cancelAppointment(scheduleId: string): Promise<string>;
  /** Begins a booking. */
  goToServiceSelectorScreen(category: string, categoryName: string): void;
  analyticsEventSeeMore(list: AppointmentList): void;
  analyticsEventAppointment(list: AppointmentList): void;
  analyticsEventCancel(serviceName: string, stage: CancellationStage): void;
}

/** What all steps of a booking can do */
export interface HealthHubStepController {
  getSavedAppointment(): Partial<SavedAppointment>;
  /** Gives the booking up. */
  cancel(): void;
}

export interface ServiceSelectionController extends HealthHubStepController {
  getUsername(): Promise<string>;
  getServices(category: string): Promise<readonly HealthHubService[]>;
  setService(service: HealthHubService): void;
  continue(): void;
}

export interface NewAppointmentQuantityController extends HealthHubStepController {
  /** The most people that can be booked at once */
  getMaxSlotsPerUser(): Promise<number>;
  setAppointmentQuantitySelection(quantity: number): void;
  continue(): void;
}

export interface NewAppointmentDateController extends HealthHubStepController {
  getScheduleDate(): Promise<DayToSchedule[]>;
  setAppointmentDateSelection(day: DayToSchedule): void;
  continue(): void;
}

export interface StoreSearch {
  method: 'registeredAddress' | 'geoLocation' | 'search' | 'recent';
  text?: string;
}

export interface NewAppointmentStoreSelectionController extends HealthHubStepController {
  getStores(search: StoreSearch): Promise<HealthHubStore[]>;
  getStoresStates(): Promise<StoreRegionOption[]>;
  getStoresCities(state: string): Promise<StoreRegionOption[]>;
  getStoresDistricts(state: string, city: string): Promise<StoreRegionOption[]>;
  /** The store's hours on the chosen day, also those that are taken */
  getScheduleStoreSelection(storeId: string): Promise<TimeSchedule[]>;
  onProceed(store: HealthHubStore, hours: readonly TimeSchedule[]): void;
}

export interface AddressMapController {
  /** With several stores one of them can be chosen. */
  goToMap(storeSelected: HealthHubStore, stores?: readonly HealthHubStore[]): void;
  goToPrevius(selectedOnMapStoreId: string): void;
}

export interface NewAppointmentPersonalDataController extends HealthHubStepController {
  /** The customer's own data */
  getUser(): Promise<Person>;
  setSchedules(schedules: readonly ScheduledPerson[]): void;
  continue(): void;
}

export interface AppointmentLegalDataFormController extends HealthHubStepController {
  getUser(): Promise<Person>;
  continue(infoPersonResponsible: Person): void;
}

export interface PrivacyWarningController extends HealthHubStepController {
  /** Books, and shows what was booked. */
  continue(): Promise<void>;
  chooseOtherHours(): void;
}

export interface AppointmentSummaryController {
  getSavedAppointment(): Partial<SavedAppointment>;
  continue(): void;
}

export interface AppointmentRepository {
  getSavedAppointment(): Partial<SavedAppointment>;
  save(values: Partial<SavedAppointment>): void;
  clearAppointment(): void;
  saveApointment(): Promise<void>;
  getAppointments(): Promise<HealthHubAppointment[]>;
  getPastAppointment(): Promise<HealthHubAppointment[]>;
  cancelAppointment(scheduleId: string): Promise<string>;
}

export interface HealthHubCategoryRepository {
  getCategories(): Promise<HealthHubCategory[]>;
  getServices(type: string): Promise<readonly HealthHubService[]>;
}

export interface SchedulesRepository {
  getMaxSlotsPerUser(): Promise<number>;
  getScheduleDate(serviceId: string): Promise<DayToSchedule[]>;
  getSchedules(period: SchedulePeriodInput): Promise<TimeSchedule[]>;
}

export interface StoreSearchRepository {
  getStores(filter: ScheduleStoresInput): Promise<HealthHubStore[]>;
  getStoresStates(serviceId: string): Promise<StoreRegionOption[]>;
  getStoresCities(serviceId: string, state: string): Promise<StoreRegionOption[]>;
  getStoresDistricts(serviceId: string, state: string, city: string): Promise<StoreRegionOption[]>;
}

declare module '@zq-bc/ports' {
  interface Registrations {
    HealthHubController: HealthHubController;
    HealthHubHomeController: HealthHubHomeController;
    ServiceSelectionController: ServiceSelectionController;
    NewAppointmentQuantityController: NewAppointmentQuantityController;
    NewAppointmentDateController: NewAppointmentDateController;
    NewAppointmentStoreSelectionController: NewAppointmentStoreSelectionController;
    AddressMapController: AddressMapController;
    NewAppointmentPersonalDataController: NewAppointmentPersonalDataController;
    AppointmentLegalDataFormController: AppointmentLegalDataFormController;
    PrivacyWarningController: PrivacyWarningController;
    AppointmentSummaryController: AppointmentSummaryController;
    AppointmentRepository: AppointmentRepository;
    HealthHubCategoryRepository: HealthHubCategoryRepository;
    SchedulesRepository: SchedulesRepository;
    StoreSearchRepository: StoreSearchRepository;
  }

  interface Routes {
    'healthhub/healthhub-home': undefined;
    'healthhub/service-selector': { category: string; categoryName: string };
    'healthhub/new-appointment-quantity': undefined;
    'healthhub/new-appointment-date': undefined;
    'healthhub/appointment-details': { selectedOnMapStoreId?: string };
    'healthhub/address-map': { storeSelected: HealthHubStore; stores?: readonly HealthHubStore[] };
    'healthhub/new-appointment-personal-data': undefined;
    'healthhub/appointment-legal-data-form': undefined;
    'healthhub/privacy-warning': undefined;
    'healthhub/appointment-summary': undefined;
  }
}
