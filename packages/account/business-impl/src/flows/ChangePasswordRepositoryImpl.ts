import type { ChangePasswordRepository, PasswordChange, UserRepository } from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import { isPassword } from './isPassword';

export class ChangePasswordRepositoryImpl implements ChangePasswordRepository {
  constructor(
    private readonly operations: Operations,
    private readonly users: UserRepository,
  ) {}

  async updatePassword(change: PasswordChange): Promise<boolean> {
    const { cpf } = await this.users.getUser();
    const key = 'ChangePasswordRepository.updatePassword';
    const answer = await this.operations.change(key, change, async failure =>
      (await isPassword(this.operations, cpf, change.newPassword, failure))
        ? { changePassword: true }
        : undefined,
    );
    // Only a plain no is a refusal.
    return answer.changePassword !== false;
  }
}
