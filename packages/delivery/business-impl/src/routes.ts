/**
 * Gathers the two sheet routes, spelled as the screens are registered.
 */
export const routes = {
  globalAddress: 'delivery/global-address-bottom-sheet',
  selectZipCode: 'delivery/select-zipcode-bottom-sheet',
};
