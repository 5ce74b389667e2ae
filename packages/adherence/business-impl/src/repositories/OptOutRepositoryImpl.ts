import type { User } from '@zq-bc-account/business-impl/contracts';
import type { Operations } from '../../endpoints.generated';
import { foundOr, OptOutError } from './errors';

export class OptOutRepositoryImpl {
  constructor(private readonly operations: Operations) {}

  async optOut({ cpf }: User): Promise<void> {
    await foundOr(this.operations.change('OptOutRepository.optOut', { cpf }, 'repeat'), OptOutError);
  }
}
