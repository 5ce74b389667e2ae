import type { DayToSchedule, SchedulesRepository, TimeSchedule } from '../../contracts';
import type { Operations, SchedulePeriodInput } from '../../endpoints.generated';

export class SchedulesRepositoryImpl implements SchedulesRepository {
  constructor(private readonly operations: Operations) {}

  async getMaxSlotsPerUser(): Promise<number> {
    const answer = await this.operations.run('SchedulesRepository.getMaxSlotsPerUser');
    return answer.scheduleGetMaxMulti;
  }

  async getScheduleDate(serviceId: string): Promise<DayToSchedule[]> {
    const answer = await this.operations.run('SchedulesRepository.getScheduleDate', { serviceId });
    return answer.scheduleGetMaxDaysToSchedule.daysToSchedule;
  }

  /** The back end tells of the days after the one that it was asked for as well. */
  async getSchedules(period: SchedulePeriodInput): Promise<TimeSchedule[]> {
    const answer = await this.operations.run('SchedulesRepository.getSchedules', { period });
    return answer.scheduleGetAvailableDays.flatMap(({ date, timeSchedule }) =>
      date === period.date ? (timeSchedule ?? []) : [],
    );
  }
}
