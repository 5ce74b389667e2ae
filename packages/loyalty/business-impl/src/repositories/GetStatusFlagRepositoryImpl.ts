import { UnprocessableEntityError } from '@zq-bc/ports';
import type { GetStatusFlagRepository, LoyaltyStatusFlag } from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import { reword } from './reword';

export class GetStatusFlagRepositoryImpl implements GetStatusFlagRepository {
  constructor(private readonly operations: Operations) {}

  async getStatusFlag(token?: string | null): Promise<LoyaltyStatusFlag | null> {
    const answer = await this.operations
      .run('GetStatusFlagRepository.getStatusFlag', { token })
      .catch(reword(UnprocessableEntityError, 'Token inválido'));
    return answer.newCheckZoltFlag;
  }
}
