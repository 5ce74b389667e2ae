import { isFastDelivery } from '@zq-bc-delivery/business-impl/contracts';
import { ANALYTICS_STRINGS, sendEvent } from '~/app/core/analytics';
import { sendEventViewItemListDeliveryOption } from '~/app/core/analytics/deliveryItems';
import type { QueryData } from '~/app/core/graphql';

const { ACCESS_AVAILABILITY, CART, DELIVERY, GLOBAL_ADDRESS } = ANALYTICS_STRINGS;
export const CART_SCREEN = '/funil_compra/carrinho';

const sendRegion = (name: string, eventAction: string, eventLabel: string, screen: object = {}) =>
  sendEvent(name, { ...screen, eventCategory: 'access_availability', eventAction, eventLabel });

function sendFast(
  { listShipping }: QueryData<'list-shipping'>,
  screenName: string,
  eventLabel: string,
): void {
  for (const _quote of listShipping.filter(isFastDelivery)) {
    sendEvent(DELIVERY.FAST_DELIVERY, {
      screenName,
      eventCategory: 'delivery_type',
      eventAction: 'exibiu',
      eventLabel,
    });
  }
}

/** What analytics hears of quotes, postal codes, and products that only some regions get. */
export const freightEvents = {
  zipCodeAsked: () =>
    sendEvent(CART.DELIVERY.CHANGE_ZIPCODE, {
      screenName: CART_SCREEN,
      eventCategory: 'delivery',
      eventAction: 'alterou',
      eventLabel: 'zipcode',
    }),

  addressChanged: (zipCode: string) =>
    sendEvent(GLOBAL_ADDRESS.EVENT, {
      screenName: '/opcoes_entrega/cesta',
      eventCategory: 'opcoes_entrega_cesta',
      eventAction: 'alterar_cep_entrega',
      eventLabel: zipCode,
    }),

  cartQuoted(shippings: QueryData<'list-shipping'>): void {
    const items = sendEventViewItemListDeliveryOption(
      '/opcoes_entrega/cesta',
      shippings,
      'Opções de Entrega',
    );
    sendEvent('view_item_list', items);
    sendFast(shippings, '/cesta', 'fast_delivery_cesta');
  },

  productQuoted: (shippings: QueryData<'list-shipping'>) =>
    sendFast(shippings, '/produto', 'fast_delivery_pdp'),

  regionChanged: () => sendRegion(ACCESS_AVAILABILITY.CART_ZIPCODE_CHANGE, 'change', 'zipcode'),

  unavailableProductsShown: () =>
    sendRegion(
      ACCESS_AVAILABILITY.CART_UNAVAILABLE_PRODUCTS_MESSAGE_SHOW,
      'exibiu',
      'produtos_indisponiveis',
      { screenName: CART_SCREEN },
    ),

  unavailableDeliveryShown: () =>
    sendRegion(ACCESS_AVAILABILITY.CART_UNAVAILABLE_DELIVERY_MESSAGE_SHOW, 'exibiu', 'entrega_indisponivel'),

  /** The customer's region can't have that many. */
  quantityRefused: (message: string, screenName?: string) =>
    sendRegion(ACCESS_AVAILABILITY.PRODUCT_UNAVAILABLE_QUANTITY_MESSAGE_SHOW, 'exibiu', message, {
      screenName,
    }),

  /** The region can't get more units than the cart already holds. */
  quantityInCartRefused: (message: string) =>
    sendRegion(ACCESS_AVAILABILITY.CART_UNAVAILABLE_QUANTITY_MESSAGE_SHOW, 'exibiu', message, {
      screenName: '/produto',
    }),

  pickUpChosen: () =>
    sendRegion(ACCESS_AVAILABILITY.BOTTOM_SHEET_BUY_AND_PICKUP_CLICK, 'clicou', 'buy_and_pickup'),

  homeChosen: () =>
    sendRegion(ACCESS_AVAILABILITY.BOTTOM_SHEET_DELIVERY_AT_HOME_CLICK, 'clicou', 'delivery_at_home'),
};
