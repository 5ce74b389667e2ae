import type { ScheduledService, ScheduleEntryParams, ScheduleService, ScheduleStore } from '../state/records';

/** What each step of a booking for one person adds to what it was opened with. */
export interface SingleService extends ScheduleEntryParams {
  service: ScheduleService;
}

export interface SingleStore extends SingleService {
  store: ScheduleStore;
  datePreSelected: Date;
  minDate: Date;
}

export interface SingleHour extends SingleStore {
  scheduleDate: string;
  scheduleHour: string;
}

export interface SingleFor extends SingleHour {
  forMe?: boolean;
}

export interface SinglePerson extends SingleFor {
  nameState: string;
  cpfState: string;
  emailState: string;
  phoneState: string;
}

export interface SingleResult extends SingleHour {
  scheduleName: string;
  scheduleCpf: string;
  schedulePhone: string;
  scheduleEmail: string;
}

type Place = Pick<ScheduleStore, 'id' | 'name' | 'address' | 'location'>;

export interface ScheduleMapParams {
  stores: readonly Place[];
  cardIndex?: number;
  selectOption?: boolean;
  onStoreSelect?: (store: ScheduleStore) => void;
  fromConfirmationPage?: boolean;
  currentScreenName?: string;
  analyticsScheduleType?: string;
  analyticsScheduleName?: string;
}

export interface ScheduleDetailsParams {
  data: ScheduledService;
  cardMoment: 'future' | 'past';
  storeDistance: string | null;
  withCancelOption: boolean;
  handleCancel?: (setLoading: (loading: boolean) => void, afterCancel?: () => void) => void;
  currentScreenName: string;
  analyticsScheduleType: string;
}

export interface ScheduleBottomSheetParams {
  title: string;
  description: string;
  handleCloseBottomsheet?: (pageKey?: string) => void;
}
