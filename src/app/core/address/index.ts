export {
  GLOBAL_ADDRESS_ENABLE,
  GLOBAL_ADDRESS_TOOLTIP_DISPLAYED,
  GlobalAddressProvider,
  SELECTED_GLOBAL_ADDRESS,
} from './GlobalAddressProvider';
export { dimensionsSellerAnalytics, sellerIsZQ } from './ownSellers';
export { PrimeProvider } from './PrimeProvider';
export { BottomSheetCheckoutType, type SelectedAddress, SelectedAddressType } from './selectedAddress';
export { ZipCodeProvider } from './ZipCodeProvider';
