import type { ReminderController } from '../../contracts';
import {
  Duration,
  Interval,
  type Medication,
  RunOutReminder,
  Schedule,
  ScheduleType,
  Timetable,
} from '../model';
import { AbstractReminderController } from './AbstractReminderController';

/** Gathers a reminder from screen to screen. */
export class ReminderControllerImpl extends AbstractReminderController implements ReminderController {
  private selectedMedication: Medication | null = null;
  private treatmentId: string | null = null;
  private schedules: Schedule[] = [];
  private readonly scheduleType = new ScheduleType();
  private readonly interval = new Interval();
  private readonly duration = new Duration();
  private readonly runOutReminder = new RunOutReminder();

  getInitialSchedule = () => new Schedule('08:00', '1');

  getSelectedMedication = () => this.selectedMedication;
  setSelectedMedication(medication: Medication | null): void {
    this.selectedMedication = medication;
  }

  setTreatmentId(id: string | null): void {
    this.treatmentId = id;
  }

  getSchedules = () => this.schedules;
  setSchedules(schedules: Schedule[]): void {
    this.schedules = schedules;
  }

  getScheduleType = () => this.scheduleType.getScheduleType();
  setScheduleType = (type: string) => this.scheduleType.setScheduleType(type);

  setAllDays = () => this.interval.setAllDays();
  setDaysInterval = (days: number) => this.interval.setDaysInterval(days);
  setWeekDays = (days: string[]) => this.interval.setWeekDays(days);

  setIniDate = (date: Date | null) => this.duration.setIniDate(date);
  setEndDate = (date: Date | null) => this.duration.setEndDate(date);
  setContinuous = () => this.duration.setContinuous();

  setRunOutReminder = (enabled: boolean) => this.runOutReminder.setEnabled(enabled);
  setRunOutReminderDate = (date: Date | null) => this.runOutReminder.setRunOutReminderDate(date);
  setRunOutReminderFrequency = (frequency: string | null) =>
    this.runOutReminder.setRunOutReminderFrequency(frequency);

  async onRegister(typeOfInterval: string): Promise<void> {
    const { selectedMedication: medication, treatmentId } = this;
    if (!medication || !treatmentId) {
      return this.show({ errorMessage: 'Escolha primeiro o medicamento do lembrete.' });
    }
    const { schedules, scheduleType, interval, duration, runOutReminder } = this;
    const timetable = new Timetable(schedules, scheduleType, interval, duration, runOutReminder);
    await this.attempt({
      reminder: timetable.toReminder(typeOfInterval),
      medication,
      send: async user => {
        const treatments = this.container.inject('TreatmentRepository');
        const id = await treatments.saveReminder(treatmentId, medication, timetable, typeOfInterval, user);
        this.selectedMedication = null;
        return id;
      },
    });
  }
}
