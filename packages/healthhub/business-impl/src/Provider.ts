import { AbstractDIProvider, Operations } from '@zq-bc/ports';
import { documents } from '../endpoints.generated';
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
import {
  AddressMapControllerImpl,
  NewAppointmentStoreSelectionControllerImpl,
} from './controllers/storeControllers';
import { AppointmentRepositoryImpl } from './repositories/AppointmentRepositoryImpl';
import { HealthHubCategoryRepositoryImpl } from './repositories/HealthHubCategoryRepositoryImpl';
import { SchedulesRepositoryImpl } from './repositories/SchedulesRepositoryImpl';
import { StoreSearchRepositoryImpl } from './repositories/StoreSearchRepositoryImpl';

export class Provider extends AbstractDIProvider {
  provide(): void {
    const { mapper } = this;
    const operations = new Operations(mapper, documents);
    mapper
      .single('HealthHubController', () => new HealthHubControllerImpl(mapper))
      .single('HealthHubHomeController', () => new HealthHubHomeControllerImpl(mapper))
      .single('ServiceSelectionController', () => {
        return new ServiceSelectionControllerImpl(mapper, 'schedulestepone');
      })
      .single('NewAppointmentQuantityController', () => {
        return new NewAppointmentQuantityControllerImpl(mapper, 'schedulesteptwo');
      })
      .single('NewAppointmentDateController', () => {
        return new NewAppointmentDateControllerImpl(mapper, 'schedulestepthree');
      })
      .single('NewAppointmentStoreSelectionController', () => {
        return new NewAppointmentStoreSelectionControllerImpl(mapper);
      })
      .single('AddressMapController', () => new AddressMapControllerImpl(mapper))
      .single('NewAppointmentPersonalDataController', () => {
        return new NewAppointmentPersonalDataControllerImpl(mapper, 'schedulestepfive');
      })
      .single('AppointmentLegalDataFormController', () => {
        return new AppointmentLegalDataFormControllerImpl(mapper, 'appointmentlegaldataform');
      })
      .single('PrivacyWarningController', () => new PrivacyWarningControllerImpl(mapper, 'privacywarning'))
      .single('AppointmentSummaryController', () => new AppointmentSummaryControllerImpl(mapper))
      .single('AppointmentRepository', () => new AppointmentRepositoryImpl(operations))
      .single('HealthHubCategoryRepository', () => new HealthHubCategoryRepositoryImpl(operations))
      .single('SchedulesRepository', () => new SchedulesRepositoryImpl(operations))
      .single('StoreSearchRepository', () => new StoreSearchRepositoryImpl(operations));
  }
}
