import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { PushNotificationService } from '~/app/core/push';
import { whenConfigured } from '~/app/core/startup';
import { onBackground } from '~/platform/push';

/** Phones run the app's code for messages and notice buttons while the app isn't in front, on Android without a screen. */
export function answerInBackground(): void {
  onBackground(async () => {
    await whenConfigured();
    // With their pages, features take over the notices that are their own.
    await import('./registry');
    return Container.get(PushNotificationService);
  }).catch(captureException);
}
