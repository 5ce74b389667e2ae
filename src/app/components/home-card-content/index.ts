export { HomeCardContent } from './HomeCardContent';
