import type { AccountCreationRepository, NewAccount } from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import { isPassword } from './isPassword';

export class AccountCreationRepositoryImpl implements AccountCreationRepository {
  constructor(private readonly operations: Operations) {}

  async createUser(user: NewAccount): Promise<void> {
    const { cpf, password } = user;
    await this.operations.change('AccountCreationRepository.createUser', user, async failure =>
      (await isPassword(this.operations, cpf, password, failure)) ? { createUser: { user } } : undefined,
    );
  }
}
