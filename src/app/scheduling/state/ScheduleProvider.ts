import { openAddress } from '@zq-bc/ports';
import { AlreadyBookedError } from '@zq-bc-healthhub/business-impl/contracts';
import { mutateOrThrow, type QueryData, query } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { isOn } from '~/app/core/remote-config';
import { type Address, onOtherCustomer, openLogin } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { type BookingHooks, bookOnce, createBookingGuard } from './bookOnce';
import { leaveToDashboard } from './dashboardWays';
import type {
  MultiScheduleRequest,
  ScheduleAvailableDay,
  ScheduleBannerCard,
  ScheduleRegionOption,
  ScheduleRequest,
  ScheduleService,
  ScheduleServicesAnswer,
  ScheduleStoreFilter,
} from './records';
import { ScheduleLists } from './ScheduleLists';

type OnAnswer = BookingHooks['onSuccess'];
type OnError = BookingHooks['onError'];

interface SchedulePeriod {
  date: string;
  storeId: string;
  /** For how many people */
  multi: number;
  serviceId: string;
}

/** Bookings of health services in stores: what can be booked, where and when, and what the customer has booked. */
export class ScheduleProvider extends ScheduleLists {
  readonly guard = createBookingGuard();

  constructor() {
    super();
    // Whoever logs in again may choose another hour, and a booking in doubt is still theirs.
    onOtherCustomer(() => this.guard.forget());
  }

  get getScheduleStrings() {
    return Localized.strings.scheduleFlow;
  }

  async getServices(): Promise<ScheduleServicesAnswer | null> {
    const answer = await query('schedule-get-services', {}, { fetchPolicy: 'network-only' });
    const scheduleServices = answer.error ? null : answer.data;
    this.setState({ scheduleServices });
    return scheduleServices;
  }

  /** The services of one type, read first when none are held; nothing when there are none. */
  async filterServices(type: string): Promise<readonly ScheduleService[] | undefined> {
    const held =
      this.state.scheduleServices?.scheduleGetServices ?? (await this.getServices())?.scheduleGetServices;
    const found = held?.services.filter(service => service.type === type);
    return found?.length ? found : undefined;
  }

  /** The same of those that are held, however few; nothing while none are held. */
  async scheduleFilterServices(type: string): Promise<readonly ScheduleService[] | null | undefined> {
    const { scheduleServices } = this.state;
    const isEmptyAnswer = scheduleServices !== null && !scheduleServices.scheduleGetServices;
    const answer = isEmptyAnswer ? await this.getServices() : scheduleServices;
    const found = answer?.scheduleGetServices?.services.filter(service => service.type === type);
    const scheduleServicesFiltered = found ?? (isEmptyAnswer ? null : undefined);
    this.setState({ scheduleServicesFiltered });
    return scheduleServicesFiltered;
  }

  getMaxMulti(): Promise<number> {
    return this.load('maxMulti', 1, query('schedule-get-max-multi'), answer => answer.scheduleGetMaxMulti);
  }

  getMaxDaysToScheduleMulti(serviceId: string): Promise<QueryData<'schedule-get-max-days-to-schedule'>> {
    const asked = query('schedule-get-max-days-to-schedule', { serviceId }, { fetchPolicy: 'network-only' });
    return this.load('maxDaysToScheduleMulti', null, asked, answer => answer);
  }

  getFeatureFlagNeighborhoodSearch(): Promise<boolean> {
    return this.load(
      'featureFlagNeighborhood',
      false,
      query('schedule-get-feature-flag-neighborhood-search', {}, { fetchPolicy: 'network-only' }),
      answer => answer.scheduleGetFeatureFlagNeighborhoodSearch,
    );
  }

  async getStoresStates(serviceId: string): Promise<readonly ScheduleRegionOption[]> {
    const answer = await query('schedule-get-stores-states', { serviceId });
    return answer.error ? Promise.reject([]) : answer.data.scheduleGetStoresStates;
  }

  async getStoresCities(serviceId: string, state: string): Promise<readonly ScheduleRegionOption[]> {
    const answer = await query('schedule-get-stores-cities', { serviceId, state });
    return answer.error ? Promise.reject([]) : answer.data.scheduleGetStoresCities;
  }

  async getStoresDistricts(
    serviceId: string,
    state: string,
    city: string,
  ): Promise<readonly ScheduleRegionOption[]> {
    const answer = await query('schedule-get-stores-districts', { serviceId, state, city });
    return answer.error ? Promise.reject([]) : answer.data.scheduleGetStoresDistricts;
  }

  async getDefaultAddress(): Promise<Address | undefined> {
    const answer = await this.session.getAddresses();
    return answer.error ? Promise.reject(null) : answer.data.addresses?.find(({ isDefault }) => isDefault);
  }

