import type { CacheStore } from '@zq-bc/ports';
import type { HealthHubCategory, HealthHubCategoryRepository, HealthHubService } from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import { cacheFirst } from './cacheFirst';

export class HealthHubCategoryRepositoryImpl implements HealthHubCategoryRepository {
  private categories: readonly HealthHubCategory[] = [];

  constructor(
    private readonly operations: Operations,
    private readonly cache: CacheStore,
  ) {}

  getCategories(): Promise<readonly HealthHubCategory[]> {
    return cacheFirst(this.cache, 'health-hub-categories', async () => {
      const answer = await this.operations.run('HealthHubCategoryRepository.getCategories');
      this.categories = answer.scheduleGetServicesByCategories.map(category => ({
        ...category,
        services: category.services.map(service => ({ ...service, id: String(service.id) })),
      }));
      return this.categories;
    });
  }

  getServices(type: string): Promise<readonly HealthHubService[]> {
    return cacheFirst(this.cache, `health-hub-${type}-services`, async () => {
      const categories = this.categories.length > 0 ? this.categories : await this.getCategories();
      return categories.find(category => category.type === type)?.services ?? [];
    });
  }
}
