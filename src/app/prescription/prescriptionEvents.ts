import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';

const { PRESCRIPTION } = ANALYTICS_STRINGS;

const send = (name: string) => Container.get(AnalyticsService).sendEvent(name);

/** What analytics hears when somebody buys a medicine that needs a prescription. */
export const prescriptionEvents = {
  pickUpChosen: () => send(PRESCRIPTION.BUY_AND_PICK_UP),
  deliveryChosen: () => send(PRESCRIPTION.DELIVERY),
};
