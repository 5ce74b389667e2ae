export { PatientRegistrationDataSectionComponentUsageScreen } from './screens/PatientRegistrationDataSectionComponentUsageScreen';
export { PrescriptionRegistrationScreen } from './screens/PrescriptionRegistrationScreen';
