import type { ChangePasswordRepository, PasswordChange } from '../../contracts';
import type { Operations } from '../../endpoints.generated';

export class ChangePasswordRepositoryImpl implements ChangePasswordRepository {
  constructor(private readonly operations: Operations) {}

  async updatePassword(change: PasswordChange): Promise<boolean> {
    const answer = await this.operations.run('ChangePasswordRepository.updatePassword', change);
    // Only a plain no is a refusal.
    return answer.changePassword !== false;
  }
}
