import type { LocationPermission } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { LocationProvider, offerLocationSettings } from '~/app/core/location';
import { captureException } from '~/app/core/logging';

export class LocationPermissionImpl implements LocationPermission {
  private readonly locationProvider = Container.get(LocationProvider);

  isEnabled(): Promise<boolean> {
    return this.locationProvider.checkPermission();
  }

  enableLocation(): void {
    this.ask().catch(captureException);
  }

  private async ask(): Promise<void> {
    const answer = await this.locationProvider.requestTypePermissions();
    if (answer === 'blocked') offerLocationSettings();
  }
}
