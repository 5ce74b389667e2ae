import type { LocationPermission } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { LocationProvider } from '~/app/core/location';

export class LocationPermissionImpl implements LocationPermission {
  private readonly locationProvider = Container.get(LocationProvider);

  isEnabled(): Promise<boolean> {
    return this.locationProvider.checkPermission();
  }

  enableLocation(): void {
    void this.locationProvider.requestPermission();
  }
}
