import { AbstractDIProvider, Operations } from '@zq-bc/ports';
import { documents } from '../endpoints.generated';
import { AddressMapControllerImpl } from './controllers/AddressMapControllerImpl';
import {
  NewAppointmentDateControllerImpl,
  NewAppointmentQuantityControllerImpl,
  ServiceSelectionControllerImpl,
} from './controllers/choiceControllers';
import {
  AppointmentLegalDataFormControllerImpl,
  AppointmentSummaryControllerImpl,
  NewAppointmentPersonalDataControllerImpl,
  PrivacyWarningControllerImpl,
} from './controllers/endingControllers';
import { HealthHubControllerImpl } from './controllers/HealthHubControllerImpl';
import { HealthHubHomeControllerImpl } from './controllers/HealthHubHomeControllerImpl';
import { NewAppointmentStoreSelectionControllerImpl } from './controllers/NewAppointmentStoreSelectionControllerImpl';
import { AppointmentConfigRepositoryImpl } from './repositories/AppointmentConfigRepositoryImpl';
import { AppointmentRepositoryImpl } from './repositories/AppointmentRepositoryImpl';
import { HealthHubCategoryRepositoryImpl } from './repositories/HealthHubCategoryRepositoryImpl';
import { HealthHubDateRepositoryImpl } from './repositories/HealthHubDateRepositoryImpl';
import { PrivacyWarningRepositoryImpl } from './repositories/PrivacyWarningRepositoryImpl';
import { SchedulesRepositoryImpl } from './repositories/SchedulesRepositoryImpl';
import { StoreRepositoryImpl } from './repositories/StoreRepositoryImpl';
import { StoreSearchRepositoryImpl } from './repositories/StoreSearchRepositoryImpl';
import {
  NewAppointmentDateSelectionRepositoryImpl,
  NewAppointmentPersonalDataRepositoryImpl,
  NewAppointmentQuantitySelectionRepositoryImpl,
  NewAppointmentServiceSelectionRepositoryImpl,
  NewAppointmentStoreSelectionRepositoryImpl,
} from './repositories/stepRepositories';
import { TextNormalizer } from './TextNormalizer';

export class Provider extends AbstractDIProvider {
  provide(): void {
    this.provideControllers();
    this.provideInteractors();
  }

  private provideControllers(): void {
    const { mapper } = this;
    mapper
      .single('HealthHubController', () => new HealthHubControllerImpl(mapper))
      .single('HealthHubHomeController', () => new HealthHubHomeControllerImpl(mapper))
      .single('ServiceSelectionController', () => new ServiceSelectionControllerImpl(mapper))
      .single('NewAppointmentQuantityController', () => new NewAppointmentQuantityControllerImpl(mapper))
      .single('NewAppointmentDateController', () => new NewAppointmentDateControllerImpl(mapper))
      .single('NewAppointmentStoreSelectionController', () => {
        return new NewAppointmentStoreSelectionControllerImpl(mapper);
      })
      .single('AddressMapController', () => new AddressMapControllerImpl(mapper))
      .single('NewAppointmentPersonalDataController', () => {
        return new NewAppointmentPersonalDataControllerImpl(mapper);
      })
      .single('AppointmentLegalDataFormController', () => new AppointmentLegalDataFormControllerImpl(mapper))
      .single('PrivacyWarningController', () => new PrivacyWarningControllerImpl(mapper))
      .single('AppointmentSummaryController', () => new AppointmentSummaryControllerImpl(mapper));
  }

  private provideInteractors(): void {
    const { mapper } = this;
    const operations = new Operations(mapper, documents);
    const cache = () => mapper.inject('CacheStore');
    const appointment = () => mapper.inject('AppointmentRepository');
    mapper
      .single('AppointmentRepository', () => {
        return new AppointmentRepositoryImpl(operations, cache(), mapper.inject('BookingGuard'));
      })
      .single('NewAppointmentServiceSelectionRepository', () => {
        return new NewAppointmentServiceSelectionRepositoryImpl(appointment());
      })
      .single('NewAppointmentQuantitySelectionRepository', () => {
        return new NewAppointmentQuantitySelectionRepositoryImpl(appointment());
      })
      .single('NewAppointmentDateSelectionRepository', () => {
        return new NewAppointmentDateSelectionRepositoryImpl(appointment());
      })
      .single('NewAppointmentStoreSelectionRepository', () => {
        return new NewAppointmentStoreSelectionRepositoryImpl(appointment());
      })
      .single('NewAppointmentPersonalDataRepository', () => {
        return new NewAppointmentPersonalDataRepositoryImpl(appointment());
      })
      .single('HealthHubCategoryRepository', () => new HealthHubCategoryRepositoryImpl(operations, cache()))
      .single('HealthHubServicesRepository', () => new HealthHubCategoryRepositoryImpl(operations, cache()))
      .single('AppointmentConfigRepository', () => new AppointmentConfigRepositoryImpl(operations, cache()))
      .single('HealthHubDateRepository', () => new HealthHubDateRepositoryImpl(operations, cache()))
      .single('SchedulesRepository', () => new SchedulesRepositoryImpl(operations))
      .single('StoreSearchRepository', () => new StoreSearchRepositoryImpl(operations))
      .single('StoreReadRepository', () => new StoreRepositoryImpl())
      .single('StoreWriteRepository', () => new StoreRepositoryImpl())
      .single('PrivacyWarningRepository', () => new PrivacyWarningRepositoryImpl())
      .single('Normalizer', () => new TextNormalizer());

    // Other packages may ask for the services under this name.
    const endpoints = mapper.inject('EndpointConfigMapper');
    endpoints.addEndpoint(
      'HealthHubServiceRepository.getCategories',
      endpoints.getEndpoint('HealthHubCategoryRepository.getCategories'),
    );
  }
}
