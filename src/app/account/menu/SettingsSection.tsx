import { useEffect, useState } from 'react';
import { SwitchCell } from '~/app/components/cell';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { LocationProvider } from '~/app/core/location';
import { PushNotificationService } from '~/app/core/push';
import { Localized } from '~/app/core/texts';
import { showSettingsAlert } from '~/app/core/validation';
import { onReturnToApp } from '~/platform/appState';
import { menuEvents } from './menuEvents';

type Permission = 'notifications' | 'location';

async function readPermissions() {
  const location = await Container.get(LocationProvider).checkPermission();
  return { location, notifications: await Container.get(PushNotificationService).checkPermission() };
}

async function askForNotifications(): Promise<void> {
  const { general, userPermissions } = Localized.strings;
  await Container.get(PushNotificationService)
    .requestPermission()
    .catch(() => false);
  showSettingsAlert(userPermissions.notifications.activate, general.activate);
}

async function askForLocation(): Promise<void> {
  const { general, userPermissions } = Localized.strings;
  const answer = await Container.get(LocationProvider).requestTypePermissions();
  if (answer === 'blocked') showSettingsAlert(userPermissions.location.activate, general.activate);
}

/** Switches that show what the phone allows the app; only its settings can take a permission back. */
export function SettingsSection() {
  const [allowed, setAllowed] = useState({ notifications: false, location: false });
  const { automationTestId, general, moreMenu, userPermissions } = Localized.strings;

  useEffect(() => {
    const read = () => void readPermissions().then(setAllowed);
    read();
    return onReturnToApp(read);
  }, []);

  const change = async (permission: Permission, value: boolean) => {
    if (permission === 'notifications') menuEvents.notificationsSwitched(value);
    else menuEvents.locationSwitched();
    if (!value) {
      showSettingsAlert(userPermissions[permission].deactivate, general.deactivate);
      return;
    }
    await (permission === 'notifications' ? askForNotifications() : askForLocation());
    setAllowed(await readPermissions());
  };
  return (['notifications', 'location'] as const).map(id => {
    const activated = allowed[id];
    const label = moreMenu.settings[id];
    return (
      <SwitchCell
        key={id}
        id={id}
        title={label}
        value={activated}
        onSwitchChange={(permission, value) => void change(permission, value)}
        {...addTestId(automationTestId.moreMenuPage.switchOption({ label, activated }))}
      />
    );
  });
}
