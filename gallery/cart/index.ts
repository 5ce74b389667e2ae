export { elements } from './elements';
