import type { CartProduct } from '~/app/cart/shared';
import { Navigation } from '~/app/core/navigation';
import type { PickUpStore } from '../PickUpStore';
import { confirmStore, type StoreChoice, type StoreConfirmation } from './confirmStore';
import { getOwnProducts } from './ownProducts';
import { pickUpEvents } from './pickUpEvents';
import { findShortProducts, stockOf } from './stock';

/** The pages on which a store can be chosen */
export type StoreChoicePage = 'BuyAndPickUpPage' | 'MapPage';

function describeChange(store: PickUpStore, products: readonly CartProduct[]): string {
  if (!products.length) return 'com_todos_os_itens';
  if (!store.listIdItemsWithoutStock?.length) return 'alteracao_de_qtd';
  const isReduced = products.some(({ sku, qty }) => {
    const quantity = stockOf(store, sku) ?? 0;
    return quantity > 0 && quantity < qty;
  });
  return `com_exclusão_de_itens${isReduced ? '_e_alteracao_de_qtd' : ''}`;
}

/** Where a store may be short of something: shows what changes in the cart, if anything, then asks who picks up. */
export function selectPharmacy(choice: StoreChoice, onlyWithAllItems: boolean): void {
  const { store, buyAndPickupTab } = choice;
  if (store.isStoreNotSelectable) return;
  const changes = findShortProducts(store, getOwnProducts());
  const filter = onlyWithAllItems ? 'com_todos_os_itens' : 'todas_as_farmacias';
  pickUpEvents.storePressed(store, buyAndPickupTab, `${filter}/${describeChange(store, changes)}`);
  const confirmHandler: StoreConfirmation['confirmHandler'] = pickUp =>
    confirmStore({ ...choice, ...pickUp });
  if (!changes.length) Navigation.navigate('WhoPickUpPage', { store, confirmHandler });
  else {
    const onChooseAnotherStore = () => Navigation.navigate('BuyAndPickUpPage');
    const change = { selectedStore: store, confirmHandler, onChooseAnotherStore };
    Navigation.navigate('ConfirmationChangeCartPage', change);
  }
}

/**
 * Where a store must have everything: offers to remove what it is short of. True when there is nothing to remove, so that
 * the store can be confirmed.
 */
export function checkStore(choice: StoreChoice, pageWhichOpenedModal: StoreChoicePage): boolean {
  const { store } = choice;
  if (!store.stocks || store.isStoreNotSelectable) return false;
  const isShort = findShortProducts(store, getOwnProducts()).length > 0;
  if (isShort) {
    Navigation.navigate('BuyAndPickUpUnavailableProductsModal', { ...choice, pageWhichOpenedModal });
  }
  return !isShort;
}

/** On the map a press on a store's button is all that it takes. */
export function selectStoreOnMap(choice: StoreChoice, pageKey: string): void {
  if (checkStore(choice, 'MapPage')) void confirmStore({ ...choice, pageKey });
}
