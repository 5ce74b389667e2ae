export { CardUPloadPrescription, ControlledMedModal, UploadPrescriptionProvider } from './contracts';
