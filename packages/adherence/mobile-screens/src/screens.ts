export { HomeAdherenceScreen } from './home/HomeAdherenceScreen';
export { TreatmentListAdherenceScreen } from './treatments/TreatmentListAdherenceScreen';
