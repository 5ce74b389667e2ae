import { FlashMessageService } from './FlashMessageService';
import { type FlashMessageParams, FlashMessageType } from './flashMessage';

/** Says what went wrong, until the customer has closed it. With `delayed` the page says it that is just being opened. */
export const showError = (
  message?: string,
  look: Omit<FlashMessageParams, 'type' | 'message'> = {},
  ...when: [delayed?: boolean]
): void => FlashMessageService.show({ type: FlashMessageType.Error, message, ...look }, ...when);
