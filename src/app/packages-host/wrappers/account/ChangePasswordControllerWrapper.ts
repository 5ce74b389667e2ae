import { CustomerError, messageFor, type Navigator, Results } from '@zq-bc/ports';
import type {
  ChangePasswordController,
  ChangePasswordRepository,
  PasswordChange,
} from '@zq-bc-account/business-impl/contracts';
import { Container } from '~/app/core/container';
import { endWithNewPassword, UserProvider } from '~/app/core/session';

const NOT_CHANGED = 'Não foi possível atualizar a senha do usuário';

/** After a change of password the customer logs in anew. */
export class ChangePasswordControllerWrapper extends Results implements ChangePasswordController {
  private readonly session = Container.get(UserProvider);

  constructor(
    private readonly passwords: ChangePasswordRepository,
    private readonly navigator: Navigator,
  ) {
    super();
  }

  async updatePassword(change: PasswordChange): Promise<void> {
    const asker = this.ask();
    const screen = this.navigator.topKey();
    try {
      const isChanged = await this.passwords.updatePassword(change);
      if (isChanged !== true) throw new CustomerError(NOT_CHANGED);
      // First: the form closes with the session.
      if (this.leadOn(screen)) await this.session.logout();
      else await endWithNewPassword();
      await asker.onSuccess(isChanged);
    } catch (error) {
      asker.onError(messageFor(error, NOT_CHANGED));
    }
  }

  navigate(): void {
    this.leadOn(this.navigator.topKey());
  }

  private leadOn(screen: string | undefined): boolean {
    const result = 'account/user/password-recovery-success';
    return this.navigator.endFlow(screen, ['account/user/change-password-screen'], result);
  }
}
