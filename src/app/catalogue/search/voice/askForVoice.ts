import { Platform } from 'react-native';
import { showError } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import { openAppSettings } from '~/app/core/validation';
import {
  checkSpeechPermissions,
  type PermissionAnswer,
  requestMicrophone,
  requestRecognition,
} from '~/platform/speech';

const isOff = (answer: PermissionAnswer) => answer === 'blocked' || answer === 'unavailable';

/** Says what voice search lacks, and leads to the phone's settings; a browser has none that the app could open. */
function handleDeniedPermission(what: 'microphone' | 'recognition'): void {
  const settings = {
    link: Localized.strings.components.scanner.settings,
    onLinkTap: () => openAppSettings(),
  };
  const message = `${Localized.strings.searchVoice.message} ${Localized.strings.catalogue.voice[what]}`;
  showError(message, Platform.OS === 'web' ? {} : settings);
}

/** iPhones and browsers let the app look before it asks. The last answer to each question decides. */
async function handlePermissionIOS(): Promise<boolean> {
  let { microphone, recognition } = await checkSpeechPermissions();
  if (isOff(microphone)) handleDeniedPermission('microphone');
  else if (recognition === 'blocked') handleDeniedPermission('recognition');
  if (microphone === 'denied') {
    microphone = await requestMicrophone();
    if (isOff(microphone)) handleDeniedPermission('microphone');
  }
  if (recognition === 'denied') {
    recognition = await requestRecognition();
    if (recognition === 'blocked') handleDeniedPermission('recognition');
  }
  return microphone === 'granted' && recognition === 'granted';
}

/** Android may be asked twice. */
async function handlePermissionAndroid(): Promise<boolean> {
  let microphone = await requestMicrophone();
  if (microphone === 'denied') microphone = await requestMicrophone();
  if (microphone === 'blocked') handleDeniedPermission('microphone');
  return microphone === 'granted';
}

/** Gets what voice search needs of the phone, and tells whether it may listen. */
export const askForVoice = (): Promise<boolean> =>
  Platform.OS === 'android' ? handlePermissionAndroid() : handlePermissionIOS();
