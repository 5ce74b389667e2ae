import type { QueryData, RequestFailure } from '~/app/core/graphql';
import type { ScheduleAvailableDay, ScheduleService, ScheduleServicesAnswer, UserSchedules } from './records';

/** What is loaded, or its fallback while there is nothing. */
export interface Loaded<Data> {
  data: Data;
  loading: boolean;
  /** Why the last load brought nothing */
  error?: RequestFailure;
}

/** Answers are kept whole, with their root field. */
export interface ScheduleState {
  userFutureSchedules?: UserSchedules;
  userPreviousSchedules?: UserSchedules;
  isLoadingUserFutureSchedules: boolean;
  isLoadingUserPreviousSchedules: boolean;
  maxDaysToSchedule?: QueryData<'get-max-days-to-schedule'>;
  isLoadingMaxDaysToSchedule: boolean;
  faqs?: QueryData<'get-faq'>['getFaq'];
  services?: QueryData<'list-services'>;
  isLoadingScheduleServices: boolean;
  listStoresByFilter: QueryData<'list-stores-by-filter'> | null;
  isLoadinglistStoresByFilter: boolean;
  availableDays?: QueryData<'list-available-schedules-v2'>;
  isLoadingAvailableDays: boolean;
  maxMulti: Loaded<number>;
  maxDaysToScheduleMulti: Loaded<QueryData<'schedule-get-max-days-to-schedule'> | null>;
  listStoresByFilterMulti: Loaded<QueryData<'list-stores-by-filter'> | null>;
  scheduleGetAvailableDays: Loaded<readonly ScheduleAvailableDay[] | null>;
  featureFlagNeighborhood: Loaded<boolean>;
  /** Missing until the switch has been read, `null` when that failed */
  scheduleFeatureFlagMulti?: QueryData<'schedule-get-feature-flag-multi'> | null;
  scheduleServices: ScheduleServicesAnswer | null;
  scheduleHomeBanner?: QueryData<'schedule-get-home-banner'> | null;
  scheduleServicesFiltered?: readonly ScheduleService[] | null;
  /** Whether the scheduling package takes over from these pages */
  enable_micro_healthhub: boolean;
}

/** Whoever shows the bookings asks for them right away; until then nothing has failed. */
export const noBookings = {
  userFutureSchedules: undefined,
  userPreviousSchedules: undefined,
  isLoadingUserFutureSchedules: true,
  isLoadingUserPreviousSchedules: true,
};

export const initialScheduleState: ScheduleState = {
  ...noBookings,
  isLoadingMaxDaysToSchedule: true,
  isLoadingScheduleServices: true,
  listStoresByFilter: null,
  isLoadinglistStoresByFilter: false,
  isLoadingAvailableDays: false,
  maxMulti: { data: 1, loading: false },
  maxDaysToScheduleMulti: { data: null, loading: false },
  listStoresByFilterMulti: { data: null, loading: false },
  scheduleGetAvailableDays: { data: null, loading: false },
  featureFlagNeighborhood: { data: false, loading: false },
  scheduleServices: null,
  enable_micro_healthhub: false,
};
