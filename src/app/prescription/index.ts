export {
  ControlledProvider,
  isControlledMedicine,
  toDataUri,
  type UploadedPrescription,
} from './state/ControlledProvider';
export { UploadPrescriptionProvider } from './state/UploadPrescriptionProvider';
