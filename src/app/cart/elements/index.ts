export { CepInput, type CepProblem, findCepProblem } from './CepInput';
export { IconText } from './IconText';
export { ModalOneFieldForm } from './ModalOneFieldForm';
export { SummarySection } from './SummarySection';
export { Toast } from './Toast';
