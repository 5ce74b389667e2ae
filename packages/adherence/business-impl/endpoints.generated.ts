/*
 * Ties the GraphQL operations of the adherence programme to the types of what they send and what
 * they bring back. The input types describe values that travel in an operation's variables, and
 * each result type mirrors the fields that its operation selects. `Endpoints` joins variables and
 * result under one key, `documents` holds the text to send under the same key, and `Operations` is
 * derived from `Endpoints`. Only `documents` exists when the program runs; the rest is gone after
 * compiling, so no answer is checked here against its type. A change to an operation therefore has
 * to be made in its text and in its types together.
 */
import type { EndpointDocuments, Operations as OperationsOf } from '@zq-bc/ports';

/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Both ids are required, so a search that names a branch has to name its stock as well.
 */
export type BranchStockInput = {
  branchId: number;
  branchStockId: number;
};

/**
 * Shared by registering and updating a caregiver. An update therefore sends the name, the phone
 * and the medicines again, even where only one of them changed.
 */
export type CaregiverInfoInput = {
  email?: string | null | undefined;
  /**
   * Required, but an empty list satisfies the type. These are numbers, like `member_medication_id`
   * in the lists of medicines, and not the text ids of the cares.
   */
  member_medication_ids: Array<number>;
  name: string;
  phone: string;
};

/**
 * Has the same shape as `MemberRemoveCaregiverInput` and `ResendCaregiverTokenInput`. TypeScript
 * compares shapes, so it accepts one in place of another; which side ends the link depends on the
 * operation chosen.
 */
export type CaregiverRemoveMemberInput = {
  cpf: string;
  member_caregiver_id: number;
};

/**
 * The doses as they are sent, both for a new schedule and for a changed one. Reading gives nearly
 * the same fields, but there `type` is called `schedule_type` and an `id` is added, so a schedule
 * that was read can't be sent back as it is.
 */
export type DoseScheduleInput = {
  /**
   * Neither this nor the week days are tied to `type` by the compiler: a value with both, or with
   * neither, still compiles. Whoever builds the schedule has to keep them in agreement.
   */
  days_interval?: number | null | undefined;
  end_date?: string | null | undefined;
  is_fixed_time: boolean;
  /**
   * One entry for each time of day, with its own dose. The type allows an empty list, so it
   * doesn't guarantee that there is a dose at all.
   */
  schedule_times_info: Array<DoseTimeInput>;
  /**
   * May be left out or null here, while the queries give back a list that is never null by its
   * type. Code that compares the two has to treat a missing list and an empty one alike.
   */
  schedule_week_days_info?: Array<string> | null | undefined;
  start_date: string;
  type: string;
};

export type DoseTimeInput = {
  /**
   * Text or number on the way out, but a number on the way back. Convert before comparing: a dose
   * sent as "1" and read as 1 are not equal under `===`.
   */
  dose: string | number;
  time: string;
};

export type FilterInput = {
  id: string | number;
  label?: string | null | undefined;
  /**
   * The values belong to the filter and have their own ids, so `id` occurs at two levels: the
   * filter's, and that of each value within it.
   */
  values: Array<FilterValueInput>;
};

export type FilterValueInput = {
  applied?: boolean | null | undefined;
  count?: number | null | undefined;
  id: string | number;
  label?: string | null | undefined;
};

/** All as texts; a limit of -1 asks for all */
export type FiltersCareInput = {
  limit?: string | null | undefined;
  /**
   * Being text, it must be calculated as a number first and converted afterwards. With "20",
   * adding 20 directly gives "2020", not "40".
   */
  offset?: string | null | undefined;
  term?: string | null | undefined;
};

/**
 * Describes the medicine itself, without any id of the customer's own entry for it. That id comes
 * only in the answer to the registration.
 */
export type MedicationInfoInput = {
  active_ingredients?: Array<string | number> | null | undefined;
  /**
   * Keep it as text: a code such as "00123" would become 123 as a number and no longer match.
   */
  code: string;
  dosage?: string | null | undefined;
  medication_name: string;
};

export type MemberRemoveCaregiverInput = {
  cpf: string;
  member_caregiver_id: number;
};

export type OptInAdherenceInput = {
  cpf: string;
  /**
   * In camel case here, but `is_caregiver_version` in `RegisterTreatmentInput`. Both are optional,
   * so the flag has to be renamed when it is carried from one to the other.
   */
  isCaregiverVersion?: boolean | null | undefined;
};

/**
 * Counts in pages, unlike the paginated list of cares, which takes an `offset` and a `limit`. The
 * two can't be exchanged without a calculation.
 */
export type PaginationInput = {
  /** From 0 */
  page: number;
  window: number;
};

