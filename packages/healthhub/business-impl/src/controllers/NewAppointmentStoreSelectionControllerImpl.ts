import { CustomerError, type DIContainerImpl } from '@zq-bc/ports';
import {
  type CardOption,
  getHoursAvailableToSchedule,
  type HealthHubStore,
  type NewAppointmentStoreSelectionController,
  type NewAppointmentStoreSelectionState,
  noneFound,
  type SavedAppointmentInfo,
  type StoreRegionOption,
  type TimeSchedule,
} from '../../contracts';
import { AppointmentStepController } from './AppointmentStepController';

type State = NewAppointmentStoreSelectionState;

const noLists = {
  storeSearchresults: [],
  storeSelectionResults: [],
  storesStatesResults: [],
  storesCitiesResults: [],
  storesDistrictsResults: [],
};

const cardOptions: readonly CardOption[] = [
  { method: 'registeredAddress', label: 'Endereço cadastrado', iconName: 'zqicon-map-variant' },
  { method: 'geoLocation', label: 'Minha localização', iconName: 'zqicon-location' },
  { method: 'search', label: 'Buscar loja', iconName: 'zqicon-search' },
  { method: 'recent', label: 'Lojas recentes', iconName: 'zqicon-star-outline' },
];

/** Step four: in which store, and at which hours. */
export class NewAppointmentStoreSelectionControllerImpl
  extends AppointmentStepController<State>
  implements NewAppointmentStoreSelectionController
{
  private readonly subscriptions = new Map<number, () => void>();
  private lastSubscription = 0;

  constructor(container: DIContainerImpl) {
    super(container, { ...noLists, loading: 'idle', errorMessage: '', successMessage: '' });
  }

  getSavedAppointmentInfo(): SavedAppointmentInfo {
    const saved = this.getSavedAppointment();
    return {
      serviceName: this.getServiceName(),
      serviceId: saved.get('serviceId') ?? '',
      scheduleDate: saved.get('scheduleDate')?.date ?? '',
      dateFormated: saved.get('scheduleDate')?.dateFormat ?? '',
      multiSchedules: saved.get('appointmentQuantity') ?? 1,
    };
  }

  getCardOptions(): readonly CardOption[] {
    return cardOptions;
  }

  getStoresByRegisteredAddress(date: string, serviceId: string): Promise<readonly HealthHubStore[]> {
    const find = async () => {
      const { zipCode } = await this.getUserInfo();
      const stores = await this.stores.getStoresByRegisteredAddress(date, serviceId, zipCode);
      // Nobody should read that no store does the service when there is only no address.
      if (!zipCode && stores.length === 0)
        throw new CustomerError('Você não possui um endereço cadastrado. Escolha outra forma de busca.');
      return stores;
    };
    return this.list('storeSearchresults', find());
  }

  getStoresByGeoLocation(date: string, serviceId: string): Promise<readonly HealthHubStore[]> {
    const find = async () => {
      const { latitude, longitude } = await this.getCurrentPosition();
      return this.stores.getStoresByGeoLocation(date, serviceId, latitude, longitude);
    };
    return this.list('storeSearchresults', find());
  }

  getStoresBySearch(date: string, serviceId: string, address: string): Promise<readonly HealthHubStore[]> {
    return this.list('storeSearchresults', this.stores.getStoresBySearch(date, serviceId, address));
  }

  getStoresByMostRecent(date: string, serviceId: string): Promise<readonly HealthHubStore[]> {
    const find = async () => this.stores.getStoresByMostRecent(date, serviceId, await this.getUserId());
    return this.list('storeSearchresults', find());
  }

  getStoresStates(serviceId: string): Promise<readonly StoreRegionOption[]> {
    return this.list('storesStatesResults', this.stores.getStoresStates(serviceId));
  }

  getStoresCities(serviceId: string, state: string): Promise<readonly StoreRegionOption[]> {
    return this.list('storesCitiesResults', this.stores.getStoresCities(serviceId, state));
  }

  getStoresDistricts(serviceId: string, state: string, city: string): Promise<readonly StoreRegionOption[]> {
    return this.list('storesDistrictsResults', this.stores.getStoresDistricts(serviceId, state, city));
  }

  getScheduleStoreSelection(
    storeId: string,
    serviceId: string,
    quantity: number,
    date: string,
  ): Promise<readonly TimeSchedule[]> {
    const find = async () => {
      const schedules = this.container.inject('SchedulesRepository');
      const days = await schedules.getSchedules(storeId, serviceId, quantity, date);
      return getHoursAvailableToSchedule(days, date);
    };
    return this.list('storeSelectionResults', find());
  }

  clearStoresStates(): void {
    this.clear(['storesStatesResults']);
  }

  clearStoresCities(): void {
    this.clear(['storesStatesResults', 'storesCitiesResults']);
  }

  clearSelectedData(): void {
    this.clear(['storesStatesResults']);
  }

  setStoreSelection(store: HealthHubStore): void {
    void this.container.inject('NewAppointmentStoreSelectionRepository').setStoreSelection(store);
  }

  onProceed(store: HealthHubStore, hours: readonly TimeSchedule[]): void {
    void this.appointment.setStore(store);
    void this.appointment.setValue('hours', hours);
    this.navigator.navigate('healthhub/new-appointment-personal-data');
  }

  getCurrentPosition(): Promise<{ latitude: number; longitude: number }> {
    const position = this.container.inject('Locations').getCurrentPosition();
    return position.catch(cause => {
      throw new CustomerError(noneFound.position, { cause });
    });
  }

  async getUserId(): Promise<number> {
    const { id } = await this.container.inject('UserRepository').getCurrentUser();
    return Number(id);
  }

  async getUserInfo(): Promise<{ zipCode: string; street: string }> {
    const address = await this.container.inject('AddressRepository').getDefaultAddress();
    return { zipCode: address?.zipCode ?? '', street: address?.street ?? '' };
  }

  cancelStoreSelection(): void {
    this.cancelAppointment();
  }

  subscribeToStoreUpdates(observer: (state: State) => void): number {
    this.lastSubscription += 1;
    this.subscriptions.set(this.lastSubscription, this.subscribe(observer));
    return this.lastSubscription;
  }

  unsubscribeToStoreUpdates(number: number): void {
    this.subscriptions.get(number)?.();
    this.subscriptions.delete(number);
  }

  protected override toLoading(isLoading: boolean): State['loading'] {
    return isLoading ? 'loading' : 'idle';
  }

  private get stores() {
    return this.container.inject('StoreSearchRepository');
  }

  private list<Name extends keyof typeof noLists>(
    name: Name,
    asked: Promise<State[Name]>,
  ): Promise<State[Name]> {
    return this.publish(name, asked, found => ({
      [name]: found,
      successMessage: found.length === 0 ? noneFound[name] : '',
    }));
  }

  private clear(kept: (keyof typeof noLists)[]): void {
    const state = this.getState();
    this.tell(false, { ...noLists, ...Object.fromEntries(kept.map(name => [name, state[name]])) });
  }
}
