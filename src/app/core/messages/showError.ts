import { FlashMessageService } from './FlashMessageService';
import { type FlashMessageParams, FlashMessageType } from './flashMessage';

/** Says what went wrong, until the customer has closed it. */
export const showError = (message?: string, look: Omit<FlashMessageParams, 'type' | 'message'> = {}): void =>
  FlashMessageService.show({ type: FlashMessageType.Error, message, ...look });
