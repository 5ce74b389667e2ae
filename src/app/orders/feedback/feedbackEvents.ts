import { sendEvent } from '~/app/core/analytics';

function report(name: 'avaliar_app' | 'nao_avaliar_app', eventLabel: string): void {
  sendEvent(name, {
    screenName: '/nss',
    eventCategory: 'nss',
    eventAction: 'clicou',
    eventLabel,
  });
}

/** What analytics hears of a customer who is asked for an opinion of the app. */
export const feedbackEvents = {
  sent: () => report('avaliar_app', 'enviar_avaliacao'),
  postponed: () => report('nao_avaliar_app', 'avaliar_depois'),
};
