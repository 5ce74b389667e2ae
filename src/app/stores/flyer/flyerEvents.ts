import { ANALYTICS_STRINGS, sendEvent } from '~/app/core/analytics';

const { BACK_NOTFOUND_CLICK, NAVIGATION, OPEN_SCREEN } = ANALYTICS_STRINGS.MORE.STORES.TABLOID;

/** What analytics hears of the offers flyer. */
export const flyerEvents = {
  opened: () => sendEvent(OPEN_SCREEN),
  /** The customer leaves a page that has found no flyer. */
  leftWithout: () => sendEvent(BACK_NOTFOUND_CLICK),
  turnedBack: () => sendEvent(NAVIGATION.PREVIOUS_PAGE),
  turnedOn: () => sendEvent(NAVIGATION.NEXT_PAGE),
  zoomedIn: () => sendEvent(NAVIGATION.ZOOM_IN),
  zoomedOut: () => sendEvent(NAVIGATION.ZOOM_OUT),
};
