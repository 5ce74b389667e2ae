import { brandOf, CustomerError, type EnvironmentConfig } from '@zq-bc/ports';
import type { User } from '@zq-bc-account/business-impl/contracts';
import type { TreatmentRepository } from '../../contracts';
import type { SearchQuery } from '../../endpoints.generated';
import { toDoses } from '../doses/DosesToRing';
import type { Operations } from '../endpoints';
import type {
  Medication,
  MedicationReason,
  MedicationRegisterDTO,
  MedicationTreatment,
  NextDoses,
  Timetable,
  Treatment,
  TreatmentDetails,
  TreatmentsPage,
} from '../model';
import { createReminder } from './createReminder';
import {
  foundOr,
  LastPurchasesNotFoundError,
  MedicationNotFoundError,
  orNone,
  ReasonNotFoundError,
  ReminderNotFoundError,
  TreatmentNotFoundError,
} from './errors';
import { toNextTreatments, toNotifications } from './nextTreatments';
import { toMedication, toTreatment } from './toTreatment';

const REASONS_A_PAGE = 10;
/** The latest orders only */
const pagination = { page: 0, window: 10 };

type Product = NonNullable<SearchQuery['search']>['products'][number];
const done = { message: 'OK' };

const toChoice = (product: Product): MedicationRegisterDTO => ({
  id: '',
  code: product.skuString,
  name: product.name,
  dosage: product.dosage ?? '',
  activeIngredientIds: product.activeNumberIngredient ?? [],
  activeIngredient: product.activeIngredient ?? '',
  brand: product.brand ?? '',
  adherence: product.adherence,
});

/** What the customer takes, and what it is taken for. */
export class TreatmentRepositoryImpl implements TreatmentRepository {
  constructor(
    private readonly operations: Operations,
    private readonly environment: EnvironmentConfig,
  ) {}

  async search(query: string, _user: User): Promise<MedicationRegisterDTO[]> {
    const searchInput = { term: query, searchApiVersion: 'LINX' };
    const answer = this.operations.run('TreatmentRepository.searchMedication', { searchInput });
    const { search } = await foundOr(answer, MedicationNotFoundError);
    return (search?.products ?? []).filter(({ adherence }) => adherence).map(toChoice);
  }

  /** In the order in which they were bought, each as often. */
  async getLastPurchases(_user: User): Promise<MedicationRegisterDTO[]> {
    const answer = this.operations.run('TreatmentRepository.lastPurchases', { pagination });
    const { listOrder } = await foundOr(answer, LastPurchasesNotFoundError);
    const products = (listOrder.orders ?? []).flatMap(order => order?.products ?? []);
    return products.filter(({ adherence }) => adherence).map(toChoice);
  }

  getReasons(offset: number): Promise<MedicationReason[]> {
    const filters = { offset: String(offset), limit: '-1' };
    return this.askReasons('TreatmentRepository.getReasons', filters);
  }

  /** One more than a page is asked for, which tells whether there is another. */
  async getReasonsByQuery(query: string, page = 1): Promise<{ items: MedicationReason[]; hasMore: boolean }> {
    const offset = String((page - 1) * REASONS_A_PAGE);
    const found = await this.askReasons('TreatmentRepository.getReasonsByQuery', {
      term: query,
      offset,
      limit: String(REASONS_A_PAGE + 1),
    });
    return { items: found.slice(0, REASONS_A_PAGE), hasMore: found.length > REASONS_A_PAGE };
  }

  async getTreatments(cpf: string): Promise<Treatment[]> {
    const answer = this.operations.run('TreatmentRepository.getTreatment', { cpf });
    const { memberCares } = await foundOr(answer, TreatmentNotFoundError);
    return (memberCares.member_cares_info ?? []).map(toTreatment);
  }

  async getTreatmentsPaginated(cpf: string, offset = 0, limit = 15): Promise<TreatmentsPage> {
    const answer = this.operations.run('TreatmentRepository.getTreatmentPaginated', { cpf, offset, limit });
    const { memberCaresPaginated: page } = await foundOr(answer, TreatmentNotFoundError);
    const { member_cares_info, total_member_medication, metadata } = page;
    return { treatments: (member_cares_info ?? []).map(toTreatment), total_member_medication, metadata };
  }

  async getNextTreatments(cpf: string): Promise<NextDoses> {
    const answer = this.operations.run('TreatmentRepository.getNextTreatmentsList', { cpf });
    const { listNotifications } = await foundOr(answer, TreatmentNotFoundError);
    const { schedules_info, active_medications, is_first_medication } = listNotifications;
    const doses = schedules_info ?? [];
    return {
      active_medications,
      is_first_medication,
      treatments: toNextTreatments(doses),
      notifications: toNotifications(doses),
      doses: toDoses(doses),
    };
  }

