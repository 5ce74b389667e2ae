import { useRefInject } from '@zq-bc/ports';
import { ScrollView } from 'react-native';

/** The customer's prescriptions on a screen of their own. */
export function PatientRegistrationDataSectionComponentUsageScreen() {
  const factory = useRefInject('PrescriptionUploadControlledFactory');
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1, padding: 16 }}>
      {factory.createUploadComponent()}
      {factory.createMessageComponent()}
    </ScrollView>
  );
}
