import { cares, findCare, OTHER_CARES } from '../data/cares.ts';
import type { Customer } from '../data/customers.ts';
import { coveredCities, type Schedule, type Treatment } from '../data/treatments.ts';
import { serviceError } from '../errors.ts';
import type {
  AdherenceCustomer,
  Care,
  CareMetadata,
  CarePage,
  DoseList,
  DoseSchedule,
  MemberCare,
  MemberMedication,
  MutationOptInAdherenceArgs,
  MutationUnsubscribeCustomerAdherenceArgs,
  QueryCheckCustomerIsInCitiesCoveragesArgs,
  QueryListCareArgs,
  QueryListNotificationsArgs,
  QueryMemberCaresArgs,
  QueryMemberCaresPaginatedArgs,
  QueryMemberMedicationArgs,
  QueryTreatmentAdherenceIdArgs,
} from '../schema.generated.ts';
import { findNextDoses } from '../treatments/nextDoses.ts';
import type { Context } from './Context.ts';
import { customerOf, requireCustomer } from './customerOf.ts';

const CARES_A_PAGE = 15;

/** Treatments are for the customer alone, whatever CPF a question names. */
export function patientOf(asked: { cpf: string; token?: string | null }, context: Context): Customer {
  const customer = requireCustomer(asked, context);
  const isOwn = customer.user.cpf === asked.cpf.replace(/\D/g, '');
  if (!isOwn) throw serviceError('Estes dados são de outra pessoa.');
  return customer;
}

export const treatmentsOf = ({ user }: Customer, { state }: Context): Treatment[] =>
  state.treatments.filter(({ customerId }) => customerId === user.id);

export function careOf({ careId }: Treatment): Care {
  const care = findCare(careId) ?? cares.find(({ name }) => name === OTHER_CARES);
  if (!care) throw new Error(`There is no care ${careId}`);
  return care;
}

export const toMedicationInfo = ({ code, name, dosage, activeIngredients }: Treatment) => ({
  code,
  medication_name: name,
  dosage,
  active_ingredients: activeIngredients,
});

export const toSchedule = (schedule: Schedule): DoseSchedule => ({
  id: schedule.id,
  schedule_id: schedule.id,
  schedule_type: schedule.type,
  is_fixed_time: schedule.isFixedTime,
  start_date: schedule.startDate,
  end_date: schedule.endDate,
  days_interval: schedule.daysInterval,
  schedule_times_info: schedule.times,
  schedule_week_days_info: schedule.weekDays,
});

const toMemberMedication = (treatment: Treatment): MemberMedication => ({
  member_medication_id: treatment.id,
  medication_info: toMedicationInfo(treatment),
  care_info: careOf(treatment),
  schedule_info: treatment.schedule ? toSchedule(treatment.schedule) : null,
  repurchase_date: treatment.rebuy?.date,
  repurchase_frequency_type: treatment.rebuy?.frequency,
  active_ingredient_status: 'ACTIVE',
});

function groupByCare(treatments: Treatment[]): MemberCare[] {
  const used = new Set(treatments.map(careOf));
  return [...used].map(care => ({
    ...care,
    member_medications_info: treatments.filter(other => careOf(other) === care).map(toMemberMedication),
  }));
}

function pageOf<Item>(all: Item[], offset: number, limit: number): [Item[], CareMetadata] {
  const length = limit > 0 ? limit : Math.max(all.length, 1);
  const pages = Math.max(Math.ceil(all.length / length), 1);
  return [all.slice(offset, offset + length), { offset, limit: length, totalCount: all.length, pages }];
}

const simplify = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

function listCare({ filters }: QueryListCareArgs): CarePage {
  const term = simplify(filters?.term?.trim() ?? '');
  const found = cares.filter(({ name }) => simplify(name).includes(term));
  const limit = Number(filters?.limit ?? CARES_A_PAGE);
  const [cares_info, metadata] = pageOf(found, Math.max(Number(filters?.offset ?? 0), 0), limit);
  return { cares_info, metadata };
}

function listNotifications(asked: QueryListNotificationsArgs, context: Context): DoseList {
  const treatments = treatmentsOf(patientOf(asked, context), context);
  const now = Date.now() + context.state.settings.minutesAhead * 60_000;
  return {
    schedules_info: findNextDoses(treatments, now).map(({ at, treatment, schedule, time }) => ({
      schedule_id: schedule.id,
      schedule_date_time: at,
      member_medication_id: treatment.id,
      medication_info: { code: treatment.code, name: treatment.name, dosage: treatment.dosage },
      schedule_time_info: time,
      care_info: careOf(treatment),
    })),
    active_medications: treatments.length,
    is_first_medication: treatments.length === 0,
  };
}

function toMember({ user }: Customer, { state }: Context): AdherenceCustomer {
  const membership = state.memberships.get(user.id);
  return {
    cpf: user.cpf,
    status: membership?.status,
    date: membership && new Date(membership.since).toISOString(),
  };
}

function isCovered(asked: QueryCheckCustomerIsInCitiesCoveragesArgs, context: Context): boolean {
  const home = customerOf(asked, context)?.addresses.find(({ isDefault }) => isDefault);
  return coveredCities.includes(home?.city ?? '');
}

export const adherenceQueries = {
  adherenceCustomer: (asked: { cpf: string; token?: string | null }, context: Context) =>
    toMember(patientOf(asked, context), context),
  optInTerms: () => ({
    content:
      'O + Sorvexa ajuda você a seguir seus tratamentos. Ao participar, você aceita receber lembretes e dicas de saúde. Você pode sair do programa quando quiser.',
  }),
  checkCustomerIsInCitiesCoverages: isCovered,
  listCare,
  memberMedication: (asked: QueryMemberMedicationArgs, context: Context) => ({
    member_medications_info: treatmentsOf(patientOf(asked, context), context).map(toMemberMedication),
  }),
  memberCares: (asked: QueryMemberCaresArgs, context: Context) => ({
    member_cares_info: groupByCare(treatmentsOf(patientOf(asked, context), context)),
  }),
  memberCaresPaginated({ offset, limit, ...asked }: QueryMemberCaresPaginatedArgs, context: Context) {
    const treatments = treatmentsOf(patientOf(asked, context), context);
    const [member_cares_info, metadata] = pageOf(groupByCare(treatments), offset, limit);
    return { member_cares_info, metadata, total_member_medication: treatments.length };
  },
  treatmentAdherenceId({ treatmentId, ...asked }: QueryTreatmentAdherenceIdArgs, context: Context) {
    const found = treatmentsOf(patientOf(asked, context), context).find(({ id }) => id === treatmentId);
    return { member_medication_info: found ? toMemberMedication(found) : null };
  },
  listNotifications,
};

export const adherenceMutations = {
  optInAdherence({ data, token }: MutationOptInAdherenceArgs, context: Context): AdherenceCustomer {
    const customer = patientOf({ cpf: data.cpf, token }, context);
    context.state.memberships.set(customer.user.id, { status: 'OPTIN', since: Date.now() });
    return toMember(customer, context);
  },
  /** Takes the treatments along, and the caregivers with them. */
  unsubscribeCustomerAdherence(asked: MutationUnsubscribeCustomerAdherenceArgs, context: Context): boolean {
    const { user } = patientOf(asked, context);
    const { state } = context;
    state.memberships.set(user.id, { status: 'OPTOUT', since: Date.now() });
    state.treatments = state.treatments.filter(({ customerId }) => customerId !== user.id);
    state.caregivers = state.caregivers.filter(({ memberId }) => memberId !== user.id);
    return true;
  },
};
