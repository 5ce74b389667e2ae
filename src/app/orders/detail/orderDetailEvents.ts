import { BenviraProvider } from '~/app/benefits';
import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import type { OrderProduct } from '../state/Order';

const screenName = '/perfil_configuracoes/pedidos/detalhe_do_pedido';
const { BUY, FEEDBACK, MORE, ORDER_DETAILS, USER_PROPERTIES } = ANALYTICS_STRINGS;
const { DETAIL } = MORE.ORDERS;

/** What analytics hears of the customer with one of their orders. */
export const orderDetailEvents = {
  opened: () => sendEvent(DETAIL.OPEN_SCREEN),

  productOpened: ({ sku, skuString }: OrderProduct) =>
    sendEvent(BUY.PRODUCT.CLICK, { sku: sku ?? skuString, productDetails_eventOrigin: 'order_detail' }),

  productBoughtAgain(product: OrderProduct): void {
    const { sku, skuString, qty, price } = product;
    const isOfBenefit = Container.get(BenviraProvider).isBenviraProductEligible(product);
    const benefit = {
      eventCategory: 'benvira',
      eventAction: 'adicionou',
      eventLabel: 'pedidos_detalhes_pedido',
    };
    sendEvent(BUY.PRODUCT.ADD_TO_CART, {
      origin: 'order_list',
      quantity: qty,
      item_id: sku ?? skuString,
      price: price.value,
      currency: 'BRL',
      ...(isOfBenefit && { screenName, ...benefit }),
    });
  },

  billetOpened: () => sendEvent(DETAIL.DOWNLOAD_BILLET_CLICK),

  pixCopied(): void {
    const event = { eventCategory: 'pagamento', eventAction: 'clicou', eventLabel: 'copiar_codigo_pix' };
    sendEvent('copiar_codigo_pix', { screenName, ...event }, PriorityLevelEvent.LEVEL_2);
  },

  missingPixClosed: () => sendEvent(FEEDBACK.MODAL.CLICK, { click: 'x_button_click' }),

  invoiceOpened(): void {
    const { EVENT, SCREEN_NAME, EVENT_CATEGORY, EVENT_ACTION_CLICKED, EVENT_LABEL } = ORDER_DETAILS;
    const event = {
      screenName: SCREEN_NAME,
      eventCategory: EVENT_CATEGORY,
      eventAction: EVENT_ACTION_CLICKED,
      eventLabel: EVENT_LABEL,
    };
    sendEvent(EVENT, event, PriorityLevelEvent.LEVEL_5);
  },

  parcelFollowed(): void {
    const event = {
      eventCategory: 'link_rastreio',
      eventAction: 'clicou',
      eventLabel: 'botao_rastrear_entrega',
    };
    sendEvent('detalhe_do_pedido_link_rastreio', { screenName, ...event });
  },

  notificationsAnswered(isAllowed: boolean): void {
    const { ALLOW_PUSH_NOTIFICATION_CLICK, NOT_ALLOW_PUSH_NOTIFICATION_CLICK } = DETAIL.MODAL;
    sendEvent(isAllowed ? ALLOW_PUSH_NOTIFICATION_CLICK : NOT_ALLOW_PUSH_NOTIFICATION_CLICK);
    Container.get(AnalyticsService).setUserProperty(USER_PROPERTIES.NOTIFICATION_ENABLED, String(isAllowed));
  },
};
