import type { HealthHubCategory, HealthHubCategoryRepository, HealthHubService } from '../../contracts';
import type { Operations } from '../../endpoints.generated';

export class HealthHubCategoryRepositoryImpl implements HealthHubCategoryRepository {
  constructor(private readonly operations: Operations) {}

  async getCategories(): Promise<HealthHubCategory[]> {
    const answer = await this.operations.run('HealthHubCategoryRepository.getCategories');
    return answer.scheduleGetServicesByCategories.map(category => ({
      ...category,
      services: category.services.map(service => ({ ...service, id: String(service.id) })),
    }));
  }

  async getServices(type: string): Promise<readonly HealthHubService[]> {
    return (await this.getCategories()).find(category => category.type === type)?.services ?? [];
  }
}
