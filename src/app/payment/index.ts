export { CardUPloadPrescription, ControlledMedModal } from './contracts';
