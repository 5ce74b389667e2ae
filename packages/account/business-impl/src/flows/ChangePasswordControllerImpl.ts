import { messageFor, type Navigator, Results } from '@zq-bc/ports';
import type { ChangePasswordController, ChangePasswordRepository, PasswordChange } from '../../contracts';

const NOT_CHANGED = 'Não foi possível atualizar a senha do usuário';

export class ChangePasswordControllerImpl extends Results implements ChangePasswordController {
  constructor(
    private readonly passwords: ChangePasswordRepository,
    private readonly navigator: Navigator,
  ) {
    super();
  }

  async updatePassword(change: PasswordChange): Promise<void> {
    try {
      const isChanged = await this.passwords.updatePassword(change);
      if (isChanged) await this.onSuccess('Senha atualizada com sucesso.');
      else this.onError(NOT_CHANGED);
    } catch (error) {
      this.onError(messageFor(error, NOT_CHANGED));
    }
  }

  navigate(): void {
    this.navigator.endFlow(['account/user/change-password-screen'], 'account/user/password-recovery-success');
  }
}
