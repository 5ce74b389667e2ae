import type { PrescriptionStrategy } from '@zq-bc-controlled/business-impl/contracts';
import type { PatientDataSectionComponentFactory, PrescriptionUploadComponentFactory } from '../../contracts';
import { PatientDataSectionComponent } from '../components/PatientDataSectionComponent';
import { PatientSexSectionComponent } from '../components/PatientSexSectionComponent';
import { PrescriptionMessageProvider } from '../components/PrescriptionMessageProvider';
import { PrescriptionUploadComponent } from '../components/PrescriptionUploadComponent';

export class PatientRegistrationDataSectionComponentFactoryImpl
  implements PatientDataSectionComponentFactory
{
  constructor(private readonly strategy: PrescriptionStrategy) {}

  create() {
    return (
      <>
        {this.strategy.isAllPatientDataRequired() && <PatientDataSectionComponent />}
        <PatientSexSectionComponent />
      </>
    );
  }
}

export class PrescriptionUploadComponentFactoryImpl implements PrescriptionUploadComponentFactory {
  constructor(private readonly strategy: PrescriptionStrategy) {}

  createUploadComponent() {
    if (!this.strategy.isPrescriptionRequired()) return null;
    return (
      <PrescriptionMessageProvider>
        <PrescriptionUploadComponent />
      </PrescriptionMessageProvider>
    );
  }

  createMessageComponent() {
    return null;
  }
}
