export { CaregiverAdherenceRedirectScreen } from './code/CaregiverAdherenceRedirectScreen';
export { OtpSupportScreen } from './code/OtpSupportScreen';
export { HomeAdherenceScreen } from './home/HomeAdherenceScreen';
export {
  CaregiverEditAdherenceScreen,
  CaregiverRegisterAdherenceScreen,
} from './invite/caregiverFlowScreens';
export { ScheduleRebuyRegisterAdherenceScreen } from './invite/ScheduleRebuyRegisterAdherenceScreen';
export { AdherenceTermsScreen } from './joining/AdherenceTermsScreen';
export { OnboardingInformationScreen } from './joining/OnboardingInformationScreen';
export { OptOutScreen } from './joining/OptOutScreen';
export { CaregiverDetailsAdherenceScreen } from './people/CaregiverDetailsAdherenceScreen';
export { CaregiversListAdherenceScreen } from './people/CaregiversListAdherenceScreen';
export { PatientDetailsAdherenceScreen } from './people/PatientDetailsAdherenceScreen';
export { PatientListAdherenceScreen } from './people/PatientListAdherenceScreen';
export { ChangeTreatmentReasonScreen } from './registration/ChangeTreatmentReasonScreen';
export { RegisterMedicationScreen } from './registration/RegisterMedicationScreen';
export { RegisterTreatmentMotiveScreen } from './registration/RegisterTreatmentMotiveScreen';
export { RegisterTreatmentScreen } from './registration/RegisterTreatmentScreen';
export { EditReminderScreen } from './reminder/EditReminderScreen';
export { RegisterReminderScreen } from './reminder/RegisterReminderScreen';
export { ReminderRegisterDetailsScreen } from './reminder/ReminderRegisterDetailsScreen';
export { ContactsScreen } from './support/ContactsScreen';
export { OneClickZoltScreen } from './support/OneClickZoltScreen';
export { PharmaceuticalSupportScreen } from './support/PharmaceuticalSupportScreen';
export { TreatmentDetailScreen } from './treatments/TreatmentDetailScreen';
export { TreatmentListAdherenceScreen } from './treatments/TreatmentListAdherenceScreen';
