export { IconText } from './IconText';
export { ModalOneFieldForm } from './ModalOneFieldForm';
export { SummarySection } from './SummarySection';
