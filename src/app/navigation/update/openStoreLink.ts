import { openAddress } from '@zq-bc/ports';

/** Opens the app's page in the phone's store, when there is a link to it. */
export function openStoreLink(link: string): void {
  if (link) openAddress(link);
}