/**
 * Two names travel: the one inside `caregiver_info` is the caregiver's, and the one at this level
 * is separate. Both are plain text, so the compiler doesn't notice when they are swapped.
 */
export type RegisterCaregiverInput = {
  caregiver_info: CaregiverInfoInput;
  cpf: string;
  name: string;
};

/**
 * One `cpf` stands for the whole list, so the medicines of different people can't share a call.
 */
export type RegisterMultipleRepurchaseInput = {
  cpf: string;
  repurchases_info: Array<RepurchaseInfoInput>;
};

/**
 * The medicine lies two levels down, at `member_medication_info.medication_info`. The outer name
 * is also used when a schedule is created or updated, but with a different type each time.
 */
export type RegisterTreatmentInput = {
  channel?: string | null | undefined;
  is_caregiver_version?: boolean | null | undefined;
  member_medication_info: RegisteredMedicationInput;
};

export type RegisteredMedicationInput = {
  /** Without one the medicine goes to the other cares */
  care_id?: string | number | null | undefined;
  /**
   * The `cpf` sits inside the medication for this operation, not directly in `data` as it does for
   * the removals.
   */
  cpf: string;
  customer_id?: string | number | null | undefined;
  flag?: string | null | undefined;
  legacy_id?: string | number | null | undefined;
  medication_info: MedicationInfoInput;
  vuc_code?: string | null | undefined;
};

/**
 * Takes the medicine's id, because the date and the frequency for buying again belong to the
 * medicine. The dose schedule has an id of its own and is removed by a separate operation, so
 * removing both takes two calls.
 */
export type RemoveRepurchaseInput = {
  cpf: string;
  idMemberMedication: number;
};

/**
 * Takes the schedule's id, found as `schedule_info.id` on a medicine. A medicine whose
 * `schedule_info` is null has none to give.
 */
export type RemoveScheduleInput = {
  cpf: string;
  idSchedule: number;
};

export type RemoveTreatmentInput = {
  cpf: string;
  idTreatment: number;
};

/**
 * The date and the frequency are both required here, whereas the inputs that create or update a
 * schedule allow either to be missing.
 */
export type RepurchaseInfoInput = {
  member_medication_id: number;
  repurchase_date: string;
  repurchase_frequency_type: string;
};

export type ResendCaregiverTokenInput = {
  cpf: string;
  member_caregiver_id: number;
};

/**
 * Neither this type nor the ones nested in it have a field for the `cpf`. An update differs: it
 * needs one in its `member_medication_info`.
 */
export type ScheduleNotificationTreatmentInput = {
  channel?: string | null | undefined;
  /**
   * Takes text as well as a number, unlike `RepurchaseInfoInput`, which takes a number only.
   */
  member_medication_id: string | number;
  member_medication_info?: ScheduledMedicationInput | null | undefined;
  schedule_info: DoseScheduleInput;
};

/**
 * All of it is optional, so an empty object satisfies the type, and the compiler doesn't ask for a
 * frequency when a date is given.
 */
export type ScheduledMedicationInput = {
  care_id?: string | number | null | undefined;
  repurchase_date?: string | null | undefined;
  repurchase_frequency_type?: string | null | undefined;
};

/**
 * No field is required, so an empty object compiles as a search. The operation still requires the
 * object itself, as its `searchInput` variable.
 */
export type SearchInput = {
  branchIdBranchStockId?: BranchStockInput | null | undefined;
  brandId?: string | number | null | undefined;
  campaignId?: string | number | null | undefined;
  categoryId?: string | number | null | undefined;
  deviceId?: string | null | undefined;
  enableMarketplace?: boolean | null | undefined;
  filters?: Array<FilterInput> | null | undefined;
  grmId?: string | number | null | undefined;
  groupId?: string | number | null | undefined;
  isSignable?: boolean | null | undefined;
  link?: string | null | undefined;
  /**
   * Optional as a whole, but once it is given, both `page` and `window` are needed.
   */
  pagination?: PaginationInput | null | undefined;
  productBrandId?: string | number | null | undefined;
  productIds?: Array<string | number> | null | undefined;
  programId?: string | number | null | undefined;
  searchApiVersion?: string | null | undefined;
  sort?: SortInput | null | undefined;
  subCategoryId?: string | number | null | undefined;
  subGroupId?: string | number | null | undefined;
  term?: string | null | undefined;
  zivoCode?: string | null | undefined;
  /**
   * Accepts a number only, while ids such as `brandId` and `categoryId` accept text too. An id
   * that was read as text has to be converted first.
   */
  zoltAcceleratorId?: number | null | undefined;
};

export type SortInput = {
  applied?: boolean | null | undefined;
  ascending?: boolean | null | undefined;
  /** relevance, price, sales, rating or discount */
  id?: string | null | undefined;
  label?: string | null | undefined;
};

