import type { MutationData, MutationVariables, QueryData, QueryVariables } from '~/app/core/graphql';

export type ScheduleServicesAnswer = QueryData<'schedule-get-services'>;
export type ScheduleService = NonNullable<ScheduleServicesAnswer['scheduleGetServices']>['services'][number];
export type ScheduleBannerCard = QueryData<'schedule-get-home-banner'>['scheduleGetHomeBanner'][number];
export type ScheduleStore = QueryData<'list-stores-by-filter'>['listStoresByFilter'][number];
export type ScheduleStoreFilter = QueryVariables<'list-stores-by-filter'>['filter'];
export type ScheduleAvailableDay =
  QueryData<'schedule-get-available-days'>['scheduleGetAvailableDays'][number];
export type ScheduleSlot = NonNullable<ScheduleAvailableDay['timeSchedule']>[number];
export type ScheduleDayToSchedule =
  QueryData<'schedule-get-max-days-to-schedule'>['scheduleGetMaxDaysToSchedule']['daysToSchedule'][number];
export type ScheduleRegionOption = QueryData<'schedule-get-stores-states'>['scheduleGetStoresStates'][number];
export type UserSchedules = QueryData<'list-user-schedules'>;
export type ScheduledService = UserSchedules['listUserSchedules']['scheduledServices'][number];
export type SchedulePagination = QueryVariables<'list-user-schedules'>['pagination'];

export type ScheduleRequest = MutationVariables<'save-scheduling'>;
export type MultiScheduleRequest = MutationVariables<'save-multi-scheduling'>;
/** `success` tells whether the booking was taken; a refusal says why in its `message`. */
export type SchedulingResult = MutationData<'save-scheduling'>['saveScheduling'];

/** What an entry hands to the first step of either booking flow. Each step passes it on with what it adds. */
export interface ScheduleEntryParams {
  cardType?: string;
  /** The services of that type, where they are known already */
  cardData?: readonly ScheduleService[];
  /** A link's: the service that it chooses */
  serviceId?: string;
  deeplink?: string;
  goBack?: () => void;
  analyticsScheduleType?: string;
}
