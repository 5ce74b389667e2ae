import { CustomerError, isSessionOver, messageFor, type Navigator, Results } from '@zq-bc/ports';
import type {
  ChangePasswordController,
  ChangePasswordRepository,
  PasswordChange,
} from '@zq-bc-account/business-impl/contracts';
import { Container } from '~/app/core/container';
import { endWithNewPassword, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';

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
      if (isChanged !== true) throw new CustomerError(Localized.strings.changePassword.notChanged);
      // First: the form closes with the session.
      if (this.leadOn(screen)) await this.session.logout();
      else await endWithNewPassword();
      await asker.onSuccess(isChanged);
    } catch (error) {
      const message = messageFor(error, Localized.strings.changePassword.notChanged);
      asker.onError(isSessionOver(error) ? '' : message);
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
