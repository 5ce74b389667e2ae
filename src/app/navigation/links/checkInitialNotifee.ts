import { openAdherence } from '~/app/packages-host/notifications/openAdherence';
import { type LocalNotification, onPress } from '~/platform/localNotifications';

const DELAY = 300;

/** The press that started the app is reported as soon as somebody listens. */
function findStartingNotification(): LocalNotification | undefined {
  let found: LocalNotification | undefined;
  const stop = onPress(({ notification }) => {
    found = notification;
  });
  stop();
  return found;
}

/** Opens the adherence programme when a press on one of its notifications started the app. */
export function checkInitialNotifee(): void {
  const component = String(findStartingNotification()?.data?.mainComponent ?? '');
  if (component.includes('adherence')) setTimeout(openAdherence, DELAY);
}
