import type { QueryData } from '~/app/core/graphql';

/** One of the customer's medicines, with why it is taken and its reminders. */
export type MemberMedication =
  QueryData<'member-medication'>['memberMedication']['member_medications_info'][number];
export type StoredSchedule = NonNullable<MemberMedication['schedule_info']>;
/** Why a medicine is taken. */
export type Care = MemberMedication['care_info'];
export type DoseList = QueryData<'list-notifications'>['listNotifications'];
export type Order = QueryData<'list-order'>['listOrder']['orders'][number];

/** What is told of a product to register it. */
export interface ChosenProduct {
  skuString: string;
  name: string;
  dosage?: string | null;
  activeNumberIngredient: string[];
}
export type FoundProduct = NonNullable<QueryData<'search'>['search']>['products'][number];

export interface CaresMetadata {
  offset: number;
  limit: number;
  pages: number;
  hasNextPage: boolean;
}

/** The medicine and care that a reminder is made for. */
export interface ReminderSubject {
  member_medication_id: number;
  medication: { medication_name: string; dosage?: string | null };
  care?: Care | null;
}

export const initialState = {
  loadingCustomer: false,
  /** Missing until the back end has told */
  adherenceUserExists: undefined as boolean | undefined,
  /** The customer takes part in the programme. */
  isAdherence: false,
  isCustomerInCitiesCoverages: false,
  loadingStartedAdherence: false,
  termsOfUse: '',
  loadingTermsOfUse: false,

  memberMedications: [] as MemberMedication[],
  /** Until the first answer, an empty list says nothing. */
  knowsMedications: false,
  loadingMemberMedications: false,
  /** The last load brought nothing; what was there before stays. */
  errorMemberMedications: false,
  loadingRemove: false,
  modalRemoveTreatment: false,
  loadingRemoveSchedule: false,
  loadingRemoveRepurchase: false,
  modalRemoveSchedule: false,
  /** The last removal or registration is done with its page. */
  homeGoBack: false,
  notifications: undefined as QueryData<'list-notifications'> | undefined,
  loading: false,

  cares: [] as Care[],
  loadingCares: false,
  errorCares: false,
  listCaresMetadata: null as CaresMetadata | null,
  listCareSearch: null as string | null,
  selectedCare: null as Care['id'] | null,

  product: null as ChosenProduct | null,
  loadingRegisterMedication: false,
  loadingRegisterReminder: false,
  loadingRegisterRepurchaseDate: false,
  searchText: '',
  currentPageSearch: 0,
  hasMoreSearch: false,
  errorSearch: false,
  filteredSearchResult: [] as FoundProduct[],
  ordersResult: [] as Order[],
  errorOrders: false,
};

export type AdherenceState = typeof initialState;