  async getTreatment(medicationId: string, cpf: string): Promise<TreatmentDetails> {
    const variables = { cpf, treatmentId: Number(medicationId) };
    const answer = this.operations.run('TreatmentRepository.getTreatmentDetails', variables);
    const { member_medication_info: record } = (await foundOr(answer, ReminderNotFoundError))
      .treatmentAdherenceId;
    if (!record) throw new ReminderNotFoundError();
    return { ...record.care_info, medications: toMedication(record) };
  }

  /** One that was there already, or came from another phone, keeps its reminder. */
  async save(user: User, medication: MedicationRegisterDTO, reasonId?: string): Promise<Medication> {
    const { name, dosage, code, activeIngredientIds } = medication;
    const held = new Set((await this.list(user)).map(({ id }) => id));
    const member_medication_info = {
      flag: brandOf(this.environment) === 'Calmiquor' ? 'QUOR' : 'CALMITOV',
      cpf: user.cpf,
      vuc_code: user.vucCode,
      customer_id: user.id,
      legacy_id: user.legacyId,
      medication_info: { code, medication_name: name, dosage, active_ingredients: activeIngredientIds },
      care_id: reasonId,
    };
    const data = { channel: 'APP', is_caregiver_version: true, member_medication_info };
    const findOut = async () => {
      const found = await this.find(user, other => other.code === code);
      if (!found) return undefined;
      const isNew = !found.reminder?.id && !held.has(found.id);
      const member_medication_info = isNew ? { id: Number(found.id) } : null;
      return { registerMedicationTreatment: { member_medication_info } };
    };
    const answer = await this.operations.change('TreatmentRepository.saveTreatment', { data }, findOut, {
      isNo: ({ registerMedicationTreatment }) => !registerMedicationTreatment.member_medication_info,
    });
    const { member_medication_info: saved } = answer.registerMedicationTreatment;
    if (!saved) throw new CustomerError('Tratamento já existe!');
    return { id: String(saved.id), name, dosage, code, activeIngredientIds };
  }

  saveReminder(
    treatmentId: string,
    { id: medicationId }: Medication,
    timetable: Timetable,
    typeOfInterval: string,
    user: User,
  ): Promise<string> {
    const reminder = timetable.toReminder(typeOfInterval);
    const getTreatments = (cpf: string) => this.getTreatments(cpf);
    const created = { treatmentId, medicationId, reminder, user };
    return createReminder(this.operations, 'TreatmentRepository.saveReminder', getTreatments, created);
  }

  async update(reasonId: string, medicationId: string, { cpf }: User): Promise<void> {
    const variables = { medicationId: Number(medicationId), data: { cpf, care_id: reasonId } };
    const answer = this.operations.change('TreatmentRepository.updateTreatmentReasons', variables, 'repeat');
    await foundOr(answer, TreatmentNotFoundError);
  }

  async remove(medicationId: string, user: User): Promise<void> {
    const data = { cpf: user.cpf, idTreatment: Number(medicationId) };
    const isIt = ({ id }: Medication) => id === medicationId;
    const whenLost = this.whenGone(user, isIt, { removeTreatment: done });
    const answer = this.operations.change('TreatmentRepository.removeTreatment', { data }, whenLost);
    await foundOr(answer, ReminderNotFoundError);
  }

  async removeReminder(scheduleId: string, user: User): Promise<void> {
    const data = { cpf: user.cpf, idSchedule: Number(scheduleId) };
    const hasIt = ({ reminder }: MedicationTreatment) => reminder?.id === scheduleId;
    const whenLost = this.whenGone(user, hasIt, { removeSchedule: done });
    const answer = this.operations.change('TreatmentRepository.removeReminder', { data }, whenLost);
    await foundOr(answer, ReminderNotFoundError);
  }

  async removeRepurchase(medicationId: string, user: User): Promise<void> {
    const data = { cpf: user.cpf, idMemberMedication: Number(medicationId) };
    const hasIt = ({ id, reminder }: MedicationTreatment) =>
      id === medicationId && Boolean(reminder?.runOutReminder.getRunOutReminderDate());
    const whenLost = this.whenGone(user, hasIt, { removeRepurchase: done });
    const answer = this.operations.change('TreatmentRepository.removeRepurchase', { data }, whenLost);
    await foundOr(answer, ReminderNotFoundError);
  }

  private async askReasons(
    key: 'TreatmentRepository.getReasons' | 'TreatmentRepository.getReasonsByQuery',
    filters: { term?: string; offset: string; limit: string },
  ): Promise<MedicationReason[]> {
    const answer = this.operations.run(key, { filters });
    return (await foundOr(answer, ReasonNotFoundError)).listCare.cares_info ?? [];
  }

  private async list({ cpf }: User): Promise<MedicationTreatment[]> {
    return (await orNone(this.getTreatments(cpf))).flatMap(({ medications }) => medications);
  }

  private async find(user: User, isIt: (medication: MedicationTreatment) => boolean) {
    return (await this.list(user)).find(isIt);
  }

  /** What was removed is gone from the treatments. */
  private whenGone<Answer>(user: User, isIt: (medication: MedicationTreatment) => boolean, answer: Answer) {
    return async () => ((await this.find(user, isIt)) ? undefined : answer);
  }
}
