import { NotFoundError } from '@zq-bc/ports';
import type { UserRepository } from '@zq-bc-account/business-impl/contracts';
import type { BalanceRepository } from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import { reword } from './reword';

const BAD_REQUEST = '400';

export class BalanceRepositoryImpl implements BalanceRepository {
  constructor(
    private readonly operations: Operations,
    private readonly users: UserRepository,
  ) {}

  async getBalance(): Promise<string | undefined> {
    try {
      const { token } = await this.users.getCurrentUser();
      const { getZoltBalance } = await this.operations.run('BalanceRepository.getBalance', { token });
      return getZoltBalance.score.toLocaleString('pt-BR');
    } catch (error) {
      if (/\d+/.exec((error as Error).message)?.[0] === BAD_REQUEST) return undefined;
      return reword(NotFoundError, 'Ocorreu um erro ao resgatar o saldo de pontos.')(error);
    }
  }
}
