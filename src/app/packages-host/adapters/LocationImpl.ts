import type { Locations, Position } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { LocationProvider } from '~/app/core/location';

export class LocationImpl implements Locations {
  private readonly locationProvider = Container.get(LocationProvider);

  async getCurrentPosition(): Promise<Position> {
    const { location } = await this.locationProvider.getLocation(true);
    if (!location) throw new Error('The device gives no position');
    return { latitude: Number(location.latitude), longitude: Number(location.longitude) };
  }
}