/**
 * Has all the fields of `RegisterCaregiverInput` and the id of the link besides. A variable of
 * this type therefore also compiles where a registration is expected, and the id doesn't stop it.
 */
export type UpdateCaregiverInput = {
  caregiver_info: CaregiverInfoInput;
  cpf: string;
  member_caregiver_id: number;
  name: string;
};

/**
 * Here `care_id` is required, so a medicine can't be sent to the other cares by leaving it out, as
 * it can on registration. The medicine isn't named in this object: its id goes beside `data`, as
 * `medicationId`.
 */
export type UpdateMedicationInput = {
  care_id: string | number;
  cpf: string;
};

/**
 * Doesn't hold the id of the schedule it changes, which goes beside `data` as `scheduleId`. Both
 * parts are required, even when only the doses change.
 */
export type UpdateScheduleInput = {
  member_medication_info: UpdatedMedicationInput;
  schedule_info: DoseScheduleInput;
};

/** Without a date and how often, there is no reminder to buy again */
export type UpdatedMedicationInput = {
  care_id?: string | number | null | undefined;
  cpf: string;
  repurchase_date?: string | null | undefined;
  repurchase_frequency_type?: string | null | undefined;
};

/**
 * The ids of the caregiver are text only, while `RegisteredMedicationInput` also takes numbers for
 * ids of similar names. A numeric id has to be turned into text before it goes here.
 */
export type ValidateCaregiverTokenInput = {
  caregiver_cpf: string;
  caregiver_customer_id?: string | null | undefined;
  caregiver_legacy_id?: string | null | undefined;
  caregiver_name: string;
  caregiver_phone: string;
  caregiver_vuc_code?: string | null | undefined;
  /**
   * The code being verified. The operation also has an optional variable called `token` beside
   * `data`; the two are separate values, and mixing them up still compiles because both are text.
   */
  token: string;
};

export type UnsubscribeCustomerAdherenceMutationVariables = Exact<{
  cpf: string;
  token?: string | null | undefined;
}>;


/**
 * The answer is the boolean itself, with no object around it. Here false is a valid answer and
 * differs from a call that failed.
 */
export type UnsubscribeCustomerAdherenceMutation = { unsubscribeCustomerAdherence: boolean };

export type AdherenceCustomerQueryVariables = Exact<{
  cpf: string;
  token?: string | null | undefined;
}>;


/**
 * The customer object is always there by its type, but its `status` may be null, so a caller has
 * to handle a customer without one.
 */
export type AdherenceCustomerQuery = { adherenceCustomer: { status: string | null } };

/**
 * The token is required here and there is no `cpf`. In most of the operations it is the other way
 * round: the token may be left out.
 */
export type checkCustomerIsInCitiesCoveragesQueryVariables = Exact<{
  token: string;
}>;


export type checkCustomerIsInCitiesCoveragesQuery = { checkCustomerIsInCitiesCoverages: boolean };

export type OptInAdherenceMutationVariables = Exact<{
  data: OptInAdherenceInput;
  token?: string | null | undefined;
}>;


export type OptInAdherenceMutation = { optInAdherence: { cpf: string } };

/**
 * Describes an operation without variables: an empty object fits, while any property would have to
 * be of type `never`, which no value has.
 */
export type OptInTermsQueryVariables = Exact<{ [key: string]: never; }>;


export type OptInTermsQuery = { optInTerms: { content: string } };

export type ScheduleNotificationTreatmentMutationVariables = Exact<{
  data: ScheduleNotificationTreatmentInput;
  token?: string | null | undefined;
}>;


/**
 * The new id lies under `schedule_info`, whereas an update gives `id` directly. Code that handles
 * both has to read it from two places.
 */
export type ScheduleNotificationTreatmentMutation = { scheduleNotificationTreatment: { schedule_info: { id: number } } };

export type UpdateScheduleMutationVariables = Exact<{
  /**
   * Declared as `Float!` in the text of the operation, so it has to be a number: an id held as
   * "12" must be converted to 12 first.
   */
  scheduleId: number;
  data: UpdateScheduleInput;
  token?: string | null | undefined;
}>;


export type UpdateScheduleMutation = { updateSchedule: { id: number } };

export type ListNotificationsDTOQueryVariables = Exact<{
  cpf: string;
  token?: string | null | undefined;
}>;


/**
 * A flat list of doses, each with its medicine and care beside it, not cares that hold medicines.
 * The medicine's name is `name` here but `medication_name` in the lists of cares, so the two need
 * separate mapping.
 */
export type ListNotificationsDTOQuery = { listNotifications: { active_medications: number, is_first_medication: boolean, schedules_info: Array<{ schedule_id: number, schedule_date_time: string, member_medication_id: number, medication_info: { code: string, name: string, dosage: string | null }, schedule_time_info: { time: string, dose: number }, care_info: { id: string, name: string } }> } };

