import { openAddress } from '@zq-bc/ports';
import { Platform } from 'react-native';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { PushNotificationUseCase } from '~/app/core/push';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { systemAlert } from '~/platform/systemAlert';

function removeAccount(): void {
  const user = Container.get(UserProvider);
  const isOpen = Navigation.watchTop();
  void user.removeAccount(async () => {
    await Container.get(PushNotificationUseCase).disassociateDevice();
    await user.logout(false, true);
    // Nothing on the page is of use to somebody without an account, and neither is what led to it.
    if (isOpen()) Navigation.popToRoot();
  });
}

function confirmAccountRemoval(): void {
  const { title, description, cancel } = Localized.strings.lgpd.removal;
  systemAlert(title, description, [
    { text: cancel, style: 'cancel' },
    { text: Localized.strings.general.ok, onPress: removeAccount },
  ]);
}

/** What the app's own web pages may ask of it. */
export function handlePageMessage(message: string): void {
  if (message === 'openBenviraStore') {
    const { androidStoreURL, iosStoreURL } = Localized.strings.benvira.app;
    openAddress(Platform.OS === 'android' ? androidStoreURL : iosStoreURL);
    return;
  }
  const [request, subject, ...rest] = message.split(';');
  if (!subject || rest.length > 0) return;
  if (request === 'openUrl') openAddress(subject);
  if (request === 'openPage' && subject === 'stores') {
    Navigation.showModal('StoreListPage', { isModal: true, showDisclaimer: false });
  }
  if (request === 'removeAccount' && subject === 'alert') confirmAccountRemoval();
}