  getStoresByFilterMulti(filter: ScheduleStoreFilter): Promise<QueryData<'list-stores-by-filter'>> {
    // A booking adds to the recent stores.
    const fetchPolicy = filter.mainID ? 'network-only' : undefined;
    const asked = query('list-stores-by-filter', { filter }, { fetchPolicy });
    return this.load('listStoresByFilterMulti', null, asked, answer => answer);
  }

  async getStoresWithFilter(filter: ScheduleStoreFilter): Promise<QueryData<'list-stores-by-filter'>> {
    await this.fetchListStoreByFilter({ filter });
    return this.state.listStoresByFilter ?? Promise.reject(false);
  }

  getAvailableDays(period: SchedulePeriod): Promise<readonly ScheduleAvailableDay[]> {
    const asked = query('schedule-get-available-days', { period }, { fetchPolicy: 'network-only' });
    return this.load('scheduleGetAvailableDays', null, asked, answer => answer.scheduleGetAvailableDays);
  }

  /** Books one person. */
  async createSchedule(variables: ScheduleRequest, onSuccess: OnAnswer, onError: OnError): Promise<void> {
    const {
      serviceId,
      storeId,
      scheduleDate: date,
      scheduleHour: hour,
      scheduleCustomerName: name,
    } = variables;
    const wanted = { serviceId, storeId, date, people: [{ name, hour }] };
    await bookOnce(this.guard, wanted, options => mutateOrThrow('save-scheduling', variables, options), {
      onSuccess,
      onError,
    });
  }

  /** Books a group, each person at an hour of their own. */
  async createScheduleMulti(
    variables: MultiScheduleRequest,
    onSuccess: OnAnswer,
    onError: OnError,
  ): Promise<void> {
    const { serviceId, storeId, scheduleDate: date, schedules } = variables;
    const people = [schedules].flat().map(person => ({ name: person.name, hour: person.hour.hour }));
    const wanted = { serviceId, storeId, date, people };
    await bookOnce(
      this.guard,
      wanted,
      options => mutateOrThrow('save-multi-scheduling', variables, options),
      {
        onSuccess,
        onError,
      },
    );
  }

  /** Whether the booking that was last asked for was made; nothing as long as nobody can say so. */
  settleBooking(onError: OnError): Promise<boolean | undefined> {
    return this.guard.settle().catch(failure => {
      if (failure instanceof AlreadyBookedError) onError(failure);
      return undefined;
    });
  }

  navigationToDashboard(): void {
    leaveToDashboard();
  }

  async fetchFeatureFlag(): Promise<void> {
    this.setState({ enable_micro_healthhub: isOn('enable_micro_healthhub') });
  }

  async getHomeBanner(): Promise<QueryData<'schedule-get-home-banner'> | null> {
    const answer = await query('schedule-get-home-banner', {}, { fetchPolicy: 'network-only' });
    const scheduleHomeBanner = answer.error ? null : answer.data;
    // What a tap on a card needs next.
    if (scheduleHomeBanner && !this.state.scheduleServices) {
      void this.getServices();
      void this.getFeatureFlagMulti();
    }
    this.setState({ scheduleHomeBanner });
    return scheduleHomeBanner;
  }

  async getFeatureFlagMulti(): Promise<QueryData<'schedule-get-feature-flag-multi'> | null> {
    const answer = await query('schedule-get-feature-flag-multi', {}, { fetchPolicy: 'no-cache' });
    const scheduleFeatureFlagMulti = answer.error ? null : answer.data;
    this.setState({ scheduleFeatureFlagMulti });
    return scheduleFeatureFlagMulti;
  }

  /** Opens what a card stands for; without one, the page with all cards. */
  async navigationSchedule({
    data,
    isLogged,
  }: {
    data?: ScheduleBannerCard;
    isLogged: boolean;
  }): Promise<void> {
    if (!isLogged) return openLogin();
    if (!data) return Navigation.navigate('ScheduleHomePage');
    if (data.url.startsWith('https://')) {
      openAddress(data.url);
      return;
    }
    const { scheduleServices, scheduleFeatureFlagMulti } = this.state;
    const params = {
      cardType: data.url,
      cardData: scheduleServices?.scheduleGetServices?.services.filter(({ type }) => type === data.url),
      goBack: () => Navigation.pop(),
      topBar: { title: { text: data.title } },
    };
    if (data.url === 'dashboard') return Navigation.navigate('ScheduleDashboardPage', params);
    Navigation.navigate('ScheduleDashboardPage');
    const isMulti =
      scheduleFeatureFlagMulti === null || scheduleFeatureFlagMulti?.scheduleGetFeatureFlagMulti;
    Navigation.navigate(isMulti ? 'ScheduleStepOnePage' : 'ScheduleRegisterStep1', params);
  }
}
