import { Linking } from 'react-native';

/** Opens the app's page in the phone's store, when there is a link to it. */
export function openStoreLink(link: string): void {
  if (link) Linking.openURL(link).catch(error => console.warn('The store could not be opened', error));
}
