import type { PickUpStoreFragment } from '~/app/data/graphql/operations.generated';

export type PickUpStore = PickUpStoreFragment;

export interface BuyAndPickUpNearestStores {
  storesWithCompleteStock: readonly PickUpStore[];
  storesWithoutCompleteStock: readonly PickUpStore[];
}

export enum NewBuyAndPickUpTabs {
  /** Stores near the device */
  LOCATION = 0,
  /** Stores by postal code, or by district where stores with a part of the cart can be chosen */
  ZIPCODE = 1,
}
