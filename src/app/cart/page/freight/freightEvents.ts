import {
  ANALYTICS_STRINGS,
  AnalyticsService,
  sendEventViewItemListDeliveryOption,
} from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import type { QueryData } from '~/app/core/graphql';
import { isFastDelivery } from '../../shipping';
import { CART_SCREEN } from '../cartEventItems';

const { ACCESS_AVAILABILITY, CART, DELIVERY, GLOBAL_ADDRESS } = ANALYTICS_STRINGS;
const screenName = CART_SCREEN;
const eventCategory = 'access_availability';

const send = (name: string, params: object) => Container.get(AnalyticsService).sendEvent(name, params);

/** What analytics hears of the cart's delivery. */
export const freightEvents = {
  zipCodeAsked: () =>
    send(CART.DELIVERY.CHANGE_ZIPCODE, {
      screenName,
      eventCategory: 'delivery',
      eventAction: 'alterou',
      eventLabel: 'zipcode',
    }),

  addressChanged: (zipCode: string) =>
    send(GLOBAL_ADDRESS.EVENT, {
      screenName: '/opcoes_entrega/cesta',
      eventCategory: 'opcoes_entrega_cesta',
      eventAction: 'alterar_cep_entrega',
      eventLabel: zipCode,
    }),

  quoted(shippings: QueryData<'list-shipping'>): void {
    const items = sendEventViewItemListDeliveryOption(
      '/opcoes_entrega/cesta',
      shippings,
      'Opções de Entrega',
    );
    send('view_item_list', items);
    for (const _quote of shippings.listShipping.filter(isFastDelivery)) {
      send(DELIVERY.FAST_DELIVERY, {
        screenName: '/cesta',
        eventCategory: 'delivery_type',
        eventAction: 'exibiu',
        eventLabel: 'fast_delivery_cesta',
      });
    }
  },

  regionChanged: () =>
    send(ACCESS_AVAILABILITY.CART_ZIPCODE_CHANGE, {
      eventCategory,
      eventAction: 'change',
      eventLabel: 'zipcode',
    }),

  unavailableProductsShown: () =>
    send(ACCESS_AVAILABILITY.CART_UNAVAILABLE_PRODUCTS_MESSAGE_SHOW, {
      screenName,
      eventCategory,
      eventAction: 'exibiu',
      eventLabel: 'produtos_indisponiveis',
    }),

  unavailableDeliveryShown: () =>
    send(ACCESS_AVAILABILITY.CART_UNAVAILABLE_DELIVERY_MESSAGE_SHOW, {
      eventCategory,
      eventAction: 'exibiu',
      eventLabel: 'entrega_indisponivel',
    }),
};
