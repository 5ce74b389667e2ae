import type { BookingGuard } from './BookingGuard';
import type {
  AddressMapController,
  AppointmentLegalDataFormController,
  AppointmentSummaryController,
  HealthHubController,
  HealthHubHomeController,
  NewAppointmentDateController,
  NewAppointmentPersonalDataController,
  NewAppointmentQuantityController,
  NewAppointmentStoreSelectionController,
  PrivacyWarningController,
  ServiceSelectionController,
} from './controllerContracts';
import type { HealthHubStore } from './records';
import type {
  AppointmentConfigRepository,
  AppointmentRepository,
  HealthHubCategoryRepository,
  HealthHubDateRepository,
  NewAppointmentDateSelectionRepository,
  NewAppointmentPersonalDataRepository,
  NewAppointmentQuantitySelectionRepository,
  NewAppointmentServiceSelectionRepository,
  NewAppointmentStoreSelectionRepository,
  Normalizer,
  PrivacyWarningRepository,
  SchedulesRepository,
  StoreRepository,
  StoreSearchRepository,
} from './repositoryContracts';

export * from './BookingGuard';
export type * from './controllerContracts';
export { noneFound } from './noneFound';
export type * from './records';
export type * from './repositoryContracts';
export * from './rules';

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

    /** The app's own pages book through the same one. */
    BookingGuard: BookingGuard;
    AppointmentRepository: AppointmentRepository;
    NewAppointmentServiceSelectionRepository: NewAppointmentServiceSelectionRepository;
    NewAppointmentQuantitySelectionRepository: NewAppointmentQuantitySelectionRepository;
    NewAppointmentDateSelectionRepository: NewAppointmentDateSelectionRepository;
    NewAppointmentStoreSelectionRepository: NewAppointmentStoreSelectionRepository;
    NewAppointmentPersonalDataRepository: NewAppointmentPersonalDataRepository;
    HealthHubCategoryRepository: HealthHubCategoryRepository;
    HealthHubServicesRepository: HealthHubCategoryRepository;
    AppointmentConfigRepository: AppointmentConfigRepository;
    HealthHubDateRepository: HealthHubDateRepository;
    SchedulesRepository: SchedulesRepository;
    StoreSearchRepository: StoreSearchRepository;
    StoreReadRepository: StoreRepository;
    StoreWriteRepository: StoreRepository;
    PrivacyWarningRepository: PrivacyWarningRepository;
    Normalizer: Normalizer;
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
