import { CustomerError, UnprocessableEntityError } from '@zq-bc/ports';
import type { GetStatusFlagRepository, LoyaltyStatusFlag } from '../../contracts';
import type { Operations } from '../../endpoints.generated';

export class GetStatusFlagRepositoryImpl implements GetStatusFlagRepository {
  constructor(private readonly operations: Operations) {}

  async getStatusFlag(token?: string | null): Promise<LoyaltyStatusFlag | null> {
    try {
      const answer = await this.operations.run('GetStatusFlagRepository.getStatusFlag', { token });
      return answer.newCheckZoltFlag;
    } catch (error) {
      throw error instanceof UnprocessableEntityError ? new CustomerError('Token inválido') : error;
    }
  }
}
