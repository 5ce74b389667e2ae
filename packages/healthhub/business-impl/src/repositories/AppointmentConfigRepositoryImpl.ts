import type { CacheStore } from '@zq-bc/ports';
import type { AppointmentConfigRepository } from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import { cacheFirst } from './cacheFirst';

export class AppointmentConfigRepositoryImpl implements AppointmentConfigRepository {
  constructor(
    private readonly operations: Operations,
    private readonly cache: CacheStore,
  ) {}

  getMaxSlotsPerUser(): Promise<number> {
    return cacheFirst(this.cache, 'appointmentQuantity', async () => {
      const answer = await this.operations.run('AppointmentConfigRepository.getMaxSlotsPerUser');
      return answer.scheduleGetMaxMulti;
    });
  }
}
