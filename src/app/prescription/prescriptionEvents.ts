import { ANALYTICS_STRINGS, sendEvent } from '~/app/core/analytics';

const { PRESCRIPTION } = ANALYTICS_STRINGS;

/** What analytics hears when somebody buys a medicine that needs a prescription. */
export const prescriptionEvents = {
  pickUpChosen: () => sendEvent(PRESCRIPTION.BUY_AND_PICK_UP),
  deliveryChosen: () => sendEvent(PRESCRIPTION.DELIVERY),
};
