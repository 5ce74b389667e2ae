import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { LocalNotifications, PushNotificationService } from '~/app/core/push';
import { Localized } from '~/app/core/texts';
import { showSettingsAlert } from '~/app/core/validation';

/** Asks for all that a reminder's notices need, and tells customers who refuse them. It ends whatever they answer. */
export async function withNotices(hasDoses: boolean): Promise<void> {
  const push = Container.get(PushNotificationService);
  const isPermitted = (await push.checkPermission()) || (await push.requestPermission().catch(() => false));
  if (!isPermitted) {
    const { form, general } = Localized.strings;
    await new Promise<void>(done => {
      showSettingsAlert(form.reminder.requestPermission, general.activate, done, done);
    });
  } else if (hasDoses) Container.get(LocalNotifications).askForExactTimes().catch(captureException);
}
