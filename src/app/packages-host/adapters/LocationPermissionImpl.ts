import type { LocationPermission } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { LocationProvider } from '~/app/core/location';
import { captureException } from '~/app/core/logging';
import { Localized } from '~/app/core/texts';
import { showSettingsAlert } from '~/app/core/validation';

export class LocationPermissionImpl implements LocationPermission {
  private readonly locationProvider = Container.get(LocationProvider);

  isEnabled(): Promise<boolean> {
    return this.locationProvider.checkPermission();
  }

  enableLocation(): void {
    this.ask().catch(captureException);
  }

  /** Phones ask only once or twice; after that their settings alone can help. */
  private async ask(): Promise<void> {
    const answer = await this.locationProvider.requestTypePermissions();
    if (answer === 'blocked')
      showSettingsAlert(Localized.strings.storesList.noGps, Localized.strings.stores.openSettings);
  }
}
