import { ANALYTICS_STRINGS, sendEvent } from '~/app/core/analytics';
import { formatEventLabelName } from '~/app/core/format';

const { BENEFIT } = ANALYTICS_STRINGS.BENVIRA.CHECKOUT;
const screenName = BENEFIT.SCREEN_NAME;

const answer = (event: object, eventLabel?: string) =>
  sendEvent(BENEFIT.EVENT_NAME, { screenName, ...event, ...(eventLabel && { eventLabel }) });

type Company = string | null;

/** What analytics hears of the benefit card that would make a purchase cheapest. */
export const bestBenefitEvents = {
  /** It is offered without having been asked for. */
  offered: () => sendEvent(BENEFIT.SCREEN_VIEW, { screenName }),
  opened: () => answer(BENEFIT.SECTION),
  declined: () => answer(BENEFIT.BTN_CONTINUE),

  wanted: (company: Company) => answer(BENEFIT.BTN_ACTIVATE, `ativar_agora_${formatEventLabelName(company)}`),
  activated: (company: Company) => answer(BENEFIT.ACTIVATED, `sucesso_${formatEventLabelName(company)}`),
  failed: (company: Company) => answer(BENEFIT.ACTIVATE_ERROR, `erro_${formatEventLabelName(company)}`),
  successShown(company: Company): void {
    const name = BENEFIT.BENVIRA_BENEFIT_NAME(formatEventLabelName(company));
    sendEvent(BENEFIT.SELECT_CONTENT, { ...BENEFIT.BENEFIT_ACTIVATION_SUCCESS, ...name });
  },
};
