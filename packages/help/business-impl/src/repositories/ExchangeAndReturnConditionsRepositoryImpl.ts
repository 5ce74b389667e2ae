import { CustomerError, type FeatureFlag, type FlagValue, NotFoundError } from '@zq-bc/ports';
import type { ExchangeAndReturnConditionsRepository } from '../../contracts';

export class ExchangeAndReturnConditionsRepositoryImpl implements ExchangeAndReturnConditionsRepository {
  constructor(private readonly featureFlag: FeatureFlag) {}

  async getContent(): Promise<FlagValue> {
    try {
      return this.featureFlag.get('exchange_return_pdp');
    } catch (error) {
      if (!(error instanceof NotFoundError)) throw error;
      throw new CustomerError('Ocorreu um erro ao carregar troca e devolução');
    }
  }
}
