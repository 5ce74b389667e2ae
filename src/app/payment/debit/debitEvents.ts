import type { ExceedingPaymentInfo } from '~/app/benefits';
import { ANALYTICS_STRINGS, sendEvent } from '~/app/core/analytics';

const { COMMON, CHECKOUT } = ANALYTICS_STRINGS.BENVIRA;
const { EVENT_CATEGORY: eventCategory, PAYMENT, TOAST, VALIDATE_PAYMENT, VALIDATE_TOKEN } = CHECKOUT.DEBIT;
const { SCREEN_NAME_DELIVERY, SCREEN_NAME_PAYMENT, SCREEN_NAME_VALIDATION_TOKEN } = COMMON;

const send = (name: string, screenName: string, eventAction: string, eventLabel: string) =>
  sendEvent(name, { screenName, eventCategory, eventAction, eventLabel });

const shown = (screenName: string, eventAction: string, eventLabel: string) =>
  send(COMMON.EVENT_NAME_NON_INTERACTION, screenName, eventAction, eventLabel);
const clicked = (screenName: string, eventLabel: string) =>
  send(COMMON.EVENT_NAME_INTERACTION, screenName, COMMON.EVENT_ACTION_CLICKED, eventLabel);

/** Why payroll debit can't be used, by what the back end's message says. */
const reasons = [
  ['Desconto de Laboratório', 'alerta_erro_desc_lab'],
  ['lojas parceiras', 'alerta_erro_parceiros'],
  ['cupom de desconto', 'alerta_erro_cupom_desc'],
] as const;

/** What analytics hears of a purchase that the customer's payroll pays. */
export const debitEvents = {
  refusalShown(message: string): void {
    const label = reasons.find(([text]) => message.includes(text))?.[1];
    if (label) shown(SCREEN_NAME_PAYMENT, PAYMENT.EVENT_ACTION.UNAVAILABLE_MSG, label);
  },
  /** The customer reads that something remains to be paid in another way. */
  restShown({ isExceeding }: Pick<ExceedingPaymentInfo, 'isExceeding'>): void {
    const { EXCEEDING_VALUE, EXCEEDING_DELIVERY } = PAYMENT.EVENT_LABEL;
    const label = isExceeding ? EXCEEDING_VALUE : EXCEEDING_DELIVERY;
    shown(SCREEN_NAME_PAYMENT, PAYMENT.EVENT_ACTION.EXCEEDING_MSG, label);
  },
  validationAsked: () => clicked(SCREEN_NAME_DELIVERY, VALIDATE_PAYMENT.EVENT_LABEL),
  validationOpened(): void {
    const screenName = SCREEN_NAME_VALIDATION_TOKEN;
    sendEvent(COMMON.EVENT_NAME_VIEW, { screenName });
  },
  tokenAccepted: () => shown(SCREEN_NAME_VALIDATION_TOKEN, TOAST.EVENT_ACTION, TOAST.EVENT_LABEL_SUCCESS),
  tokenRefused: () => shown(SCREEN_NAME_VALIDATION_TOKEN, TOAST.EVENT_ACTION, TOAST.EVENT_LABEL_ERROR),
  tokenSent: () => clicked(SCREEN_NAME_VALIDATION_TOKEN, VALIDATE_TOKEN.EVENT_LABEL),
};
