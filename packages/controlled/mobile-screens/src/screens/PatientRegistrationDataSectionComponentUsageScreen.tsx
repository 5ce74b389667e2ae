import { Frame, Message, useRefInject } from '@zq-bc/ports';

/** The customer's prescriptions on a screen of their own. */
export function PatientRegistrationDataSectionComponentUsageScreen() {
  const factory = useRefInject('PrescriptionUploadControlledFactory');
  const nothingNeeded = (
    <Message symbol="zqicon-document" text="Nenhum produto da sua cesta precisa de receita." />
  );
  return (
    <Frame>
      {factory.createUploadComponent() ?? nothingNeeded}
      {factory.createMessageComponent()}
    </Frame>
  );
}