export type TreatmentReasonsAdherenceQueryVariables = Exact<{
  filters?: FiltersCareInput | null | undefined;
}>;


/**
 * Brings no total and no number of pages. A caller that loads page by page can't learn from this
 * answer alone how much is left.
 */
export type TreatmentReasonsAdherenceQuery = { listCare: { cares_info: Array<{ id: string, name: string }> } };

export type memberCaresQueryVariables = Exact<{
  cpf: string;
  token?: string | null | undefined;
}>;


/**
 * Cares hold medicines, and a medicine may hold one schedule. `schedule_info` is null for a
 * medicine without dose reminders, and the repurchase fields may be null independently of it, so
 * one kind of reminder can exist without the other.
 */
export type memberCaresQuery = { memberCares: { member_cares_info: Array<{ id: string, name: string, member_medications_info: Array<{ member_medication_id: number, repurchase_date: string | null, repurchase_frequency_type: string | null, medication_info: { code: string, medication_name: string, dosage: string | null, active_ingredients: Array<string> }, schedule_info: { id: number, schedule_type: string, is_fixed_time: boolean, start_date: string, end_date: string | null, days_interval: number | null, schedule_week_days_info: Array<string>, schedule_times_info: Array<{ time: string, dose: number }> } | null }> }> } };

export type treatmentAdherenceIdQueryVariables = Exact<{
  cpf: string;
  /**
   * May be left out, as the text of the operation allows it too. The compiler therefore doesn't
   * notice a forgotten id.
   */
  treatmentId?: number | null | undefined;
  token?: string | null | undefined;
}>;


/**
 * One medicine, or null, which has to be checked before anything is read from it. Its care comes
 * inside it as `care_info`, whereas in the lists the care is on the outside.
 */
export type treatmentAdherenceIdQuery = { treatmentAdherenceId: { member_medication_info: { member_medication_id: number, repurchase_date: string | null, repurchase_frequency_type: string | null, care_info: { id: string, name: string }, medication_info: { code: string, medication_name: string, dosage: string | null, active_ingredients: Array<string> }, schedule_info: { id: number, schedule_type: string, is_fixed_time: boolean, start_date: string, end_date: string | null, days_interval: number | null, schedule_week_days_info: Array<string>, schedule_times_info: Array<{ time: string, dose: number }> } | null } | null } };

export type memberCaresPaginatedQueryVariables = Exact<{
  cpf: string;
  offset: number;
  limit: number;
  token?: string | null | undefined;
}>;


/**
 * The length of `member_cares_info` counts cares, not medicines: two cares with three medicines
 * each give a length of 2, but 6 medicines. Use the totals in the answer instead of that length to
 * tell how many medicines there are.
 */
export type memberCaresPaginatedQuery = { memberCaresPaginated: { total_member_medication: number, member_cares_info: Array<{ id: string, name: string, member_medications_info: Array<{ member_medication_id: number, repurchase_date: string | null, repurchase_frequency_type: string | null, medication_info: { code: string, medication_name: string, dosage: string | null, active_ingredients: Array<string> }, schedule_info: { id: number, schedule_type: string, is_fixed_time: boolean, start_date: string, end_date: string | null, days_interval: number | null, schedule_week_days_info: Array<string>, schedule_times_info: Array<{ time: string, dose: number }> } | null }> }>, metadata: { limit: number, offset: number, totalCount: number, pages: number } } };

export type OrderListQueryQueryVariables = Exact<{
  pagination: PaginationInput;
  token: string;
}>;


/**
 * Products are grouped by order, so one that was bought in two orders can appear twice once the
 * orders are flattened. Its `skuString` tells such entries apart from other products.
 */
export type OrderListQueryQuery = { listOrder: { orders: Array<{ products: Array<{ skuString: string, name: string, dosage: string | null, activeNumberIngredient: Array<string>, activeIngredient: string | null, brand: string, adherence: boolean }> }> } };

export type RemoveScheduleMutationVariables = Exact<{
  data: RemoveScheduleInput;
  token?: string | null | undefined;
}>;


/**
 * The message may be null in a valid answer, so its absence doesn't mean that the removal failed.
 * The same holds for the other operations that bring back a message.
 */
export type RemoveScheduleMutation = { removeSchedule: { message: string | null } };

export type RemoveRepurchaseMutationVariables = Exact<{
  data: RemoveRepurchaseInput;
  token?: string | null | undefined;
}>;


export type RemoveRepurchaseMutation = { removeRepurchase: { message: string | null } };

export type RemoveTreatmentMutationVariables = Exact<{
  data: RemoveTreatmentInput;
  token?: string | null | undefined;
}>;


