import { FlashMessageLayoutType, FlashMessageService, FlashMessageType } from '~/app/core/messages';

export const showAddressSuccess = (message: string): void =>
  FlashMessageService.show({
    type: FlashMessageType.Success,
    message,
    icon: 'icon.custom.storeDetail.checked',
    typeOfLayout: FlashMessageLayoutType.MODERN,
  });
