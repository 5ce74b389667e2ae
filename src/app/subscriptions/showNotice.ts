import {
  FlashMessageDuration,
  FlashMessageLayoutType,
  FlashMessageService,
  type FlashMessageType,
} from '~/app/core/messages';

/** Tells how a change of a subscription went. */
export const showNotice = (
  type: FlashMessageType,
  { Message, Icon }: { Message: string; Icon: string },
): void =>
  FlashMessageService.show({
    type,
    message: Message,
    icon: Icon,
    typeOfLayout: FlashMessageLayoutType.MODERN,
    messageDuration: FlashMessageDuration.Long,
    offsetHeight: 0,
  });
