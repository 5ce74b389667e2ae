import { ANALYTICS_STRINGS, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';

const { DETAILS, EVENT_CLICK, MY_SUBSCRIPTION, NEED_HELP, SUBSCRIPTIONS_EVENT_CATEGORY, SUSPENSION_ERRORS } =
  ANALYTICS_STRINGS.SUBSCRIPTION;
const helpScreen = '/subscriptionHelp';

const pressInList = (eventLabel?: string) => ({
  screenName: '/minhas_assinaturas',
  eventCategory: SUBSCRIPTIONS_EVENT_CATEGORY,
  eventAction: 'clicou',
  eventLabel,
});

/** What analytics hears of the subscriptions that a customer has. */
export const subscriptionEvents = {
  listOpened: () => sendEvent(MY_SUBSCRIPTION.SCREEN_VIEW.EVENT_NAME, MY_SUBSCRIPTION.SCREEN_VIEW.PARAMS),
  detailsPressed: () =>
    sendEvent(EVENT_CLICK, pressInList('detalhes_assinaturas'), PriorityLevelEvent.LEVEL_5),

  /** The customer looks after what holds a subscription up. */
  failureReviewed: (error = '') => sendEvent(EVENT_CLICK, pressInList(SUSPENSION_ERRORS[error]?.EVENT_LABEL)),

  detailsOpened: () => sendEvent(DETAILS.SCREEN_VIEW.EVENT_NAME, DETAILS.SCREEN_VIEW.PARAMS),
  productsEdited: () =>
    sendEvent(DETAILS.PRODUCTS_EDIT_CLICK, {
      screenName: 'subscription-details',
      eventCategory: 'subscription',
      eventAction: 'clicou',
      eventLabel: 'editar_produtos',
    }),

  helpOpened: () => sendEvent(NEED_HELP.NEED_HELP_OPENED, { screenName: helpScreen }),
  cancellationPressed(): void {
    const { NAME, LABEL } = NEED_HELP.SUBSCRIPTION_CANCEL_CLICK;
    sendEvent(NAME, {
      screenName: helpScreen,
      eventCategory: NAME,
      eventAction: 'clicou',
      eventLabel: LABEL,
    });
  },
};
