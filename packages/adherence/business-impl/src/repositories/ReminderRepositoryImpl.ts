import type { User } from '@zq-bc-account/business-impl/contracts';
import type { ReminderRepository, TreatmentRepository } from '../../contracts';
import type { Operations } from '../endpoints';
import type { Reminder, ReminderOption, RepurchaseFrequency } from '../model';
import { createReminder } from './createReminder';
import { foundOr, TreatmentNotFoundError } from './errors';
import { toRepurchase, toScheduleInfo } from './toScheduleInfo';

const option = <Value extends string>(value: Value, label: string) => ({ value, label });

const runOutOptions: ReminderOption<RepurchaseFrequency>[] = [
  option('WEEKLY', 'Toda semana'),
  option('BIWEEKLY', 'A cada quinze dias'),
  option('MONTHLY', 'Todo mês'),
  option('SEMIANNUAL', 'A cada seis meses'),
  option('YEARLY', 'Anualmente'),
];

const weekDayOptions = [
  option('sunday', 'DOM'),
  option('monday', 'SEG'),
  option('tuesday', 'TER'),
  option('wednesday', 'QUA'),
  option('thursday', 'QUI'),
  option('friday', 'SEX'),
  option('saturday', 'SÁB'),
];

const fixedIntervalOptions = [1, 2, 3, 4, 6, 8, 12, 24].map(doses => {
  const hours = 24 / doses;
  const unit = hours === 1 ? 'hora' : 'horas';
  return option(String(doses), `${doses}x ao dia (${hours} em ${hours} ${unit})`);
});

/** The reminders of the doses. */
export class ReminderRepositoryImpl implements ReminderRepository {
  constructor(
    private readonly operations: Operations,
    private readonly treatments: TreatmentRepository,
  ) {}

  async create(
    treatmentId: string | undefined,
    medicationId: string,
    reminder: Reminder,
    user: User,
  ): Promise<string> {
    const getTreatments = (cpf: string) => this.treatments.getTreatments(cpf);
    const created = { treatmentId, medicationId, reminder, user };
    return createReminder(this.operations, 'ReminderRepository.create', getTreatments, created);
  }

  async update(treatmentId: string | undefined, reminder: Reminder, { cpf }: User): Promise<void> {
    const repurchase = toRepurchase(reminder);
    const hasRepurchase = Object.values(repurchase).some(Boolean);
    const schedule = toScheduleInfo(reminder);
    const schedule_times_info = schedule.schedule_times_info.map(time => ({
      ...time,
      dose: String(time.dose),
    }));
    const data = {
      member_medication_info: { cpf, ...(hasRepurchase && repurchase), care_id: treatmentId },
      schedule_info: { ...schedule, schedule_times_info },
    };
    const variables = { scheduleId: Number(reminder.id), data };
    const answer = this.operations.change('ReminderRepository.update', variables, 'repeat');
    await foundOr(answer, TreatmentNotFoundError);
  }

  getRunOutReminderOptions = () => runOutOptions;
  getWeekDayFrequencyOptions = () => weekDayOptions;
  getFixedIntervalOptions = () => fixedIntervalOptions;
}
