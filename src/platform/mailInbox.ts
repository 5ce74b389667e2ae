import { openAddress, openOutside } from '@zq-bc/ports';
import { openApplication, startActivityAsync } from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';
import { systemAlert } from './systemAlert';

/** Android's own mark for an app that opens beside the asking one, not on top of its pages. */
const IN_ITS_OWN_TASK = 0x10000000;

/**
 * Android knows the inboxes, and lets the customer choose where there are several. The library may miss the first call's
 * end, and refuses all others then.
 */
const openOnAndroid = () =>
  startActivityAsync('android.intent.action.MAIN', {
    category: 'android.intent.category.APP_EMAIL',
    flags: IN_ITS_OWN_TASK,
  }).catch(() => openApplication('com.google.android.gm'));

const apps = [
  { name: 'Mail', address: 'message:' },
  { name: 'Gmail', address: 'googlegmail:' },
  { name: 'Outlook', address: 'ms-outlook:' },
  { name: 'Yahoo Mail', address: 'ymail:' },
];

/** iPhones only tell whether an app is there that is asked for by name. */
async function openOnIphone(): Promise<void> {
  const installed = await Promise.all(apps.map(({ address }) => Linking.canOpenURL(address)));
  const [first, ...others] = apps.filter((_, index) => installed[index]);
  if (!first) return;
  if (others.length === 0) return openOutside(first.address);
  systemAlert('Escolha o seu e-mail', '', [
    ...[first, ...others].map(({ name, address }) => ({
      text: name,
      onPress: () => openAddress(address),
    })),
    { text: 'Cancelar', style: 'cancel' },
  ]);
}

/** Opens the inbox of the phone's mail app. */
export const openMailInbox = (): Promise<unknown> =>
  Platform.select<() => Promise<unknown>>({
    android: openOnAndroid,
    ios: openOnIphone,
    default: () => openOutside('mailto:'),
  })().catch(() => {});
