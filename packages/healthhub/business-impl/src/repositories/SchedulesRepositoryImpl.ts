import type { AvailableSchedule, SchedulesRepository } from '../../contracts';
import type { Operations } from '../../endpoints.generated';

export class SchedulesRepositoryImpl implements SchedulesRepository {
  constructor(private readonly operations: Operations) {}

  async getSchedules(
    storeId: string,
    serviceId: string,
    multi: number,
    date: string,
  ): Promise<AvailableSchedule[]> {
    const period = { storeId, serviceId, multi, date };
    const answer = await this.operations.run('SchedulesRepository.getSchedules', period);
    return answer.scheduleGetAvailableDays;
  }
}
