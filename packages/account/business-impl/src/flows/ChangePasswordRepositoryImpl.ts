import type { ChangePasswordRepository, PasswordChange } from '../../contracts';
import type { Operations } from '../Operations';

export class ChangePasswordRepositoryImpl implements ChangePasswordRepository {
  constructor(private readonly operations: Operations) {}

  async updatePassword(change: PasswordChange): Promise<boolean> {
    const answer = await this.operations.run<{ changePassword?: unknown }>(
      'ChangePasswordRepository.updatePassword',
      change,
    );
    return Boolean(answer.changePassword);
  }
}
