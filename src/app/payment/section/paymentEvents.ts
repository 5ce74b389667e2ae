import { BenviraProvider } from '~/app/benefits';
import { ANALYTICS_STRINGS, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { PaymentOptionsId } from '../PaymentOptionsId';

const { COMMON, CHECKOUT } = ANALYTICS_STRINGS.BENVIRA;

const labels: Record<string, string> = {
  [PaymentOptionsId.Boleto]: 'boleto_bancario',
  [PaymentOptionsId.CreditCard]: 'cartao_de_credito',
  [PaymentOptionsId.Pix]: 'pix',
  [PaymentOptionsId.QuorCalmitovBenvira]: 'debito_em_folha',
};

/** What analytics hears of the ways of payment. The secondary one pays what payroll debit leaves. */
export const paymentEvents = {
  chosen(eventLabel: string): void {
    const choice = { eventCategory: 'pagamento', eventAction: 'selecionou', eventLabel };
    const event = { screenName: '/funil_compra/pagamento', ...choice };
    sendEvent('funil_compra_selecionar_pagamento', event, PriorityLevelEvent.LEVEL_2);
  },
  /** The customer's payroll could pay, or pays a part. */
  shownBesideDebit(isSecondary: boolean): void {
    const screenName = isSecondary ? COMMON.SCREEN_NAME_PAYMENT : COMMON.SCREEN_NAME_DELIVERY;
    sendEvent(COMMON.EVENT_NAME_VIEW, { screenName });
  },
  chosenBesideDebit(id: string, isSecondary: boolean): void {
    const benefits = Container.get(BenviraProvider);
    if (!isSecondary && id === benefits.state.lastAnalyticsPaymentOptionSent) return;
    const { EVENT_CATEGORY, PAYMENT, PRIMARY_PAYMENT } = CHECKOUT.DEBIT;
    sendEvent(COMMON.EVENT_NAME_INTERACTION, {
      screenName: isSecondary ? COMMON.SCREEN_NAME_PAYMENT : COMMON.SCREEN_NAME_DELIVERY,
      eventCategory: isSecondary ? EVENT_CATEGORY : PRIMARY_PAYMENT.EVENT_CATEGORY,
      eventAction: isSecondary ? PAYMENT.EVENT_ACTION.EXCEEDING : PRIMARY_PAYMENT.EVENT_ACTION,
      eventLabel: labels[id],
    });
    if (!isSecondary) benefits.analyticsPaymentOptionSent(id);
  },
};
