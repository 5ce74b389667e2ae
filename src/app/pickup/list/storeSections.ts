import type { CartProduct } from '~/app/cart/shared';
import { Localized } from '~/app/core/texts';
import { stockOf } from '../choice/stock';
import type { BuyAndPickUpNearestStores, PickUpStore } from '../PickUpStore';

export interface StoreSection {
  type: 'CompleteStock' | 'IncompleteStock';
  title: string;
  data: readonly PickUpStore[];
  /** Held back until the customer asks for more. */
  otherStores: readonly PickUpStore[];
}

const SHOWN_AT_FIRST = 2;

const countMissing = ({ listIdItemsWithoutStock }: PickUpStore) => listIdItemsWithoutStock?.length ?? 0;
const fewestMissingFirst = (stores: readonly PickUpStore[]) =>
  [...stores].sort((one, other) => countMissing(one) - countMissing(other));
const hasAll = (store: PickUpStore, products: readonly CartProduct[]) =>
  countMissing(store) === 0 && products.every(({ sku, qty }) => (stockOf(store, sku) ?? 0) >= qty);

const titleOf = (sectionIndex: number, count: number, isPharmacy: boolean) =>
  Localized.strings.buyAndPickUp.closestStoresSection.title(sectionIndex, count, isPharmacy);

/** All stores that can be chosen in one list, also those that are short of something. */
export function getPharmacySections(
  stores: BuyAndPickUpNearestStores,
  products: readonly CartProduct[],
  onlyWithAllItems: boolean,
): StoreSection[] {
  const { storesWithCompleteStock: complete, storesWithoutCompleteStock: incomplete } = stores;
  const data = onlyWithAllItems
    ? complete.filter(store => hasAll(store, products))
    : [...fewestMissingFirst(complete), ...fewestMissingFirst(incomplete)];
  if (!data.length) return [];
  return [{ type: 'CompleteStock', title: titleOf(0, data.length, true), data, otherStores: [] }];
}

/** The nearest stores that have everything, then those that don't. */
export function getStoreSections(stores: BuyAndPickUpNearestStores): StoreSection[] {
  const { storesWithCompleteStock: complete, storesWithoutCompleteStock: incomplete } = stores;
  const sections: StoreSection[] = [];
  if (complete.length) {
    const data = complete.slice(0, SHOWN_AT_FIRST);
    const otherStores = complete.slice(SHOWN_AT_FIRST);
    sections.push({ type: 'CompleteStock', title: titleOf(0, complete.length, false), data, otherStores });
  }
  if (incomplete.length) {
    const title = titleOf(sections.length, incomplete.length, false);
    sections.push({ type: 'IncompleteStock', title, data: incomplete, otherStores: [] });
  }
  return sections;
}
