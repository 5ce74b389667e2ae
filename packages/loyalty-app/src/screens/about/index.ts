export { About } from './About';
export { AllRegulations } from './AllRegulations';
