export { PINRoutes } from './PINRoutes';
