/*
 * Registers, changes and removes a customer's medication treatments, together with their dose
 * schedules and repurchase dates. Each change first finds the customer and then the treatment
 * among that customer's own, and throws when there is none. Input is read into checked objects
 * before it is assigned, so a refused request leaves the treatment as it was. Treatments are
 * changed in place in the shared state, and toRegistered shapes them for most of the richer
 * answers.
 */
import { cares, findCare, OTHER_CARES } from '../data/cares.ts';
import type { Customer } from '../data/customers.ts';
import type { Schedule, Treatment } from '../data/treatments.ts';
import { serviceError } from '../errors.ts';
import type {
  DoseScheduleInput,
  MutationRegisterMedicationTreatmentArgs,
  MutationRegisterRepurchaseDateArgs,
  MutationRemoveRepurchaseArgs,
  MutationRemoveScheduleArgs,
  MutationRemoveTreatmentArgs,
  MutationScheduleNotificationTreatmentArgs,
  MutationUpdateMedicationArgs,
  MutationUpdateScheduleArgs,
  RegisteredMedication,
  RegisteredTreatment,
  TreatmentChange,
} from '../schema.generated.ts';
import { isCalendarDay } from '../treatments/calendar.ts';
import { careOf, patientOf, toMedicationInfo, toSchedule, treatmentsOf } from './adherence.ts';
import type { Context } from './Context.ts';
import { requireCustomer } from './customerOf.ts';

const frequencies = ['WEEKLY', 'BIWEEKLY', 'MONTHLY', 'SEMIANNUAL', 'YEARLY'];
const types = ['RECURRENT', 'ALTERNATED', 'CUSTOM'] as const;
/** Apps name the days of the week in either way. */
const weekDays: Record<string, string> = {
  dom: 'sunday',
  seg: 'monday',
  ter: 'tuesday',
  qua: 'wednesday',
  qui: 'thursday',
  sex: 'friday',
  sab: 'saturday',
};
/**
 * Takes two-digit hours from 00 to 23 and minutes to 59, so 08:30 passes while 8:30 and 24:00
 * don't.
 */
const isClock = (text: string) => /^([01]\d|2[0-3]):[0-5]\d$/.test(text);

const refuse = (what: string) => serviceError(`Não foi possível salvar: ${what}.`);
const done = (): TreatmentChange => ({ message: 'OK' });

/**
 * Gives the stored object and not a copy, since callers assign to it. The search covers only what
 * treatmentsOf gives for this customer, so other ids end in the same error as unknown ones.
 */
function findTreatment(customer: Customer, isWanted: (treatment: Treatment) => boolean, context: Context) {
  const found = treatmentsOf(customer, context).find(isWanted);
  if (!found) throw serviceError('Este medicamento não está mais no seu tratamento.');
  return found;
}

/**
 * A treatment without a schedule never matches a schedule id, so changing or removing a missing
 * schedule throws.
 */
const ofSchedule = (id: number) => (treatment: Treatment) => treatment.schedule?.id === id;
const ofId = (id: number) => (treatment: Treatment) => treatment.id === id;

/**
 * Checks the whole input and gives a new schedule under the id passed in. It doesn't touch any
 * treatment, which lets callers run it before their first assignment.
 */
function readSchedule(id: number, input: DoseScheduleInput): Schedule {
  const type = types.find(known => known === input.type);
  const { start_date: startDate, end_date: endDate, days_interval: daysInterval } = input;
  // The accent is taken off before the lookup, so both sab and sáb become saturday. Names that the
  // table doesn't hold, such as monday, pass through as they are.
  const days = (input.schedule_week_days_info ?? []).map(day => weekDays[day.replace('á', 'a')] ?? day);
  if (!type) throw refuse('faltam os dias');
  if (!isCalendarDay(startDate) || (endDate && !isCalendarDay(endDate))) throw refuse('data inválida');
  // Days are compared as text, which gives the right order only while they are written year first
  // with padded months and days. Ending on the day it starts is allowed.
  if (endDate && endDate < startDate) throw refuse('o tratamento termina antes de começar');
  if (type === 'ALTERNATED' && !(daysInterval && daysInterval > 0)) throw refuse('falta o intervalo de dias');
  if (type === 'CUSTOM' && days.length === 0) throw refuse('faltam os dias da semana');
  // Each time gets an id made from the schedule's: schedule 7 has 700, 701 and so on. They stay
  // apart from those of schedule 8 for up to 100 times.
  const times = input.schedule_times_info.map(({ time, dose }, position) => ({
    id: id * 100 + position,
    time,
    dose: Number(dose),
  }));
  // An empty list is tested by itself because every would accept it. A dose that isn't a number
  // becomes NaN, which fails the comparison with 0 and is refused too.
  if (times.length === 0 || !times.every(({ time, dose }) => isClock(time) && dose > 0)) {
    throw refuse('horário ou dose inválidos');
  }
  return {
    id,
    type,
    startDate,
    endDate,
    daysInterval,
    isFixedTime: input.is_fixed_time,
    times,
    weekDays: days,
  };
}

/**
 * The two fields that several inputs share, so that readRebuy can take what is left of each after
 * its other fields are removed.
 */
interface Rebuy {
  repurchase_date?: string | null;
  repurchase_frequency_type?: string | null;
}

