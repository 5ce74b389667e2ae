import { ANALYTICS_STRINGS, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';
import {
  sendSelectItemEventDelivery,
  sendViewItemListDeliverySection,
  sendViewItemListEventDeliveryOptions,
} from '~/app/core/analytics/deliveryItems';
import type { Delivery, ShippingOption } from '~/app/core/cart';
import type { RegionProblem } from './RegionSheet';

const { ACCESS_AVAILABILITY, CHECKOUT, GLOBAL_ADDRESS } = ANALYTICS_STRINGS;
const details = '/opcoes_entrega/checkout/detalhes';
const clicked = { eventAction: 'clicou' };

const answerWeight = (content_name: string) =>
  sendEvent(GLOBAL_ADDRESS.CLICK, {
    content_type: 'botao',
    content_id: 'reducao_de_cesta',
    content_interaction_type: 'clique',
    content_squad: 'entrega_rapida',
    content_name,
  });

/** Going on to an address counts as a cancellation, too. */
const regionSheets = {
  addressNotFound: {
    screenName: '/bottom_sheet_address_adjustment',
    cancelled: ACCESS_AVAILABILITY.BOTTOM_SHEET_ADDRESS_NOT_FOUND_CANCEL,
    accepted: undefined,
  },
  invalidCart: {
    screenName: '/bottom_sheet_invalid_cart',
    cancelled: ACCESS_AVAILABILITY.BOTTOM_SHEET_INVALID_CART_CANCEL,
    accepted: ACCESS_AVAILABILITY.BOTTOM_SHEET_INVALID_CART_BACK_TO_CART,
  },
};

function answerRegion(event: string, screenName: string, eventLabel: string): void {
  sendEvent(event, { screenName, eventCategory: 'access_availability', ...clicked, eventLabel });
}

/** What analytics hears of the choice how an order is delivered. */
export const deliveryEvents = {
  /** A seller's kinds of delivery are on show. */
  kindsShown(deliveries: readonly Delivery[]): void {
    sendEvent(
      'view_item_list',
      sendViewItemListDeliverySection(details, [...deliveries], 'Opções de entrega'),
    );
  },

  /** The customer has touched a kind of delivery. It counts once they have chosen a quote or a store. */
  kindChosen({ type }: Delivery, sellerId: string): void {
    const event = {
      eventCategory: `entrega_${sellerId}`,
      ...clicked,
      eventLabel: `selecionar_entrega_${type}`,
    };
    const screenName = '/funil_compra/carrinho';
    sendEvent('selecionar_entrega', { screenName, ...event }, PriorityLevelEvent.LEVEL_2);
    sendEvent(CHECKOUT.DELIVERY.CLICK, { id: type });
  },

  quotesShown(quotes: readonly ShippingOption[]): void {
    sendEvent(
      'view_item_list',
      sendViewItemListEventDeliveryOptions(details, [...quotes], 'Receber no endereço'),
    );
  },
  quoteChosen: (quote: ShippingOption) =>
    sendEvent('select_content', sendSelectItemEventDelivery(details, quote)),

  /** A basket that is too heavy for the courier is made lighter, or not. */
  basketReduced: () => answerWeight('aceitar_e_continuar'),
  basketKept: () => answerWeight('manter_minha_cesta'),

  storeChangeWanted: () => sendEvent(CHECKOUT.BUY_AND_PICK_UP.STORE_CHANGE_CLICK),
  storesOpened(): void {
    const event = { eventCategory: 'compre_e_retire', ...clicked, eventLabel: 'selecionar loja' };
    sendEvent('select_store', { ...event, screenName: '/checkout' }, PriorityLevelEvent.LEVEL_5);
  },

  /** The customer has read why the cart can't be brought to the place. */
  regionAccepted(problem: RegionProblem, labels: Record<'primaryButton' | 'secondaryButton', string>): void {
    const { screenName, accepted, cancelled } = regionSheets[problem];
    answerRegion(accepted ?? cancelled, screenName, accepted ? labels.primaryButton : labels.secondaryButton);
  },
  regionCancelled(problem: RegionProblem, { secondaryButton }: { secondaryButton: string }): void {
    const { screenName, cancelled } = regionSheets[problem];
    answerRegion(cancelled, screenName, secondaryButton);
  },
};
