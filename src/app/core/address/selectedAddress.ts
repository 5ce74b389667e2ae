import type { AddressFragment } from '~/app/data/graphql/operations.generated';

/** Where a selected address came from. */
export enum SelectedAddressType {
  ZIPCODE_SEARCH,
  USER_LOCATION,
  USER_ADDRESS,
}

/** How many of the customer's registered addresses have the selected postal code. */
export enum BottomSheetCheckoutType {
  ONLY_ONE_REGISTERED,
  MORE_THAN_ONE_REGISTERED,
  NONE_REGISTERED,
}

/** A postal code's address has no number yet, and no id. */
export type SelectedAddress = Partial<AddressFragment> & { zipCode: string; type: SelectedAddressType };
