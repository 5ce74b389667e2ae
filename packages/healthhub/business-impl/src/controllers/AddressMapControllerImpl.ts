import type { DIContainerImpl } from '@zq-bc/ports';
import type { AddressMapController, HealthHubStore } from '../../contracts';

/** Stores on the map, to choose one or to see where it is. */
export class AddressMapControllerImpl implements AddressMapController {
  private opened: { storeSelected?: HealthHubStore; stores: readonly HealthHubStore[] } = { stores: [] };

  constructor(private readonly container: DIContainerImpl) {}

  goToMap(storeSelected: HealthHubStore, stores?: readonly HealthHubStore[]): void {
    this.opened = { storeSelected, stores: stores ?? [storeSelected] };
    this.container.inject('Navigator').navigate('healthhub/address-map', { storeSelected, stores });
  }

  goToPrevius(selectedOnMapStoreId: string): void {
    this.container.inject('Navigator').navigate('healthhub/appointment-details', { selectedOnMapStoreId });
  }

  getStoresArray(): readonly HealthHubStore[] {
    return this.opened.stores;
  }

  getSelectedStore(): HealthHubStore | undefined {
    return this.opened.storeSelected;
  }

  getServiceName(): string {
    return this.container.inject('AppointmentRepository').getSavedAppointment().get('serviceName') ?? '';
  }
}
