import { Frame, useRefInject } from '@zq-bc/ports';

/** The customer's prescriptions on a screen of their own. */
export function PatientRegistrationDataSectionComponentUsageScreen() {
  const factory = useRefInject('PrescriptionUploadControlledFactory');
  return (
    <Frame>
      {factory.createUploadComponent()}
      {factory.createMessageComponent()}
    </Frame>
  );
}
