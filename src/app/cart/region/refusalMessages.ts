import { FlashMessageDuration, type FlashMessageParams, showError } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import { freightEvents } from '../freightEvents';

function showRefusal(message: string, options?: FlashMessageParams): void {
  const messageDuration = FlashMessageDuration.Long;
  showError(message, { messageDuration, ...options });
}

/** The customer's region can't have that many. */
export function showProductUnavailableQuantityMessage(
  options?: FlashMessageParams,
  { screenName }: { screenName?: string } = {},
): void {
  const { unavailableQuantity } = Localized.strings.accessAvailability;
  showRefusal(unavailableQuantity, options);
  freightEvents.quantityRefused(unavailableQuantity, screenName);
}

/** The customer's region can't have more than the cart already holds. */
export function showProductUnavailableQuantityInCartMessage(options?: FlashMessageParams): void {
  const { unavailableQuantityAlreadyInCart } = Localized.strings.accessAvailability;
  showRefusal(unavailableQuantityAlreadyInCart, options);
  freightEvents.quantityInCartRefused(unavailableQuantityAlreadyInCart);
}