function readRebuy({
  repurchase_date: date,
  repurchase_frequency_type: frequency,
}: Rebuy): Treatment['rebuy'] {
  // No date means no repurchase, even if a frequency was sent. Callers decide whether that clears
  // the stored one or leaves it.
  if (!date) return undefined;
  if (!isCalendarDay(date)) throw refuse('data inválida');
  if (frequency && !frequencies.includes(frequency)) throw refuse('repetição inválida');
  return { date, frequency };
}

const toRegistered = (treatment: Treatment): RegisteredMedication => ({
  id: treatment.id,
  status: 'ACTIVE',
  repurchase_date: treatment.rebuy?.date,
  repurchase_frequecy_type: treatment.rebuy?.frequency,
  active_ingredient_status: 'ACTIVE',
  care_info: careOf(treatment),
  medication_info: toMedicationInfo(treatment),
});

function registerMedicationTreatment(
  { data, token }: MutationRegisterMedicationTreatmentArgs,
  context: Context,
): RegisteredTreatment {
  const { cpf, care_id, medication_info } = data.member_medication_info;
  const customer = patientOf({ cpf, token }, context);
  const { code, medication_name: name, dosage, active_ingredients } = medication_info;
  // The same code isn't registered twice. The answer is null instead of an error, and the existing
  // treatment stays unchanged.
  if (treatmentsOf(customer, context).some(other => other.code === code)) {
    return { member_medication_info: null };
  }
  // A missing or unknown care falls back to the general one, so registering doesn't fail over it.
  const care = findCare(care_id ?? '') ?? cares.find(other => other.name === OTHER_CARES);
  const treatment: Treatment = {
    id: context.state.nextId(),
    customerId: customer.user.id,
    careId: care?.id ?? '',
    code,
    name,
    dosage,
    activeIngredients: active_ingredients ?? [],
  };
  context.state.treatments.push(treatment);
  return { member_medication_info: toRegistered(treatment) };
}

export const treatmentMutations = {
  registerMedicationTreatment,
  updateMedication({ medicationId, data, token }: MutationUpdateMedicationArgs, context: Context) {
    const treatment = findTreatment(
      patientOf({ cpf: data.cpf, token }, context),
      ofId(medicationId),
      context,
    );
    // Here the care is the very thing being changed, so an unknown one is refused. The schedule
    // mutations merely ignore it.
    if (!findCare(data.care_id)) throw refuse('motivo inválido');
    treatment.careId = data.care_id;
    return { member_medications_info: [toRegistered(treatment)] };
  },
  scheduleNotificationTreatment(
    { data, token }: MutationScheduleNotificationTreatmentArgs,
    context: Context,
  ) {
    // The customer comes from the token alone, where the other mutations hand patientOf a cpf as
    // well.
    const customer = requireCustomer({ token }, context);
    const treatment = findTreatment(customer, ofId(Number(data.member_medication_id)), context);
    const { care_id, ...rebuy } = data.member_medication_info ?? {};
    // Both readers can throw, so they run before the first assignment takes effect. A second call
    // replaces the earlier schedule with one under a new id.
    const schedule = readSchedule(context.state.nextId(), data.schedule_info);
    // One that was registered by itself stays.
    treatment.rebuy = readRebuy(rebuy) ?? treatment.rebuy;
    treatment.schedule = schedule;
    if (care_id && findCare(care_id)) treatment.careId = care_id;
    return { schedule_info: toSchedule(schedule) };
  },
  updateSchedule({ scheduleId, data, token }: MutationUpdateScheduleArgs, context: Context) {
    const { cpf, care_id, ...rebuy } = data.member_medication_info;
    const treatment = findTreatment(patientOf({ cpf, token }, context), ofSchedule(scheduleId), context);
    // The id is kept, so apps can go on using the one they hold. The ids of the times are numbered
    // afresh from it.
    const schedule = readSchedule(scheduleId, data.schedule_info);
    // Unlike in scheduleNotificationTreatment, leaving out the date here removes the stored
    // repurchase.
    treatment.rebuy = readRebuy(rebuy);
    treatment.schedule = schedule;
    if (care_id && findCare(care_id)) treatment.careId = care_id;
    return { ...toSchedule(schedule), member_medication_info: toRegistered(treatment) };
  },
  registerRepurchaseDate({ id, data, token }: MutationRegisterRepurchaseDateArgs, context: Context) {
    const treatment = findTreatment(patientOf({ cpf: data.cpf, token }, context), ofId(id), context);
    treatment.rebuy = readRebuy(data);
    return done();
  },
  removeTreatment({ data, token }: MutationRemoveTreatmentArgs, context: Context) {
    const removed = findTreatment(
      patientOf({ cpf: data.cpf, token }, context),
      ofId(data.idTreatment),
      context,
    );
    // Compares objects and not ids, which works because findTreatment gives the stored one. The
    // schedule and repurchase date go with it, as they are part of the treatment.
    context.state.treatments = context.state.treatments.filter(other => other !== removed);
    return done();
  },
  removeSchedule({ data, token }: MutationRemoveScheduleArgs, context: Context) {
    const customer = patientOf({ cpf: data.cpf, token }, context);
    // Only the schedule goes; the treatment and its repurchase date stay.
    findTreatment(customer, ofSchedule(data.idSchedule), context).schedule = undefined;
    return done();
  },
  removeRepurchase({ data, token }: MutationRemoveRepurchaseArgs, context: Context) {
    const customer = patientOf({ cpf: data.cpf, token }, context);
    // Looked up by the treatment's id, since a repurchase has none of its own. Removing one that
    // isn't set succeeds as well.
    findTreatment(customer, ofId(data.idMemberMedication), context).rebuy = undefined;
    return done();
  },
};
