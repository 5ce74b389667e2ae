import {
  FlashMessageDuration,
  FlashMessageLayoutType,
  FlashMessageService,
  type FlashMessageType,
} from '~/app/core/messages';

export interface Notice {
  Message: string;
  Icon: string;
}

/** Tells how a change of a subscription went. `isOpening` lets the page that has just been opened tell it. */
export const showNotice = (
  type: FlashMessageType,
  { Message, Icon }: Notice,
  isOpening = false,
  offsetHeight = 0,
): void =>
  FlashMessageService.show(
    {
      type,
      message: Message,
      icon: Icon,
      typeOfLayout: FlashMessageLayoutType.MODERN,
      messageDuration: FlashMessageDuration.Long,
      offsetHeight,
    },
    isOpening,
  );
