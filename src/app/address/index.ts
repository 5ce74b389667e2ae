export { followBook } from './followBook';
