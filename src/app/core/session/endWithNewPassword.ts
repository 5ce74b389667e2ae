import { Container } from '../container';
import { FlashMessageService, FlashMessageType } from '../messages';
import { Localized } from '../texts';
import { openLogin } from './openLogin';
import { UserProvider } from './UserProvider';

/**
 * A changed password ends the session. Whoever has gone on from its form meanwhile keeps the pages that they are on, and
 * reads why they have to log in.
 */
export async function endWithNewPassword(): Promise<void> {
  await Container.get(UserProvider).expire();
  const { changePassword, errors } = Localized.strings;
  FlashMessageService.show(
    {
      type: FlashMessageType.Info,
      message: changePassword.success,
      link: errors.expiredSession.loginButton,
      onLinkTap: () => openLogin(),
      due: 'log-in',
    },
    true,
  );
}
