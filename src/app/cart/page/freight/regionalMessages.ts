import { FlashMessageDuration, showError } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';

const look = { messageDuration: FlashMessageDuration.Long, offsetHeight: 1 };

/** The customer can't go on before what the region can't get has left the cart. */
export const showRemoveUnavailableMessage = () =>
  showError(Localized.strings.accessAvailability.removeUnavailableProduct, look);

export const showUnavailableDeliveryMessage = () =>
  showError(Localized.strings.accessAvailability.unavailableDelivery, look);
