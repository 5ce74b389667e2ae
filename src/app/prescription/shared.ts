/** What pages of other features build with; it loads with the first of them. */
export { CardUPloadPrescription } from './marks/CardUPloadPrescription';
export { FeedbackMedControl } from './marks/FeedbackMedControl';
export { ControlledMedModal } from './purchase/ControlledMedModal';
export { ControlledUploadSection } from './upload/ControlledUploadSection';
