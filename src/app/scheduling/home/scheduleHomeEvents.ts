import { ANALYTICS_STRINGS, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';

const { BTN_VER_MAIS, CARD } = ANALYTICS_STRINGS.SCHEDULE.HOME_APP;

function clicked({ EVENT, EVENT_CATEGORY, EVENT_ACTION }: typeof CARD, eventLabel: string): void {
  const event = { eventCategory: EVENT_CATEGORY, eventAction: EVENT_ACTION, eventLabel };
  sendEvent(EVENT, event, PriorityLevelEvent.LEVEL_SCHEDULING);
}

/** What analytics hears of the services that the home page offers. */
export const scheduleHomeEvents = {
  cardPressed: (label: string) => clicked(CARD, label),
  allPressed: () => clicked(BTN_VER_MAIS, BTN_VER_MAIS.EVENT_LABEL),
};
