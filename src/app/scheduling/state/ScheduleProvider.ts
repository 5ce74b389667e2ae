import { Linking } from 'react-native';
import { type Hooks, type MutationData, mutate, type QueryData, queryLoosely } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { Navigation } from '~/app/core/navigation';
import { isOn } from '~/app/core/remote-config';
import { type Address, onOtherCustomer, openLogin } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { closeBooking, leaveToDashboard } from './dashboardWays';
import { checkRefusal, findBooked } from './findBooked';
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

type OnAnswer = (answer: MutationData<'save-scheduling'>) => unknown;
type OnError = NonNullable<Hooks<unknown>['onError']>;

export interface SchedulePeriod {
  date: string;
  storeId: string;
  /** For how many people */
  multi: number;
  serviceId: string;
}

/** Bookings of health services in stores: what can be booked, where and when, and what the customer has booked. */
export class ScheduleProvider extends ScheduleLists {
  constructor() {
    super();
    onOtherCustomer(closeBooking);
  }

  get getScheduleStrings() {
    return Localized.strings.scheduleFlow;
  }

  async getServices(): Promise<ScheduleServicesAnswer | null> {
    const scheduleServices =
      (await queryLoosely('schedule-get-services', {}, { fetchPolicy: 'network-only' })) ?? null;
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
    return this.load('maxMulti', 1, async hook => {
      const answer = await queryLoosely('schedule-get-max-multi', {}, hook);
      return answer?.scheduleGetMaxMulti;
    });
  }

  getMaxDaysToScheduleMulti(serviceId: string): Promise<QueryData<'schedule-get-max-days-to-schedule'>> {
    return this.load('maxDaysToScheduleMulti', null, hook =>
      queryLoosely(
        'schedule-get-max-days-to-schedule',
        { serviceId },
        { ...hook, fetchPolicy: 'network-only' },
      ),
    );
  }

  getFeatureFlagNeighborhoodSearch(): Promise<boolean> {
    return this.load('featureFlagNeighborhood', false, async hook => {
      const options = { ...hook, fetchPolicy: 'network-only' } as const;
      const answer = await queryLoosely('schedule-get-feature-flag-neighborhood-search', {}, options);
      return answer?.scheduleGetFeatureFlagNeighborhoodSearch;
    });
  }

  async getStoresStates(serviceId: string): Promise<readonly ScheduleRegionOption[]> {
    const answer = await queryLoosely('schedule-get-stores-states', { serviceId });
    return answer?.scheduleGetStoresStates ?? Promise.reject([]);
  }

  async getStoresCities(serviceId: string, state: string): Promise<readonly ScheduleRegionOption[]> {
    const answer = await queryLoosely('schedule-get-stores-cities', { serviceId, state });
    return answer?.scheduleGetStoresCities ?? Promise.reject([]);
  }

  async getStoresDistricts(
    serviceId: string,
    state: string,
    city: string,
  ): Promise<readonly ScheduleRegionOption[]> {
    const answer = await queryLoosely('schedule-get-stores-districts', { serviceId, state, city });
    return answer?.scheduleGetStoresDistricts ?? Promise.reject([]);
  }

  async getDefaultAddress(): Promise<Address | undefined> {
    const answer = await this.session.getAddresses();
    return answer ? answer.addresses?.find(({ isDefault }) => isDefault) : Promise.reject(null);
  }

  getStoresByFilterMulti(filter: ScheduleStoreFilter): Promise<QueryData<'list-stores-by-filter'>> {
    // A booking adds to the recent stores.
    const fetchPolicy = filter.mainID ? 'network-only' : undefined;
    return this.load('listStoresByFilterMulti', null, hook =>
      queryLoosely('list-stores-by-filter', { filter }, { ...hook, fetchPolicy }),
    );
  }

  async getStoresWithFilter(filter: ScheduleStoreFilter): Promise<QueryData<'list-stores-by-filter'>> {
    await this.fetchListStoreByFilter({ filter });
    return this.state.listStoresByFilter ?? Promise.reject(false);
  }

  getAvailableDays(period: SchedulePeriod): Promise<readonly ScheduleAvailableDay[]> {
    return this.load('scheduleGetAvailableDays', null, async hook => {
      const answer = await queryLoosely(
        'schedule-get-available-days',
        { period },
        { ...hook, fetchPolicy: 'network-only' },
      );
      return answer?.scheduleGetAvailableDays;
    });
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
    const answer = await mutate('save-scheduling', variables, { onError, whenLost: findBooked(wanted) });
    if (answer) await onSuccess(await checkRefusal(answer, wanted));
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
    const answer = await mutate('save-multi-scheduling', variables, {
      onError,
      whenLost: findBooked(wanted),
    });
    if (answer) await onSuccess(await checkRefusal(answer, wanted));
  }

  navigationToDashboard(): void {
    leaveToDashboard();
  }

  async fetchFeatureFlag(): Promise<void> {
    this.setState({ enable_micro_healthhub: isOn('enable_micro_healthhub') });
  }

  async getHomeBanner(): Promise<QueryData<'schedule-get-home-banner'> | null> {
    const scheduleHomeBanner =
      (await queryLoosely('schedule-get-home-banner', {}, { fetchPolicy: 'network-only' })) ?? null;
    // What a tap on a card needs next.
    if (scheduleHomeBanner && !this.state.scheduleServices) {
      void this.getServices();
      void this.getFeatureFlagMulti();
    }
    this.setState({ scheduleHomeBanner });
    return scheduleHomeBanner;
  }

  async getFeatureFlagMulti(): Promise<QueryData<'schedule-get-feature-flag-multi'> | null> {
    const scheduleFeatureFlagMulti =
      (await queryLoosely('schedule-get-feature-flag-multi', {}, { fetchPolicy: 'no-cache' })) ?? null;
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
      await Linking.openURL(data.url).catch(captureException);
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
