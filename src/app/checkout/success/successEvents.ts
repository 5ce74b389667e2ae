import { ANALYTICS_STRINGS, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';
import { ZoltOneClickType } from '~/app/loyalty';

const { BENVIRA, CHECKOUT } = ANALYTICS_STRINGS;
const { CONTENTS, FUNNEL_SUCCESS_CATEGORY, FUNNEL_SUCCESS_NAME, SCREEN_VIEW, SELECT_CONTENT } =
  BENVIRA.CHECKOUT.SUCCESS;
const screenName = '/funil_compra/sucesso';

const invitations: Partial<Record<number, string>> = {
  [ZoltOneClickType.RECEIVED]: 'zolt_oneClick_sucesso_ver_status',
  [ZoltOneClickType.ERROR]: 'zolt_oneClick_sucesso_negado',
};

/** What analytics hears of customers whose order stands. */
export const successEvents = {
  ordersOpened: () => sendEvent(CHECKOUT.SUCCESS.ORDERS_CLICK),
  billetOpened: () => sendEvent(CHECKOUT.SUCCESS.DOWNLOAD_BILLET_CLICK),
  pixCopied(): void {
    const event = { eventCategory: 'pagamento', eventAction: 'clicou', eventLabel: 'copiar_codigo_pix' };
    sendEvent('copiar_codigo_pix', { screenName, ...event }, PriorityLevelEvent.LEVEL_2);
  },

  /** The benefit that made the order cheaper is on show. */
  benefitShown: () =>
    sendEvent(SCREEN_VIEW, { screen_name: FUNNEL_SUCCESS_NAME, screen_category: FUNNEL_SUCCESS_CATEGORY }),
  benefitOpened: () => sendEvent(SELECT_CONTENT, { screen_name: FUNNEL_SUCCESS_NAME, ...CONTENTS }),

  /** The customer wants to join the loyalty programme, where an earlier wish may stand at `statusOneClick`. */
  programmeOpened(statusOneClick?: number | null): void {
    const event = { eventCategory: 'fidelizacao', eventAction: 'clicou', eventLabel: 'participar_programa' };
    const name = (statusOneClick && invitations[statusOneClick]) || 'visualizar_cadastrar_zolt';
    sendEvent(name, { screenName, ...event }, PriorityLevelEvent.LEVEL_ZOLT);
  },
};
