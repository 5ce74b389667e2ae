export { isControlledMedicine, needsPurchaseSteps } from './controlledMedicine';
export {
  ControlledProvider,
  toDataUri,
  type UploadedPrescription,
} from './state/ControlledProvider';
export { UploadPrescriptionProvider } from './state/UploadPrescriptionProvider';
