import { ShippingProvider } from '~/app/cart/shared';
import { PriorityLevelEvent, sendEvent } from '~/app/core/analytics';
import { sendSelectItemEventPickUp } from '~/app/core/analytics/deliveryItems';
import { Container } from '~/app/core/container';
import { Localized } from '~/app/core/texts';
import { NewBuyAndPickUpTabs, type PickUpStore } from '../PickUpStore';

const CHECKOUT = '/opcoes_entrega/checkout/detalhes';
const BY_ZIPCODE = 'busca_por_cep';

const isPartial = () => Container.get(ShippingProvider).state.showPharmacyPartial;
const place = () => (isPartial() ? 'farmacia' : 'loja');
const near = () => `${place()}s_proximas`;
const search = (tab: NewBuyAndPickUpTabs) => (tab === NewBuyAndPickUpTabs.LOCATION ? near() : BY_ZIPCODE);
const screen = (name: string) => `/retirar_na_${place()}/${name}`;

function report(name: string, eventAction: string, eventLabel: string, screenName: string): void {
  const params = { eventCategory: 'compre_e_retire', eventAction, eventLabel, screenName };
  sendEvent(name, params, PriorityLevelEvent.LEVEL_5);
}

/** What the choice of a store tells the analytics service. */
export const pickUpEvents = {
  tabChanged(tab: NewBuyAndPickUpTabs): void {
    const byZipCode = tab === NewBuyAndPickUpTabs.ZIPCODE;
    const nearby = isPartial() ? 'retirar_na_farmacia/farmacia_proximas' : 'retirar_na_loja/lojas_proximas';
    report('screenView', 'clicou', search(tab), byZipCode ? BY_ZIPCODE : nearby);
  },

  locationAsked: () => report('gps_permission', 'clicou', near(), screen('solicitar_acesso_ao_gps')),

  located: (outcome: 'solicitar_acesso_ao_gps' | 'erro_de_rede' | 'empty_state') =>
    report('screenView', 'exibiu', near(), screen(outcome)),

  zipCodeGiven: () => report('screenView', 'exibiu', near(), screen('informar_cep')),

  storesShown(stores: readonly PickUpStore[]): void {
    sendEvent('view_item_list', {
      screenName: CHECKOUT,
      item_list_name: 'Retirar na loja',
      items: stores.map(({ name, priceRange }, index) => ({
        item_name: `Retirar na loja - ${name}`,
        index,
        price: priceRange,
        item_category: 'Retirada',
        dimension13: Localized.strings.zipcodeCheck.pickUpStoreTime,
      })),
    });
  },

  mapOpened(tab: NewBuyAndPickUpTabs): void {
    const isNear = tab === NewBuyAndPickUpTabs.LOCATION;
    const name = isNear ? '/retirar_na_loja/lojas_proximas/mapa' : 'busca_por_cep/mapa';
    report('screenView', 'clicou', 'exibir_mapa', name);
  },

  /** A store was pressed. `details` say what the list showed and what the store would change. */
  storePressed(store: PickUpStore, tab: NewBuyAndPickUpTabs, details: string): void {
    const stock = `${place()}_estoque_${store.hasCompleteStock ? 'completo' : 'incompleto'}`;
    report('select_store', 'selecionou', stock, screen([search(tab), details].filter(Boolean).join('/')));
  },

  changesAccepted(): void {
    const params = { screenName: 'aceitar_e_continuar' };
    sendEvent('clique', params, PriorityLevelEvent.LEVEL_5);
  },

  missingProductsShown: (tab: NewBuyAndPickUpTabs) =>
    report(
      'remove_products_without_stock',
      'selecionou',
      'modal_remover_produtos',
      `/retirar_na_loja/${search(tab)}/modal_remove_products_without_stock`,
    ),

  /** The store is the one where the order will wait. */
  storeConfirmed(store: PickUpStore, tab: NewBuyAndPickUpTabs, isCartAdjusted: boolean): void {
    pickUpEvents.storePressed(store, tab, '');
    if (isPartial() && isCartAdjusted) {
      const params = { screenName: '/funil_compra/confirmacao_estoque_parcial' };
      sendEvent('checkout_progress', params, PriorityLevelEvent.LEVEL_5);
    }
    const item = sendSelectItemEventPickUp(CHECKOUT, store);
    sendEvent(isPartial() ? 'select_item' : 'select_content', item);
  },
};
