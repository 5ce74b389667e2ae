import { ANALYTICS_STRINGS, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';
import type { ProductsType } from '../cancellation/findCancellation';

type Channel = 'phone' | 'mail';

interface ContactEvent {
  name: string;
  params: Record<string, unknown>;
}

/** What the contact buttons know of the order that brought the customer to them. */
export interface ContactOrigin {
  orderNumber?: string;
  /** The order can be exchanged or returned. */
  isCancellationDevolution?: boolean;
  sellerZQ?: boolean;
  /** The buttons stand on the page that says that a cancellation failed. */
  putMetricsError?: boolean;
  showBanner?: boolean;
  productsType?: ProductsType;
}

const clicked = { eventAction: 'clicou' };

/** Of each kind of products: how its events are called, and what the hybrid ones say otherwise. */
const productEvents: Partial<Record<ProductsType, { suffix: string; mailLabel: string; ownScreens?: true }>> =
  {
    ProductHybrid: { suffix: 'hibrido', mailLabel: 'email_atendimento_hibrido', ownScreens: true },
    Product3POnly: { suffix: '3P', mailLabel: 'email_atendimento_3P' },
    ControlledOnly: { suffix: 'controlado', mailLabel: 'email_sac_controlado' },
    ThermolabileOnly: { suffix: 'termolabil', mailLabel: 'email_sac_termolabil' },
  };

function generalEvent(channel: Channel, origin: ContactOrigin): ContactEvent {
  const isPhone = channel === 'phone';
  if (origin.putMetricsError) {
    return {
      name: isPhone ? 'cancelamento_erro_ligar_sac' : 'cancelamento_erro_email_sac',
      params: {
        screenName: '/erro_cancelar_pedido',
        eventCategory: 'cancelamento_pedido',
        ...clicked,
        eventLabel: isPhone ? 'ligar_sac' : 'email_atendimento',
        transaction_id: origin.orderNumber,
      },
    };
  }
  const [screenName, phoneLabel, mailLabel] = origin.isCancellationDevolution
    ? ['/sac_cancelamento', 'ligar_sac_faturado', 'email_sac_faturado']
    : ['/sac_mktplace', 'ligar_sac_mktplace', 'email_pedidos_mktplace'];
  const eventLabel = isPhone ? phoneLabel : mailLabel;
  return {
    name: 'Interaction',
    params: { screenName, eventCategory: 'cancelar_pedido', ...clicked, eventLabel },
  };
}

/** In their order. */
function eventsOf(channel: Channel, origin: ContactOrigin): ContactEvent[] {
  const { orderNumber, isCancellationDevolution, sellerZQ, showBanner, productsType } = origin;
  const action = channel === 'phone' ? 'ligar' : 'email';
  const events = [generalEvent(channel, origin)];
  if (isCancellationDevolution && sellerZQ) {
    events.push({
      name: `cancelamento_${action}_sac`,
      params: {
        screenName: '/cancelamento_sac_comtroca',
        eventCategory: 'cancelamento_pedido',
        ...clicked,
        eventLabel: `${action}_sac`,
        transaction_id: orderNumber,
      },
    });
  }
  const kind = productsType && productEvents[productsType];
  if (kind && (sellerZQ || showBanner === false)) {
    const { suffix, mailLabel, ownScreens } = kind;
    const name = `cancelamento_semtroca_${action}_${suffix}`;
    events.push({
      name,
      params: {
        screenName: ownScreens ? `/${name}` : `/cancelamento_sac_semtroca_${suffix}`,
        eventCategory: `cancelamento_sac_semtroca_${suffix}`,
        ...clicked,
        eventLabel: channel === 'phone' ? `ligar_sac_${suffix}` : mailLabel,
        transaction_id: orderNumber,
      },
    });
  }
  return events;
}

/** What analytics hears of customers who look for customer service. */
export const contactEvents = {
  pageShown(): void {
    sendEvent(ANALYTICS_STRINGS.MORE.CONTACT.OPEN_SCREEN);
    const screenName = '/perfil_configuracoes/central_de_relacionamento';
    sendEvent('screenView', { screenName }, PriorityLevelEvent.LEVEL_6);
  },

  /** The customer calls or writes on account of an order. */
  chosen(channel: Channel, origin: ContactOrigin): void {
    for (const { name, params } of eventsOf(channel, origin)) sendEvent(name, params);
  },
};
