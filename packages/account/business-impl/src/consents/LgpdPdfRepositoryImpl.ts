import { CustomerError, type DocumentDatabase, type EnvironmentConfig, NotFoundError } from '@zq-bc/ports';
import type { LgpdPdfRepository } from '../../contracts';

/**
 * Where the privacy policy lies. A remote document can name another place than the build does.
 * The app puts its own `LgpdPdfRepositoryWrapper` in place of this.
 */
export class LgpdPdfRepositoryImpl implements LgpdPdfRepository {
  constructor(
    private readonly documents: DocumentDatabase,
    private readonly environment: EnvironmentConfig,
  ) {}

  async getPdf(): Promise<string> {
    const found = this.documents.getById<{ url?: string }>('data_privacy_pdf', 'staging');
    const document = await found.catch(error => {
      throw error instanceof NotFoundError
        ? new CustomerError('Ocorreu um erro ao carregar o regulamento')
        : error;
    });
    return document?.url || this.environment.getByKey('PRIVACY_POLICY_URL');
  }
}
