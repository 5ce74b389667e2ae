import { appendNew, LatestOnly } from '@zq-bc/ports';
import { timezoneOffset } from '@zq-bc-healthhub/business-impl/contracts';
import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { type Answered, type QueryData, query } from '~/app/core/graphql';
import { UserProvider } from '~/app/core/session';
import type { SchedulePagination, ScheduleStoreFilter, UserSchedules } from './records';
import { initialScheduleState, type Loaded, noBookings, type ScheduleState } from './ScheduleState';

type LoadedField = {
  [Field in keyof ScheduleState]-?: ScheduleState[Field] extends Loaded<unknown> ? Field : never;
}[keyof ScheduleState];

/** What the dashboard and the booking of one person show. */
export abstract class ScheduleLists extends CustomerContainer<ScheduleState> {
  state = initialScheduleState;
  protected readonly session = Container.get(UserProvider);
  private readonly questions = new Map<string, LatestOnly>();
  /** A list that is on its way may still have them. */
  private readonly cancelled = new Set<string>();

  /** Services and switches are everybody's; the bookings go with their customer. */
  override reset(): void {
    this.cancelled.clear();
    for (const list of ['userFutureSchedules', 'userPreviousSchedules']) this.questionOf(list).forget();
    this.setState(noBookings);
  }

  /** All bookings to come, or a page of those that are over or cancelled. A next page is added to what is there. */
  async fetchUserSchedules(
    futureSchedules: boolean,
    pagination?: SchedulePagination,
    isNextPage = false,
  ): Promise<void> {
    const list = futureSchedules ? 'userFutureSchedules' : 'userPreviousSchedules';
    const flag = futureSchedules ? 'isLoadingUserFutureSchedules' : 'isLoadingUserPreviousSchedules';
    // A page belongs to the list that it was asked for, and counts no longer than that one.
    const question = this.questionOf(list);
    const isWanted = isNextPage ? question.join() : question.begin();
    if (!isNextPage) this.setState({ [flag]: true });
    const variables = { token: this.session.getToken(), futureSchedules, pagination };
    const answer = await query(
      'list-user-schedules',
      { ...variables, timezoneOffset: timezoneOffset() },
      { fetchPolicy: 'no-cache' },
    );
    if (!isWanted()) return;
    const held = isNextPage ? this.state[list] : undefined;
    const next = !answer.error && { [list]: this.mergeUserSchedules(answer.data, held) };
    this.setState({ ...(!isNextPage && { [flag]: false }), ...next });
    if (futureSchedules) for (const id of this.cancelled) this.removeUserFutureSchedule(id);
  }

  /** A booking that moved from one page to the next while they were read stands there once. */
  mergeUserSchedules({ listUserSchedules: answer }: UserSchedules, current?: UserSchedules): UserSchedules {
    const held = current?.listUserSchedules.scheduledServices ?? [];
    const scheduledServices = appendNew(held, answer.scheduledServices, ({ id }) => id);
    return { listUserSchedules: { ...answer, scheduledServices } };
  }

  removeUserFutureSchedule(scheduleId: string): void {
    this.cancelled.add(scheduleId);
    const { userFutureSchedules: held } = this.state;
    if (!held) return;
    const { scheduledServices, ...rest } = held.listUserSchedules;
    const left = scheduledServices.filter(({ id }) => id !== scheduleId);
    this.setState({ userFutureSchedules: { listUserSchedules: { ...rest, scheduledServices: left } } });
  }

  async fetchFaqs(): Promise<void> {
    const answer = await query('get-faq');
    if (!answer.error) this.setState({ faqs: answer.data.getFaq });
  }

  async fetchScheduleServices(): Promise<void> {
    this.setState({ isLoadingScheduleServices: true });
    const answer = await query('list-services');
    this.setState({ isLoadingScheduleServices: false, ...(!answer.error && { services: answer.data }) });
  }

  async fetchMaxDaysToScheduleQuery(): Promise<void> {
    await this.getMaxDaysToSchedule();
  }

  /** The days on which one person can be booked; nothing when they can't be had. */
  async getMaxDaysToSchedule(): Promise<QueryData<'get-max-days-to-schedule'> | undefined> {
    this.setState({ isLoadingMaxDaysToSchedule: true });
    const answer = await query('get-max-days-to-schedule', {}, { fetchPolicy: 'no-cache' });
    const maxDaysToSchedule = answer.error ? undefined : answer.data;
    this.setState({ isLoadingMaxDaysToSchedule: false, ...(maxDaysToSchedule && { maxDaysToSchedule }) });
    return maxDaysToSchedule;
  }

  async fetchListStoreByFilter(variables: { filter: ScheduleStoreFilter }): Promise<void> {
    const isLast = this.questionOf('listStoresByFilter').begin();
    this.setState({ isLoadinglistStoresByFilter: true, listStoresByFilter: null });
    const answer = await query('list-stores-by-filter', variables, { fetchPolicy: 'network-only' });
    const listStoresByFilter = answer.error ? null : answer.data;
    if (isLast()) this.setState({ isLoadinglistStoresByFilter: false, listStoresByFilter });
  }

  /** `onLoaded` hears of this very answer; after a failure it hears nothing. */
  async getAvailableScheduleDaysQuery(
    storeId: string,
    onLoaded?: (answer: QueryData<'list-available-schedules-v2'>) => void,
  ): Promise<void> {
    const isLast = this.questionOf('availableDays').begin();
    this.setState({ isLoadingAvailableDays: true });
    const answer = await query('list-available-schedules-v2', { storeId }, { fetchPolicy: 'no-cache' });
    const availableDays = answer.error ? undefined : answer.data;
    if (!availableDays) console.warn('Erro ao carregar a query list-available-schedules-v2');
    if (isLast()) this.setState({ isLoadingAvailableDays: false, ...(availableDays && { availableDays }) });
    if (availableDays) onLoaded?.(availableDays);
  }

  /**
   * Holds its fallback until the answer is there. Only the last question counts for the state; each asker gets the own
   * answer, or a rejection with false.
   */
  protected async load<Field extends LoadedField, Data>(
    field: Field,
    fallback: ScheduleState[Field]['data'],
    asked: Promise<Answered<Data>>,
    read: (data: Data) => NonNullable<ScheduleState[Field]['data']>,
  ): Promise<NonNullable<ScheduleState[Field]['data']>> {
    const isLast = this.questionOf(field).begin();
    const hold = (held: Loaded<ScheduleState[Field]['data']>) => {
      if (isLast()) this.setState({ [field]: held });
    };
    hold({ data: fallback, loading: true });
    const answer = await asked;
    if (answer.error) {
      hold({ data: fallback, loading: false, error: answer.error });
      return Promise.reject(false);
    }
    const data = read(answer.data);
    hold({ data, loading: false });
    return data;
  }

  private questionOf(field: string): LatestOnly {
    const question = this.questions.get(field) ?? new LatestOnly();
    this.questions.set(field, question);
    return question;
  }
}
