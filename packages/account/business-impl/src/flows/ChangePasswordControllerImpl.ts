import { messageFor, type Navigator, Results } from '@zq-bc/ports';
import type { ChangePasswordController, ChangePasswordRepository, PasswordChange } from '../../contracts';

const NOT_CHANGED = 'Não foi possível atualizar a senha do usuário';

/** The app puts its own `ChangePasswordControllerWrapper` in place of this. */
export class ChangePasswordControllerImpl extends Results implements ChangePasswordController {
  constructor(
    private readonly passwords: ChangePasswordRepository,
    private readonly navigator: Navigator,
  ) {
    super();
  }

  async updatePassword(change: PasswordChange): Promise<void> {
    const asker = this.ask();
    try {
      const isChanged = await this.passwords.updatePassword(change);
      if (isChanged) await asker.onSuccess('Senha atualizada com sucesso.');
      else asker.onError(NOT_CHANGED);
    } catch (error) {
      asker.onError(messageFor(error, NOT_CHANGED));
    }
  }

  navigate(): void {
    const { navigator } = this;
    navigator.endFlow(
      navigator.topKey(),
      ['account/user/change-password-screen'],
      'account/user/password-recovery-success',
    );
  }
}
