import { clock } from '@zq-bc/ports';
/** "RECURRENT": every day; "ALTERNATED": every so many days; "CUSTOM": on days of the week */
export type FrequencyType = 'RECURRENT' | 'ALTERNATED' | 'CUSTOM';

export type RepurchaseFrequency = 'WEEKLY' | 'BIWEEKLY' | 'MONTHLY' | 'SEMIANNUAL' | 'YEARLY';

/** A time of a dose, "HH:MM", and how much is taken. */
export class Schedule {
  constructor(
    public time = '',
    public quantity = '1',
  ) {}
}

/** Reminds the customer to buy the medicine again. */
export class RunOutReminder {
  constructor(
    private enabled = false,
    private reminderDate: Date | null = null,
    private reminderFrequency: string | null = null,
  ) {}

  setEnabled(enabled: boolean): void {
    this.enabled = enabled;
  }

  setRunOutReminderDate(day: Date | null): void {
    this.reminderDate = day;
  }

  setRunOutReminderFrequency(frequency: string | null): void {
    this.reminderFrequency = frequency;
  }

  isEnabled(): boolean {
    return this.enabled;
  }

  getRunOutReminderDate(): Date | null {
    return this.reminderDate;
  }

  getRunOutReminderFrequency(): string | null {
    return this.reminderFrequency;
  }
}

/** When a medicine is taken. Days are the phone's local midnights. */
export interface Reminder {
  /** Missing before it is saved. */
  id?: string | null;
  startDate: Date | null;
  /** None for a treatment without an end. */
  endDate: Date | null;
  schedules: Schedule[];
  /** One of `FrequencyType`. */
  frequencyType: string;
  /** The days between two of "ALTERNATED". */
  frequency: number | string | null;
  /** The days of "CUSTOM", "sunday" to "saturday". */
  weekDays: string[];
  /** Whether a day's doses are spread evenly. */
  isFixedInterval: boolean;
  runOutReminder: RunOutReminder;
}

export class ScheduleType {
  private type = '';

  setScheduleType(type: string): void {
    this.type = type;
  }

  getScheduleType(): string {
    return this.type;
  }
}

const ALL_DAYS = ['seg', 'ter', 'qua', 'qui', 'sex', 'sab', 'dom'];

/** On which days a medicine is taken: every so many days, or on days of the week. */
export class Interval {
  private daysInterval = 0;
  private weekDays: string[] = [];

  setDaysInterval(days: number): void {
    this.daysInterval = days;
    this.weekDays = [];
  }

  setWeekDays(days: string[]): void {
    this.daysInterval = 0;
    this.weekDays = days;
  }

  setAllDays(): void {
    this.setWeekDays(ALL_DAYS);
  }

  getDaysInterval(): number {
    return this.daysInterval;
  }

  getWeekDays(): string[] {
    return this.weekDays;
  }

  isAllDays(): boolean {
    return this.daysInterval === 0 && this.weekDays.length === ALL_DAYS.length;
  }
}

/** From when until when a medicine is taken. */
export class Duration {
  private iniDate: Date | null = null;
  private endDate: Date | null = null;

  setIniDate(date: Date | null): void {
    this.iniDate = date;
  }

  setEndDate(date: Date | null): void {
    this.endDate = date;
  }

  setContinuous(): void {
    this.iniDate = null;
    this.endDate = null;
  }

  getIniDate(): Date | null {
    return this.iniDate;
  }

  getEndDate(): Date | null {
    return this.endDate;
  }

  isContinuous(): boolean {
    return !this.iniDate && !this.endDate;
  }
}

/** A reminder as it was gathered step by step. */
export class Timetable {
  constructor(
    readonly schedules: Schedule[],
    readonly scheduleType: ScheduleType,
    readonly interval: Interval,
    readonly duration: Duration,
    readonly runOutReminder: RunOutReminder,
  ) {}

  toReminder(typeOfInterval: string): Reminder {
    const { interval, duration } = this;
    return {
      startDate: duration.getIniDate() ?? clock.now(),
      endDate: duration.getEndDate(),
      schedules: this.schedules,
      frequencyType: this.scheduleType.getScheduleType(),
      frequency: interval.getDaysInterval(),
      weekDays: interval.getWeekDays(),
      isFixedInterval: typeOfInterval === 'fix-interval',
      runOutReminder: this.runOutReminder,
    };
  }
}

/** What a customer can choose in a reminder's form. */
export interface ReminderOption<Value extends string = string> {
  value: Value;
  label: string;
}
