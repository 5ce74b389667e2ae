import { setStringAsync } from 'expo-clipboard';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';

/** Puts a text on the clipboard and says so. */
export async function copyText(text: string, message: string, offsetHeight?: number): Promise<void> {
  await setStringAsync(text);
  FlashMessageService.show({ type: FlashMessageType.Success, message, offsetHeight });
}
