import type { AccountCreationRepository, NewAccount } from '../../contracts';
import type { Operations } from '../../endpoints.generated';

export class AccountCreationRepositoryImpl implements AccountCreationRepository {
  constructor(private readonly operations: Operations) {}

  async createUser(user: NewAccount): Promise<void> {
    await this.operations.run('AccountCreationRepository.createUser', user);
  }
}
