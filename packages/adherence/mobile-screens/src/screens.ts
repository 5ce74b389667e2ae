export { CaregiverAdherenceRedirectScreen } from './code/CaregiverAdherenceRedirectScreen';
export { OtpSupportScreen } from './code/OtpSupportScreen';
export { HomeAdherenceScreen } from './home/HomeAdherenceScreen';
export { CaregiverDetailsAdherenceScreen } from './people/CaregiverDetailsAdherenceScreen';
export { CaregiversListAdherenceScreen } from './people/CaregiversListAdherenceScreen';
export { PatientDetailsAdherenceScreen } from './people/PatientDetailsAdherenceScreen';
export { PatientListAdherenceScreen } from './people/PatientListAdherenceScreen';
export { TreatmentListAdherenceScreen } from './treatments/TreatmentListAdherenceScreen';
