import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import {
  FlashMessageDuration,
  type FlashMessageParams,
  FlashMessageService,
  FlashMessageType,
} from '~/app/core/messages';
import { Localized } from '~/app/core/texts';

const events = ANALYTICS_STRINGS.ACCESS_AVAILABILITY;

function refuse(message: string, event: string, screenName?: string, options?: FlashMessageParams): void {
  const messageDuration = FlashMessageDuration.Long;
  FlashMessageService.show({ message, type: FlashMessageType.Error, messageDuration, ...options });
  Container.get(AnalyticsService).sendEvent(event, {
    screenName,
    eventCategory: 'access_availability',
    eventAction: 'exibiu',
    eventLabel: message,
  });
}

/** The customer's region can't have that many. */
export const showProductUnavailableQuantityMessage = (
  options?: FlashMessageParams,
  { screenName }: { screenName?: string } = {},
): void =>
  refuse(
    Localized.strings.accessAvailability.unavailableQuantity,
    events.PRODUCT_UNAVAILABLE_QUANTITY_MESSAGE_SHOW,
    screenName,
    options,
  );

/** The customer's region can't have more than the cart already holds. */
export const showProductUnavailableQuantityInCartMessage = (options?: FlashMessageParams): void =>
  refuse(
    Localized.strings.accessAvailability.unavailableQuantityAlreadyInCart,
    events.CART_UNAVAILABLE_QUANTITY_MESSAGE_SHOW,
    '/produto',
    options,
  );
