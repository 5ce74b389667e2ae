import type { SelectedAddress } from '~/app/core/address';
import type { CartItem, ShippingOption } from '~/app/core/cart';
import type { PickUpStoreFragment } from '~/app/data/graphql/operations.generated';

export interface ShippingState {
  /** Where to: the postal code in force. */
  zipCode: string;
  /** What to deliver. */
  products: readonly CartItem[];
  /** The postal code's address, or the delivery address that the customer selected. */
  address: Partial<SelectedAddress> | null;
  /** Home delivery for these products, and stores near the postal code that hand them out. */
  listShipping: readonly ShippingOption[];
  listStores: readonly PickUpStoreFragment[];
  /** Where the device is. */
  location: { latitude: string; longitude: string } | null;
  /** Quotes have come back at least once. */
  hasAddress: boolean;
  showButtonChange: boolean;
  loadingAddress: boolean;
  loadingShipping: boolean;
  loadingStores: boolean;
  isQueryLoading: boolean;
  disabledShipping: boolean;
  disabledStore: boolean;
  /** Two letters, for the searches by city and district. */
  abbreviationState: string;
  /** Stores that lack some of the products can be chosen too. */
  showPharmacyPartial: boolean;
}

/** What holds for one place and one set of products. */
export const noAnswers = { listShipping: [], listStores: [] };

/** Nothing is known of where the customer is. */
export const noPlace = {
  ...noAnswers,
  address: null,
  location: null,
  hasAddress: false,
  showButtonChange: false,
  abbreviationState: '',
};
