import { sendEvent } from '~/app/core/analytics';
import { PaymentType } from '~/app/core/enums';
import type { Order } from '../state/Order';
import { secondPaymentOf } from '../state/refund';
import type { ContactSacParams } from './ContactSacPage';
import type { ProductsType } from './findCancellation';

const seen = { eventAction: 'visualizou' };
const clicked = { eventAction: 'clicou' };
const cancellation = { eventCategory: 'cancelamento_pedido' };

function atReasons(transactionId: string | undefined, event: object): void {
  sendEvent('cancelamento_motivos', {
    screenName: '/cancelamento_motivos',
    ...cancellation,
    ...event,
    transactionId,
  });
}

function atConfirmation(transactionId: string, event: object): void {
  const screenName = '/confirmacao_cancelar_pedido';
  const eventLabel = 'confirmacao_cancelamento';
  sendEvent('confirmacao_cancelar_pedido', {
    screenName,
    ...cancellation,
    ...event,
    eventLabel,
    transactionId,
  });
}

function atService(isReturn: boolean | undefined, eventLabel: string): void {
  const screenName = isReturn ? 'sac_cancelamento' : 'sac_mktplace';
  sendEvent('Interaction', { screenName, eventCategory: 'cancelar_pedido', ...clicked, eventLabel });
}

const cancelledEvent = (type?: string): string => {
  if (type === PaymentType.pix) return 'pedido_cancelado_pix';
  return type === PaymentType.mundipagg_boleto
    ? 'pedido_cancelado_boleto'
    : 'pedido_cancelado_cartao_credito';
};

const serviceKinds: Partial<Record<ProductsType, string>> = {
  ProductHybrid: 'hibrido',
  Product3POnly: '3P',
  ControlledOnly: 'controlado',
  ThermolabileOnly: 'termolabil',
};

function serviceEvent({ showBanner, sellerZQ, productsType }: ContactSacParams) {
  if (showBanner && sellerZQ) {
    return { name: 'cancelamento_sac_comtroca', ...cancellation, eventLabel: 'cancelar_sac_comtroca' };
  }
  const kind = productsType && serviceKinds[productsType];
  const name = `cancelamento_sac_semtroca_${kind}`;
  return kind && { name, eventCategory: name, eventLabel: `cancelar_sac_semtroca_${kind}` };
}

/** What analytics hears of a customer who wants an order cancelled. */
export const cancellationEvents = {
  /** The customer presses the order's button. */
  wanted({ idString: transactionId }: Order): void {
    const screenName = '/perfil_configuracoes/pedidos/detalhe_do_pedido';
    const event = { ...cancellation, ...clicked, eventLabel: 'cancelar_pedido' };
    sendEvent('cancelamento_pedido_detalhe', { screenName, ...event, transactionId });
  },

  reasonsShown: (order?: Order) => atReasons(order?.idString, { ...seen, eventLabel: 'motivo_cancelamento' }),
  reasonGiven: (order: Order | undefined, reason?: number) =>
    atReasons(order?.idString, { ...clicked, eventLabel: `continuar_${reason}` }),

  confirmationShown: ({ idString }: Order) => atConfirmation(idString, seen),
  confirmed: ({ idString }: Order) => atConfirmation(idString, clicked),

  /** The order is cancelled, and its customer reads so. */
  cancelled(order?: Order): void {
    const event = cancelledEvent(order?.payment?.type);
    const screenName = `/${event}`;
    sendEvent(event, {
      screenName,
      ...cancellation,
      ...seen,
      eventLabel: event,
      transactionId: order?.idString,
    });
  },

  /** The customer reads what becomes of the share that payroll debit has paid. */
  debitRefundShown({ payment, shipping }: Order): void {
    const freight = shipping?.price?.value ? 'pago' : 'gratis';
    const kind = ['df', secondPaymentOf(payment), freight].filter(Boolean).join('_');
    sendEvent('screenView', { screenName: `/cancelamento/confirmacao_${kind}` });
  },

  failed(transaction_id?: string): void {
    const event = { ...cancellation, ...seen, eventLabel: 'erro_cancelar' };
    sendEvent('erro_cancelar_pedido', { screenName: '/erro_cancelar_pedido', ...event, transaction_id });
  },
  failureLeft(): void {
    const event = { eventCategory: 'cancelar_pedido', ...clicked, eventLabel: 'erro_voltar_pedidos' };
    sendEvent('erro_cancelar_pedido', { screenName: '/erro_cancelar_pedido', ...event });
  },

  /** Customer service is shown, in place of a cancellation. */
  serviceShown(params: ContactSacParams): void {
    const event = serviceEvent(params);
    if (!event) return;
    const { name, ...details } = event;
    const { orderNumber: transaction_id = '' } = params;
    sendEvent(name, { screenName: `/${name}`, ...seen, ...details, transaction_id });
  },
  exchangeExplained: ({ showBanner }: ContactSacParams) => atService(showBanner, 'voltar_pedidos_faturados'),
  serviceLeft: ({ showBanner }: ContactSacParams) =>
    atService(showBanner, showBanner ? 'voltar_pedidos_faturado' : 'voltar_pedidos_mktplace'),
};
