import { CustomerError, NotFoundError } from '@zq-bc/ports';
import type { BalanceRepository } from '../../contracts';
import type { Operations } from '../../endpoints.generated';

const BAD_REQUEST = '400';

export class BalanceRepositoryImpl implements BalanceRepository {
  constructor(private readonly operations: Operations) {}

  async getBalance(): Promise<string | number | undefined> {
    try {
      const { getZoltBalance } = await this.operations.run('BalanceRepository.getBalance');
      return getZoltBalance.score.toLocaleString('pt-BR');
    } catch (error) {
      if (error instanceof NotFoundError)
        throw new CustomerError('Ocorreu um erro ao resgatar o saldo de pontos.');
      return /\d+/.exec((error as Error).message)?.[0] === BAD_REQUEST ? undefined : 0;
    }
  }
}
