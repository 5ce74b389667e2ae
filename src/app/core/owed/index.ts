export { OwedWork, type OwedWorks } from './OwedWork';
