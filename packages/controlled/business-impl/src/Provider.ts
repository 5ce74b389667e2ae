/*
 * Registers the package's repositories, strategy and controllers under the names by which others
 * inject them. Several names are aliases that lead to one registration, because the objects behind
 * them keep state that their users must share. Dependencies are looked up inside the factories, so
 * they are needed when a factory runs.
 */
import { AbstractDIProvider } from '@zq-bc/ports';
import { PrescriptionRegistrationControllerImpl } from './controllers/PrescriptionRegistrationControllerImpl';
import { PrescriptionsControllerImpl } from './controllers/PrescriptionsControllerImpl';
import { PrescriptionStrategyImpl } from './PrescriptionStrategyImpl';
import { PrescriptionMessagesRepositoryImpl } from './repositories/PrescriptionMessagesRepositoryImpl';
import { PrescriptionRegistrationRepositoryImpl } from './repositories/PrescriptionRegistrationRepositoryImpl';

export class Provider extends AbstractDIProvider {
  provide(): void {
    const { mapper } = this;
    // The repository refuses overlapping changes by a flag of its own instance. A separate
    // instance for an alias would let two changes overlap and one of them be lost.
    const repository = () => mapper.inject('PrescriptionRegistrationRepository');
    // The form's sections fill the patient and file fields of one controller. With an instance for
    // each name, a typed name or a photo would never reach `register`.
    const registration = () => mapper.inject('PrescriptionRegistrationController');
    mapper
      .single('PrescriptionRegistrationRepository', () => {
        return new PrescriptionRegistrationRepositoryImpl(
          mapper.inject('CacheStore'),
          mapper.inject('UserRepository'),
          mapper.inject('CartMedicationRepository'),
        );
      })
      .single('PrescriptionsRepository', repository)
      .single('PrescriptionsRepositoryAPI', repository)
      .single(
        'PrescriptionStrategy',
        () => new PrescriptionStrategyImpl(mapper.inject('CartMedicationRepository')),
      )
      .single('PrescriptionMessagesRepository', () => new PrescriptionMessagesRepositoryImpl())
      .single('PatientDataController', registration)
      .single('PatientSexSectionController', registration)
      .single('PrescriptionFileController', registration)
      .single('PrescriptionAttachmentController', registration)
      .single('PrescriptionRegistrationController', () => {
        // The two permissions have the same parameter type, so their order alone tells the
        // camera's from the gallery's.
        return new PrescriptionRegistrationControllerImpl(
          mapper.inject('CameraFactory').getCamera(),
          mapper.inject('CameraPermission'),
          mapper.inject('Gallery'),
          mapper.inject('GalleryPermission'),
          repository(),
          mapper.inject('PrescriptionStrategy'),
          mapper.inject('UserRepository'),
          mapper.inject('PrescriptionMessagesRepository'),
          mapper.inject('Navigator'),
        );
      })
      .single('PrescriptionsController', () => {
        return new PrescriptionsControllerImpl(
          mapper.inject('PrescriptionsRepository'),
          mapper.inject('PrescriptionMessagesRepository'),
          mapper.inject('Navigator'),
          mapper.inject('PrescriptionStrategy'),
        );
      });
  }
}
