import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';

const { BACK_NOTFOUND_CLICK, NAVIGATION, OPEN_SCREEN } = ANALYTICS_STRINGS.MORE.STORES.TABLOID;
const send = (name: string) => Container.get(AnalyticsService).sendEvent(name);

/** What analytics hears of the offers flyer. */
export const flyerEvents = {
  opened: () => send(OPEN_SCREEN),
  /** The customer leaves a page that has found no flyer. */
  leftWithout: () => send(BACK_NOTFOUND_CLICK),
  turnedBack: () => send(NAVIGATION.PREVIOUS_PAGE),
  turnedOn: () => send(NAVIGATION.NEXT_PAGE),
  zoomedIn: () => send(NAVIGATION.ZOOM_IN),
  zoomedOut: () => send(NAVIGATION.ZOOM_OUT),
};
