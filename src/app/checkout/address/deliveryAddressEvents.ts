import { ANALYTICS_STRINGS, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';

const clicked = { eventAction: 'clicou' };

function addressWanted(eventLabel: string, level?: PriorityLevelEvent): void {
  const event = {
    screenName: '/funil_compra/entrega',
    eventCategory: 'funil_compra',
    ...clicked,
    eventLabel,
  };
  sendEvent('funil_compra_adicionar_endereco', event, level);
}

/** What analytics hears of the choice where an order goes. */
export const deliveryAddressEvents = {
  changeWanted(): void {
    const event = { eventCategory: 'dado_usuario', ...clicked, eventLabel: 'clicou_editar' };
    sendEvent('editar_endereco_checkout', event);
  },

  newWanted: () => addressWanted('adicionar_endereco'),
  newBillingWanted: () => addressWanted('adicionar-endereco', PriorityLevelEvent.LEVEL_4),

  /** The customer has said what becomes of an address that doesn't fit the place. */
  questionAnswered(eventLabel: string): void {
    sendEvent(ANALYTICS_STRINGS.GLOBAL_ADDRESS.EVENT, {
      screenName: '/opcoes_entrega/checkout/detalhes',
      eventCategory: 'opcoes_entrega_checkout',
      ...clicked,
      eventLabel,
    });
  },
};
