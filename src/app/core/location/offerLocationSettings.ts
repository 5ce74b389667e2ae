import { Localized } from '../texts';
import { showSettingsAlert } from '../validation';

/** Phones ask for the location only once or twice; after that their settings alone can help. */
export const offerLocationSettings = (): void =>
  showSettingsAlert(Localized.strings.storesList.noGps, Localized.strings.stores.openSettings);
