import { Container } from '~/app/core/container';
import { FlashMessageDuration, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { PushNotificationService } from '~/app/core/push';
import { Localized } from '~/app/core/texts';

/** Says that the customer will hear of their orders, if the phone lets notices through. */
export async function thankForNotifications(): Promise<void> {
  if (!(await Container.get(PushNotificationService).checkPermission())) return;
  FlashMessageService.show({
    type: FlashMessageType.Success,
    message: Localized.strings.orderDetail.notificationRequestModal.enabled,
    messageDuration: FlashMessageDuration.Long,
  });
}
