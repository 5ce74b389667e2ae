import type { AccountCreationRepository, NewAccount } from '../../contracts';
import type { Operations } from '../Operations';

export class AccountCreationRepositoryImpl implements AccountCreationRepository {
  constructor(private readonly operations: Operations) {}

  async createUser(user: NewAccount): Promise<void> {
    await this.operations.run('AccountCreationRepository.createUser', user);
  }
}
