import type { CacheStore } from '@zq-bc/ports';
import type { HealthHubDateRepository, ScheduleDateSettings } from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import { cacheFirst } from './cacheFirst';

export class HealthHubDateRepositoryImpl implements HealthHubDateRepository {
  constructor(
    private readonly operations: Operations,
    private readonly cache: CacheStore,
  ) {}

  getScheduleDate(serviceId: string): Promise<ScheduleDateSettings> {
    return cacheFirst(this.cache, 'appointmentDate', async () => {
      const answer = await this.operations.run('HealthHubDateRepository.getScheduleDate', { serviceId });
      return answer.scheduleGetMaxDaysToSchedule;
    });
  }
}
