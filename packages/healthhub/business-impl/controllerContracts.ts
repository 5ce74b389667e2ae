import type { Followed } from '@zq-bc/ports';
import type {
  AppointmentInProgress,
  AppointmentSummary,
  DayToSchedule,
  HealthHubAppointment,
  HealthHubCategory,
  HealthHubService,
  HealthHubStore,
  Person,
  PrivacyTerms,
  ScheduleDateSettings,
  ScheduledPerson,
  SelectedAppointment,
  StoreRegionOption,
  TimeSchedule,
} from './records';

/**
 * A controller's state can be followed, with `useControllerState`, or by a single observer. What it is asked for, it also
 * gives to who asks, or fails with what there is to say.
 */
interface Publishing<State> extends Followed<State> {
  subscribeState(observer: (state: State) => void): void;
  unsubscribeState(): void;
}

/** The door that the app opens. */
export interface HealthHubController {
  /** "dashboard" stands for the package's home, anything else for a category of services. */
  navigate(category?: string, params?: { category: string; categoryName: string }): Promise<void>;
}

export interface ScheduleServiceState {
  loading: boolean;
  pastSchedules: readonly HealthHubAppointment[];
  futureSchedules: readonly HealthHubAppointment[];
  selectedAppoitment: SelectedAppointment;
  errorMessage: string;
  successMessage: string;
}

export interface HealthHubHomeController extends Publishing<ScheduleServiceState> {
  getCategories(): Promise<readonly HealthHubCategory[]>;
  getServices(type: string): Promise<readonly HealthHubService[]>;
  getAppointments(): Promise<readonly HealthHubAppointment[]>;
  getPastAppointments(): Promise<readonly HealthHubAppointment[]>;
  /** Gives what there is to say of it. */
  cancelAppointment(scheduleId: string): Promise<string>;
  /** An id that isn't in the list selects none. */
  selectAppointment(id: string, isPast: boolean): void;
  selectedAppoitmentMapper(appointment: HealthHubAppointment): SelectedAppointment;
  /** Begins a booking. */
  goToServiceSelectorScreen(category: string, categoryName: string): void;
  goToMap(storeSelected: HealthHubStore): void;
  analyticsEventSelected(name: string): void;
  analyticsEventSeeMore(isPast: boolean): void;
  analyticsEventAppointment(isPast: boolean): void;
  analyticsEventCancel(name: string): void;
  analyticsEventGiveUpCancel(name: string): void;
  analyticsEventCancelConfirmation(name: string): void;
}

/** What the steps of a booking can do */
export interface HealthHubStepController {
  getSavedAppointment(): AppointmentInProgress;
  getServiceName(): string;
  /** Gives the booking up. */
  cancel(): void;
  analyticsLogEventCancel(): void;
}

/** Says why something could not be loaded. */
export interface Told {
  loading: boolean;
  errorMessage: string;
}

export interface ServiceSelectionController extends HealthHubStepController, Publishing<Told> {
  getUsername(): Promise<string>;
  getServices(category: string): Promise<readonly HealthHubService[]>;
  setService(id: string, name: string, time: string | null, value: string | null): Promise<void>;
  getServicesName(): string;
  continue(): void;
  analyticsLogEventSelect(name: string): void;
  analyticsLogEventContinue(): void;
}

export interface NewAppointmentQuantityState extends Told {
  maxSlotsPerUser: number;
}

export interface NewAppointmentQuantityController
  extends HealthHubStepController,
    Publishing<NewAppointmentQuantityState> {
  /** The most people that can be booked at once */
  getMaxSlotsPerUser(): Promise<number>;
  setAppointmentQuantitySelection(quantity: number): void;
  continue(): void;
  analyticsLogEventSelect(quantity: number): void;
  analyticsLogEventContinue(): void;
}

export interface NewAppointmentDateState extends Told {
  maxDaysToSchedule: number | '';
  latestHour: ScheduleDateSettings['latestHour'] | null;
  daysToSchedule: readonly DayToSchedule[];
}

export interface NewAppointmentDateController
  extends HealthHubStepController,
    Publishing<NewAppointmentDateState> {
  getScheduleDate(): Promise<ScheduleDateSettings>;
  setAppointmentDateSelection(day: DayToSchedule): void;
  continue(): void;
  analyticsLogEventSelect(day: DayToSchedule): void;
  analyticsLogEventContinue(): void;
}

