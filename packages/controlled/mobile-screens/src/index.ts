import { addScreens, type PackageMain } from '@zq-bc/ports';
import {
  PatientRegistrationDataSectionComponentFactoryImpl,
  PrescriptionUploadComponentFactoryImpl,
} from './factories/sections';
import { DefaultUploadContentFactory, SimpleUploadContentFactory } from './factories/uploadContent';

const main: PackageMain = container => {
  console.log('MAIN: @zq-bc-controlled/mobile-screens');
  container
    .single('PatientDataSectionComponentFactory', () => {
      return new PatientRegistrationDataSectionComponentFactoryImpl(container.inject('PrescriptionStrategy'));
    })
    .single('PrescriptionUploadControlledFactory', () => {
      return new PrescriptionUploadComponentFactoryImpl(container.inject('PrescriptionStrategy'));
    })
    .single('PrescriptionUploadContentFactory', () => new DefaultUploadContentFactory())
    .single('SimpleUploadContentFactory', () => new SimpleUploadContentFactory())
    .single('DefaultUploadContentFactory', () => new DefaultUploadContentFactory());

  addScreens(container, () => import('./screens'), [
    [
      'PatientRegistrationDataSectionComponentUsageScreen',
      'PatientRegistrationDataSectionComponentUsageScreen',
      'Receitas',
    ],
    [
      'PrescriptionRegistrationScreen',
      'PrescriptionRegistrationScreen',
      'Enviar Receita',
      // Prescriptions are kept for their customer.
      { isForCustomers: true, keepsInput: true },
    ],
  ]);
};

export default main;