export type RemoveTreatmentMutation = { removeTreatment: { message: string | null } };

export type RegisterMedicationTreatmentMutationVariables = Exact<{
  data: RegisterTreatmentInput;
  token?: string | null | undefined;
}>;


/**
 * The medicine may be null even in an answer without an error, and then there is no id with which
 * to go on to its reminder. The id is called `id` here, but `member_medication_id` in the lists.
 */
export type RegisterMedicationTreatmentMutation = { registerMedicationTreatment: { member_medication_info: { id: number } | null } };

export type SearchQueryVariables = Exact<{
  searchInput: SearchInput;
  token?: string | null | undefined;
}>;


/**
 * Both `search` and the `brand` of a product may be null, unlike in the list of orders. Code
 * shared by the two has to allow for the looser shape.
 */
export type SearchQuery = { search: { products: Array<{ skuString: string, name: string, dosage: string | null, activeNumberIngredient: Array<string>, activeIngredient: string | null, brand: string | null, adherence: boolean }> } | null };

export type UpdateReasonMedicationMutationVariables = Exact<{
  medicationId: number;
  data: UpdateMedicationInput;
  token?: string | null | undefined;
}>;


/**
 * Gives back ids only, not the new care, so a screen that shows the care has to load it again or
 * use what it sent.
 */
export type UpdateReasonMedicationMutation = { updateMedication: { member_medications_info: Array<{ id: number }> } };

export type CaregiverRemoveMemberMutationVariables = Exact<{
  data: CaregiverRemoveMemberInput;
  token?: string | null | undefined;
}>;


export type CaregiverRemoveMemberMutation = { caregiverRemoveMember: { message: string | null } };

export type registerCaregiverMutationVariables = Exact<{
  data: RegisterCaregiverInput;
  token?: string | null | undefined;
}>;


/**
 * Doesn't bring the id of the new link. Updating, removing or resending needs
 * `member_caregiver_id`, which has to be read from a list of caregivers afterwards.
 */
export type registerCaregiverMutation = { registerCaregiver: { message: string | null } };

export type registerMultipleRepurchaseMutationVariables = Exact<{
  data: RegisterMultipleRepurchaseInput;
  token?: string | null | undefined;
}>;


/**
 * One message for the whole batch: the answer doesn't tell which medicines were saved.
 */
export type registerMultipleRepurchaseMutation = { registerMultipleRepurchase: { message: string | null } };

export type CaregiverListQueryVariables = Exact<{
  cpf: string;
  token?: string | null | undefined;
}>;


/**
 * The full list, with the medicines and the state of the invitation. `accepted_at` and
 * `expiration_date` may each be null, so neither can be parsed as a date without a check.
 */
export type CaregiverListQuery = { listCaregivers: { caregivers: Array<{ member_caregiver_id: number, caregiver_name: string, caregiver_status: string, phone: string, expiration_date: string | null, resend_token_attempts: number, accepted_at: string | null, cares_info: Array<{ id: string, name: string, member_medications_info: Array<{ member_medication_id: number, repurchase_date: string | null, medication_info: { medication_name: string, dosage: string | null } }> }> }> } };

export type AdherenceCaregiversListQueryVariables = Exact<{
  cpf: string;
  token?: string | null | undefined;
}>;


/**
 * The short list, without medicines. It says `caregiver_phone` and `status` where the full list
 * says `phone` and `caregiver_status`, and it alone brings the email.
 */
export type AdherenceCaregiversListQuery = { adherenceCaregiversList: { member_caregivers_info: Array<{ member_caregiver_id: number, caregiver_name: string, caregiver_phone: string, caregiver_email: string | null, status: string }> } };

export type CaregiverMembersQueryVariables = Exact<{
  cpf: string;
  token?: string | null | undefined;
}>;


/**
 * The entries come under `caregivers` here too, but each carries a `member_name` and no status.
 * Code written for the full list of caregivers can't read them unchanged.
 */
export type CaregiverMembersQuery = { listCaregiverMembers: { caregivers: Array<{ member_caregiver_id: number, member_name: string, phone: string, expiration_date: string | null, resend_token_attempts: number, accepted_at: string | null, cares_info: Array<{ id: string, name: string, member_medications_info: Array<{ member_medication_id: number, repurchase_date: string | null, medication_info: { medication_name: string, dosage: string | null } }> }> }> } };

export type PatientsNextRepurchasesQueryVariables = Exact<{
  cpf: string;
  token?: string | null | undefined;
}>;


/**
 * Carries no phone and nothing about resending or expiry, so an entry from here can't stand in for
 * one from `CaregiverMembersQuery`.
 */
