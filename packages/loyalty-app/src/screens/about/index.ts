export { About } from './About';
export { AllRegulations } from './AllRegulations';
export { WhoWeAre } from './WhoWeAre';
