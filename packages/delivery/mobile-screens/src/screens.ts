export { GlobalAddressSheet } from './screens/GlobalAddressSheet';
export { SelectZipCodeSheet } from './screens/SelectZipCodeSheet';