export type PatientsNextRepurchasesQuery = { listPatientsNextRepurchases: { total_member_supported: number, supported_repurchases_info: Array<{ member_caregiver_id: number, member_name: string, accepted_at: string | null, cares_info: Array<{ id: string, name: string, member_medications_info: Array<{ member_medication_id: number, repurchase_date: string | null, medication_info: { medication_name: string, dosage: string | null } }> }> }> } };

export type MemberRemoveCaregiverMutationVariables = Exact<{
  data: MemberRemoveCaregiverInput;
  token?: string | null | undefined;
}>;


export type MemberRemoveCaregiverMutation = { memberRemoveCaregiver: { message: string | null } };

export type ResendCaregiverTokenMutationVariables = Exact<{
  data: ResendCaregiverTokenInput;
  token?: string | null | undefined;
}>;


export type ResendCaregiverTokenMutation = { resendCaregiverToken: { message: string | null, description: string | null } };

export type updateCaregiverMutationVariables = Exact<{
  data: UpdateCaregiverInput;
  token?: string | null | undefined;
}>;


export type updateCaregiverMutation = { updateCaregiver: { message: string | null } };

export type validateCaregiverTokenMutationVariables = Exact<{
  data: ValidateCaregiverTokenInput;
  token?: string | null | undefined;
}>;


/**
 * Both fields may be null, so the member has to be checked before the name is read. The `id` is
 * text, while `member_caregiver_id` is a number in the lists: "7" and 7 don't match until one is
 * converted.
 */
export type validateCaregiverTokenMutation = { validateCaregiverToken: { description: string | null, member_caregiver_info: { id: string, member_name: string } | null } };

/**
 * The single table from which the types of a call are looked up: the key picks what must be sent
 * and what comes back. A new operation needs an entry here and its text under the same key in
 * `documents`; a key renamed in one place has to be renamed in the other.
 */
export type Endpoints = {
  'OptOutRepository.optOut': { variables: UnsubscribeCustomerAdherenceMutationVariables; data: UnsubscribeCustomerAdherenceMutation };
  'OptinRepository.getAdherenceUserStatus': { variables: AdherenceCustomerQueryVariables; data: AdherenceCustomerQuery };
  'OptinRepository.getUserEligibility': { variables: checkCustomerIsInCitiesCoveragesQueryVariables; data: checkCustomerIsInCitiesCoveragesQuery };
  'OptinRepository.register': { variables: OptInAdherenceMutationVariables; data: OptInAdherenceMutation };
  'RegulationRepository.getRegulation': { variables: OptInTermsQueryVariables; data: OptInTermsQuery };
  'ReminderRepository.create': { variables: ScheduleNotificationTreatmentMutationVariables; data: ScheduleNotificationTreatmentMutation };
  'ReminderRepository.update': { variables: UpdateScheduleMutationVariables; data: UpdateScheduleMutation };
  'TreatmentRepository.getNextTreatmentsList': { variables: ListNotificationsDTOQueryVariables; data: ListNotificationsDTOQuery };
  'TreatmentRepository.getReasonsByQuery': { variables: TreatmentReasonsAdherenceQueryVariables; data: TreatmentReasonsAdherenceQuery };
  'TreatmentRepository.getTreatment': { variables: memberCaresQueryVariables; data: memberCaresQuery };
  'TreatmentRepository.getTreatmentDetails': { variables: treatmentAdherenceIdQueryVariables; data: treatmentAdherenceIdQuery };
  'TreatmentRepository.getTreatmentPaginated': { variables: memberCaresPaginatedQueryVariables; data: memberCaresPaginatedQuery };
  'TreatmentRepository.lastPurchases': { variables: OrderListQueryQueryVariables; data: OrderListQueryQuery };
  'TreatmentRepository.removeReminder': { variables: RemoveScheduleMutationVariables; data: RemoveScheduleMutation };
  'TreatmentRepository.removeRepurchase': { variables: RemoveRepurchaseMutationVariables; data: RemoveRepurchaseMutation };
  'TreatmentRepository.removeTreatment': { variables: RemoveTreatmentMutationVariables; data: RemoveTreatmentMutation };
  'TreatmentRepository.saveTreatment': { variables: RegisterMedicationTreatmentMutationVariables; data: RegisterMedicationTreatmentMutation };
  'TreatmentRepository.searchMedication': { variables: SearchQueryVariables; data: SearchQuery };
  'TreatmentRepository.updateTreatmentReasons': { variables: UpdateReasonMedicationMutationVariables; data: UpdateReasonMedicationMutation };
  'adherence.caregiver.caregiverRemoveMember': { variables: CaregiverRemoveMemberMutationVariables; data: CaregiverRemoveMemberMutation };
  'adherence.caregiver.createCaregiver': { variables: registerCaregiverMutationVariables; data: registerCaregiverMutation };
  'adherence.caregiver.createMultipleRepurchase': { variables: registerMultipleRepurchaseMutationVariables; data: registerMultipleRepurchaseMutation };
  'adherence.caregiver.getCaregiverList': { variables: CaregiverListQueryVariables; data: CaregiverListQuery };
  'adherence.caregiver.getCaregivers': { variables: AdherenceCaregiversListQueryVariables; data: AdherenceCaregiversListQuery };
  'adherence.caregiver.listCaregiverMembers': { variables: CaregiverMembersQueryVariables; data: CaregiverMembersQuery };
  'adherence.caregiver.listPatientsNextRepurchases': { variables: PatientsNextRepurchasesQueryVariables; data: PatientsNextRepurchasesQuery };
  'adherence.caregiver.memberRemoveCaregiver': { variables: MemberRemoveCaregiverMutationVariables; data: MemberRemoveCaregiverMutation };
  'adherence.caregiver.resendCaregiverToken': { variables: ResendCaregiverTokenMutationVariables; data: ResendCaregiverTokenMutation };
  'adherence.caregiver.updateCaregiver': { variables: updateCaregiverMutationVariables; data: updateCaregiverMutation };
  'adherence.caregiver.verifyToken': { variables: validateCaregiverTokenMutationVariables; data: validateCaregiverTokenMutation };
};