export interface NewAppointmentStoreSelectionState {
  loading: 'idle' | 'loading';
  storeSearchresults: readonly HealthHubStore[];
  /** The hours of the chosen store */
  storeSelectionResults: readonly TimeSchedule[];
  storesStatesResults: readonly StoreRegionOption[];
  storesCitiesResults: readonly StoreRegionOption[];
  storesDistrictsResults: readonly StoreRegionOption[];
  errorMessage: string;
  /** What there is to say of an answer without anything in it */
  successMessage: string;
}

/** What was chosen before the store */
export interface SavedAppointmentInfo {
  serviceName: string;
  serviceId: string;
  scheduleDate: string;
  dateFormated: string;
  multiSchedules: number;
}

/** A way to look for a store */
export interface CardOption {
  method: 'registeredAddress' | 'geoLocation' | 'search' | 'recent';
  label: string;
  iconName: string;
}

type Stores = Promise<readonly HealthHubStore[]>;
type Regions = Promise<readonly StoreRegionOption[]>;

export interface NewAppointmentStoreSelectionController
  extends HealthHubStepController,
    Publishing<NewAppointmentStoreSelectionState> {
  getSavedAppointmentInfo(): SavedAppointmentInfo;
  getCardOptions(): readonly CardOption[];
  getStoresByRegisteredAddress(date: string, serviceId: string): Stores;
  getStoresByGeoLocation(date: string, serviceId: string): Stores;
  getStoresBySearch(date: string, serviceId: string, address: string): Stores;
  getStoresByMostRecent(date: string, serviceId: string): Stores;
  getStoresStates(serviceId: string): Regions;
  getStoresCities(serviceId: string, state: string): Regions;
  getStoresDistricts(serviceId: string, state: string, city: string): Regions;
  /** The store's hours on that day, also those that are taken */
  getScheduleStoreSelection(
    storeId: string,
    serviceId: string,
    quantity: number,
    date: string,
  ): Promise<readonly TimeSchedule[]>;
  clearStoresStates(): void;
  clearStoresCities(): void;
  clearSelectedData(): void;
  setStoreSelection(store: HealthHubStore): void;
  onProceed(store: HealthHubStore, hours: readonly TimeSchedule[]): void;
  getCurrentPosition(): Promise<{ latitude: number; longitude: number }>;
  getUserId(): Promise<number>;
  /** Of the customer's address; empty without one */
  getUserInfo(): Promise<{ zipCode: string; street: string }>;
  cancelStoreSelection(): void;
  /** Gives the number by which the observer is taken away again. */
  subscribeToStoreUpdates(observer: (state: NewAppointmentStoreSelectionState) => void): number;
  unsubscribeToStoreUpdates(number: number): void;
}

export interface AddressMapController {
  /** With several stores one of them can be chosen. */
  goToMap(storeSelected: HealthHubStore, stores?: readonly HealthHubStore[]): void;
  goToPrevius(selectedOnMapStoreId: string): void;
  /** What the map was opened with */
  getStoresArray(): readonly HealthHubStore[];
  getSelectedStore(): HealthHubStore | undefined;
  getServiceName(): string;
}

export interface NewAppointmentPersonalDataController extends HealthHubStepController {
  /** The customer's own data */
  getUser(): Promise<Person>;
  getHours(): readonly TimeSchedule[];
  setSchedules(schedules: readonly ScheduledPerson[]): void;
  setResponsible(infoPersonResponsible: Person): void;
  /** Somebody else is asked for when none of the people stands for the booking. */
  continue(hasResponsible: boolean): void;
  analyticsLogEventContinue(): void;
}

export interface AppointmentLegalDataFormController extends HealthHubStepController {
  getUser(): Promise<Person>;
  setResponsible(infoPersonResponsible: Person): void;
  continue(): void;
  analyticsLogEventContinue(): void;
}

/** How far something is */
export interface Stage {
  loading: boolean;
  isDone: boolean;
  errorMessage: string;
}

export interface PrivacyWarningState {
  statePrivacy: { terms?: PrivacyTerms; errorMessage: string };
  stateCreateAppointment: Stage;
}

export interface PrivacyWarningController extends HealthHubStepController, Publishing<PrivacyWarningState> {
  getPrivacyTerms(): Promise<PrivacyTerms>;
  /** Books, and shows what was booked. */
  continue(): Promise<void>;
  /** Shows what was booked, if it was although nobody could say so. False when it wasn't. */
  settle(): Promise<boolean | undefined>;
  goBack(): void;
  chooseOtherHours(): void;
  analyticsLogEventContinue(): void;
}

export interface AppointmentSummaryController {
  readonly appointmentSummary: AppointmentSummary;
  getAppointmentSummary(): AppointmentSummary;
  continue(): void;
  goBack(): void;
  goToMap(storeSelected: HealthHubStore): void;
  analyticsLogEventContinue(): void;
}
