/** The local web pages by their key. */
const commonHelp = {
  terms: 'terms_and_privacy_calmiquor.html',
  howToBuy: 'how_to_buy_calmiquor.html',
  exchange: 'exchange_return_calmiquor.html',
  freightAndDelivery: 'freight_and_delivery_calmiquor.html',
  installment: 'installments_calmiquor.html',
  buyAndPickUp: 'buy_and_pick_up_calmiquor.html',
  refund: 'refund_calmitov.html',
  pbm: 'pbm_calmiquor.html',
  zivo: 'zivo_calmiquor.html',
  reminder: 'reminder_calmiquor.html',
  zoltLandingPage: 'zolt_lp_calmiquor.html',
  privacyPolicy: 'privacy_policy.html',
  privacyPolicyV2: 'privacy_policy_v2.html',
  benvira: undefined as string | undefined,
  lorbe_politic_terms: 'lorbe_schedule_politics_term.html',
};

export type HelpPageKey = keyof typeof commonHelp;

export interface Htmls {
  help: typeof commonHelp;
}

export const commonHtmls: Htmls = { help: commonHelp };

export const calmiquorHtmls: Htmls = {
  help: { ...commonHelp, refund: 'refund_calmiquor.html', benvira: 'benvira_faq_calmiquor.html' },
};

export const calmitovHtmls: Htmls = {
  help: {
    ...commonHelp,
    terms: 'terms_and_privacy_calmitov.html',
    howToBuy: 'how_to_buy_calmitov.html',
    exchange: 'exchange_return_calmitov.html',
    freightAndDelivery: 'freight_and_delivery_calmitov.html',
    installment: 'installments_calmitov.html',
    buyAndPickUp: 'buy_and_pick_up_calmitov.html',
    pbm: 'pbm_calmitov.html',
    zivo: 'zivo_calmitov.html',
    reminder: 'reminder_calmitov.html',
    zoltLandingPage: 'zolt_lp_calmitov.html',
    benvira: 'benvira_faq_calmitov.html',
  },
};