/**
 * Derived, not written out, so a change to `Endpoints` reaches it without an edit here.
 */
export type Operations = OperationsOf<Endpoints>;

/**
 * The text sent for each key. The compiler sees plain strings and can't compare them with the
 * types: if `dosage` were dropped from a selection, the code would still compile and read
 * undefined. The variable names must match those in the types as well. Spaces are left out where
 * GraphQL doesn't need them, as in `$cpf:String!$token:String`, but neighbouring field names such
 * as `id name` must keep theirs.
 */
export const documents: EndpointDocuments<Endpoints> = {
  'OptOutRepository.optOut': "mutation UnsubscribeCustomerAdherence($cpf:String!$token:String){unsubscribeCustomerAdherence(cpf:$cpf token:$token)}",
  'OptinRepository.getAdherenceUserStatus': "query AdherenceCustomer($cpf:String!$token:String){adherenceCustomer(cpf:$cpf token:$token){status}}",
  'OptinRepository.getUserEligibility': "query checkCustomerIsInCitiesCoverages($token:String!){checkCustomerIsInCitiesCoverages(token:$token)}",
  'OptinRepository.register': "mutation OptInAdherence($data:OptInAdherenceInput!$token:String){optInAdherence(data:$data token:$token){cpf}}",
  'RegulationRepository.getRegulation': "query OptInTerms{optInTerms{content}}",
  'ReminderRepository.create': "mutation ScheduleNotificationTreatment($data:ScheduleNotificationTreatmentInput!$token:String){scheduleNotificationTreatment(data:$data token:$token){schedule_info{id}}}",
  'ReminderRepository.update': "mutation UpdateSchedule($scheduleId:Float!$data:UpdateScheduleInput!$token:String){updateSchedule(scheduleId:$scheduleId data:$data token:$token){id}}",
  'TreatmentRepository.getNextTreatmentsList': "query ListNotificationsDTO($cpf:String!$token:String){listNotifications(cpf:$cpf token:$token){active_medications is_first_medication schedules_info{schedule_id schedule_date_time member_medication_id medication_info{code name dosage}schedule_time_info{time dose}care_info{id name}}}}",
  'TreatmentRepository.getReasonsByQuery': "query TreatmentReasonsAdherence($filters:FiltersCareInput){listCare(filters:$filters){cares_info{id name}}}",
  'TreatmentRepository.getTreatment': "query memberCares($cpf:String!$token:String){memberCares(cpf:$cpf token:$token){member_cares_info{id name member_medications_info{member_medication_id repurchase_date repurchase_frequency_type medication_info{code medication_name dosage active_ingredients}schedule_info{id schedule_type is_fixed_time start_date end_date days_interval schedule_times_info{time dose}schedule_week_days_info}}}}}",
  'TreatmentRepository.getTreatmentDetails': "query treatmentAdherenceId($cpf:String!$treatmentId:Float$token:String){treatmentAdherenceId(cpf:$cpf treatmentId:$treatmentId token:$token){member_medication_info{care_info{id name}member_medication_id repurchase_date repurchase_frequency_type medication_info{code medication_name dosage active_ingredients}schedule_info{id schedule_type is_fixed_time start_date end_date days_interval schedule_times_info{time dose}schedule_week_days_info}}}}",
  'TreatmentRepository.getTreatmentPaginated': "query memberCaresPaginated($cpf:String!$offset:Int!$limit:Int!$token:String){memberCaresPaginated(cpf:$cpf offset:$offset limit:$limit token:$token){member_cares_info{id name member_medications_info{member_medication_id repurchase_date repurchase_frequency_type medication_info{code medication_name dosage active_ingredients}schedule_info{id schedule_type is_fixed_time start_date end_date days_interval schedule_times_info{time dose}schedule_week_days_info}}}metadata{limit offset totalCount pages}total_member_medication}}",
  'TreatmentRepository.lastPurchases': "query OrderListQuery($pagination:PaginationInput!$token:String!){listOrder(pagination:$pagination token:$token){orders{products{skuString name dosage activeNumberIngredient activeIngredient brand adherence}}}}",
  'TreatmentRepository.removeReminder': "mutation RemoveSchedule($data:RemoveScheduleInput!$token:String){removeSchedule(data:$data token:$token){message}}",
  'TreatmentRepository.removeRepurchase': "mutation RemoveRepurchase($data:RemoveRepurchaseInput!$token:String){removeRepurchase(data:$data token:$token){message}}",
  'TreatmentRepository.removeTreatment': "mutation RemoveTreatment($data:RemoveTreatmentInput!$token:String){removeTreatment(data:$data token:$token){message}}",
  'TreatmentRepository.saveTreatment': "mutation RegisterMedicationTreatment($data:RegisterTreatmentInput!$token:String){registerMedicationTreatment(data:$data token:$token){member_medication_info{id}}}",
  'TreatmentRepository.searchMedication': "query Search($searchInput:SearchInput!$token:String){search(searchInput:$searchInput token:$token){products{skuString name dosage activeNumberIngredient activeIngredient brand adherence}}}",
  'TreatmentRepository.updateTreatmentReasons': "mutation UpdateReasonMedication($medicationId:Float!$data:UpdateMedicationInput!$token:String){updateMedication(medicationId:$medicationId data:$data token:$token){member_medications_info{id}}}",
  'adherence.caregiver.caregiverRemoveMember': "mutation CaregiverRemoveMember($data:CaregiverRemoveMemberInput!$token:String){caregiverRemoveMember(data:$data token:$token){message}}",
  'adherence.caregiver.createCaregiver': "mutation registerCaregiver($data:RegisterCaregiverInput!$token:String){registerCaregiver(data:$data token:$token){message}}",
  'adherence.caregiver.createMultipleRepurchase': "mutation registerMultipleRepurchase($data:RegisterMultipleRepurchaseInput!$token:String){registerMultipleRepurchase(data:$data token:$token){message}}",
  'adherence.caregiver.getCaregiverList': "query CaregiverList($cpf:String!$token:String){listCaregivers(cpf:$cpf token:$token){caregivers{member_caregiver_id caregiver_name caregiver_status phone expiration_date resend_token_attempts accepted_at cares_info{id name member_medications_info{member_medication_id repurchase_date medication_info{medication_name dosage}}}}}}",
  'adherence.caregiver.getCaregivers': "query AdherenceCaregiversList($cpf:String!$token:String){adherenceCaregiversList(cpf:$cpf token:$token){member_caregivers_info{member_caregiver_id caregiver_name caregiver_phone caregiver_email status}}}",
  'adherence.caregiver.listCaregiverMembers': "query CaregiverMembers($cpf:String!$token:String){listCaregiverMembers(cpf:$cpf token:$token){caregivers{member_caregiver_id member_name phone expiration_date resend_token_attempts accepted_at cares_info{id name member_medications_info{member_medication_id repurchase_date medication_info{medication_name dosage}}}}}}",
  'adherence.caregiver.listPatientsNextRepurchases': "query PatientsNextRepurchases($cpf:String!$token:String){listPatientsNextRepurchases(cpf:$cpf token:$token){total_member_supported supported_repurchases_info{member_caregiver_id member_name accepted_at cares_info{id name member_medications_info{member_medication_id repurchase_date medication_info{medication_name dosage}}}}}}",
  'adherence.caregiver.memberRemoveCaregiver': "mutation MemberRemoveCaregiver($data:MemberRemoveCaregiverInput!$token:String){memberRemoveCaregiver(data:$data token:$token){message}}",
  'adherence.caregiver.resendCaregiverToken': "mutation ResendCaregiverToken($data:ResendCaregiverTokenInput!$token:String){resendCaregiverToken(data:$data token:$token){message description}}",
  'adherence.caregiver.updateCaregiver': "mutation updateCaregiver($data:UpdateCaregiverInput!$token:String){updateCaregiver(data:$data token:$token){message}}",
  'adherence.caregiver.verifyToken': "mutation validateCaregiverToken($data:ValidateCaregiverTokenInput!$token:String){validateCaregiverToken(data:$data token:$token){member_caregiver_info{id member_name}description}}",
};
