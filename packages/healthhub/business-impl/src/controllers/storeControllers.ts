import { CustomerError } from '@zq-bc/ports';
import type {
  AddressMapController,
  HealthHubStore,
  NewAppointmentStoreSelectionController,
  StoreRegionOption,
  StoreSearch,
  TimeSchedule,
} from '../../contracts';
import type { ScheduleStoresInput } from '../../endpoints.generated';
import { AppointmentStepController } from './AppointmentStepController';
import { orSorry } from './orSorry';

/** Step four: in which store, and at which hours. */
export class NewAppointmentStoreSelectionControllerImpl
  extends AppointmentStepController
  implements NewAppointmentStoreSelectionController
{
  getStores(search: StoreSearch): Promise<HealthHubStore[]> {
    const { service, scheduleDate } = this.getSavedAppointment();
    const ask = async () => {
      const filter = { date: scheduleDate?.date, serviceId: service?.id, ...(await this.findPlace(search)) };
      return this.stores.getStores(filter);
    };
    return orSorry(ask());
  }

  getStoresStates(): Promise<StoreRegionOption[]> {
    return orSorry(this.stores.getStoresStates(this.serviceId));
  }

  getStoresCities(state: string): Promise<StoreRegionOption[]> {
    return orSorry(this.stores.getStoresCities(this.serviceId, state));
  }

  getStoresDistricts(state: string, city: string): Promise<StoreRegionOption[]> {
    return orSorry(this.stores.getStoresDistricts(this.serviceId, state, city));
  }

  getScheduleStoreSelection(storeId: string): Promise<TimeSchedule[]> {
    const { appointmentQuantity: multi, scheduleDate } = this.getSavedAppointment();
    const period = { storeId, serviceId: this.serviceId, multi, date: scheduleDate?.date };
    return orSorry(this.container.inject('SchedulesRepository').getSchedules(period));
  }

  onProceed(store: HealthHubStore, hours: readonly TimeSchedule[]): void {
    this.appointment.save({ store, hours });
    this.navigator.navigate('healthhub/new-appointment-personal-data');
  }

  private get stores() {
    return this.container.inject('StoreSearchRepository');
  }

  private async findPlace({ method, text }: StoreSearch): Promise<ScheduleStoresInput> {
    if (method === 'search') return { textStore: text };
    if (method === 'registeredAddress') {
      const address = await this.container.inject('AddressRepository').getDefaultAddress();
      return { userCep: address?.zipCode ?? '' };
    }
    if (method === 'recent') {
      const { id } = await this.container.inject('UserRepository').getCurrentUser();
      return { mainID: id };
    }
    const position = this.container.inject('Locations').getCurrentPosition();
    const { latitude: lat, longitude: lon } = await position.catch(cause => {
      throw new CustomerError('Ative a localização para ver as lojas mais perto de você.', { cause });
    });
    return { lat, lon };
  }
}

/** Stores on the map, to choose one or to see where it is. */
export class AddressMapControllerImpl extends AppointmentStepController implements AddressMapController {
  goToMap(storeSelected: HealthHubStore, stores?: readonly HealthHubStore[]): void {
    this.navigator.navigate('healthhub/address-map', { storeSelected, stores });
  }

  goToPrevius(selectedOnMapStoreId: string): void {
    this.navigator.navigate('healthhub/appointment-details', { selectedOnMapStoreId });
  }
}
