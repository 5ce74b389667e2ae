import { brandOf, CustomerError, type EnvironmentConfig, NotFoundError } from '@zq-bc/ports';
import type { HelpItem, HelpPage, HelpRepository } from '../../contracts';
import { getHelpTopics } from '../content/getHelpTopics';

export class HelpRepositoryImpl implements HelpRepository {
  constructor(private readonly environment: EnvironmentConfig) {}

  async getItems(): Promise<HelpItem[]> {
    try {
      return getHelpTopics(brandOf(this.environment)).map(({ html, ...item }) => item);
    } catch (error) {
      if (!(error instanceof NotFoundError)) throw error;
      throw new CustomerError('Ocorreu um erro ao carregar a lista de ajuda');
    }
  }

  getPage(page: string): HelpPage | undefined {
    return getHelpTopics(brandOf(this.environment)).find(topic => topic.page === page);
  }
}
