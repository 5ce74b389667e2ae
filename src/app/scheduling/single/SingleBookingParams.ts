import type { CardMoment } from '../details/bookingTexts';
import type { ScheduledService, ScheduleEntryParams, ScheduleService, ScheduleStore } from '../state/records';

/** What each step of a booking for one person adds to what it was opened with. */
export interface SingleService extends ScheduleEntryParams {
  service: ScheduleService;
  cardType: string;
  /** The service's type, as the names of the analytics have it */
  analyticsScheduleType: string;
}

/** Days are texts, "2024-05-10": a moment would be another day elsewhere. */
export interface SingleStore extends SingleService {
  store: ScheduleStore;
  /** The day that the customer has in mind */
  datePreSelected: string;
  /** The first one that can be booked */
  minDate: string;
}

export interface SingleHour extends SingleStore {
  scheduleDate: string;
  scheduleHour: string;
}

export interface SingleFor extends SingleHour {
  /** The customer's own booking, and not somebody else's */
  forMe?: boolean;
}

/** The person's data are as the form holds them. */
export interface SinglePerson extends SingleFor {
  nameState: string;
  cpfState: string;
  emailState: string;
  phoneState: string;
}

export interface SingleResult extends SingleHour {
  scheduleName: string;
  schedulePhone: string;
}

/** A store as a booking knows it */
export type BookingPlace = NonNullable<ScheduledService['subsidiary']>;

export interface ScheduleMapParams {
  /** In the order of their cards */
  stores: readonly BookingPlace[];
  /** The card shown first */
  cardIndex?: number;
  /** Without it no store can be chosen here. */
  onStoreSelect?: (store: BookingPlace) => void;
  /** The page that shows the booking was opened from the summary of a new one. */
  fromConfirmationPage?: boolean;
  currentScreenName?: string;
  analyticsScheduleType: string;
}

export interface ScheduleDetailsParams {
  data: ScheduledService;
  cardMoment: CardMoment;
  storeDistance?: string;
  withCancelOption: boolean;
  handleCancel: () => void;
  currentScreenName: string;
  analyticsScheduleType: string;
}

export interface ScheduleBottomSheetParams {
  title: string;
  description: string;
}
