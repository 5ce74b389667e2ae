export { isControlledMedicine, needsPurchaseSteps } from './controlledMedicine';
export {
  ControlledProvider,
  isFor,
  toDataUri,
  type UploadedPrescription,
} from './state/ControlledProvider';
export { findWithoutPrescription } from './state/findWithoutPrescription';
export { UploadPrescriptionProvider } from './state/UploadPrescriptionProvider';
