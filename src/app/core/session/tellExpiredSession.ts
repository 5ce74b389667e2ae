import { Container } from '../container';
import { FlashMessageDuration, showError } from '../messages';
import { LocalNotifications } from '../push';
import { Localized } from '../texts';
import { openLogin } from './openLogin';

/**
 * Says that the session has ended, and what ends with it: the notices of products at once, those of doses with the last one
 * that the phone knows of. Whoever takes medicines reads it until they have logged in or closed it.
 */
export async function tellExpiredSession(hadReminders = false): Promise<void> {
  const hasDoses = await Container.get(LocalNotifications).needLogin();
  const { message, messageWithReminders, messageWithDoses, loginButton } =
    Localized.strings.errors.expiredSession;
  const ofDoses = hasDoses ? messageWithDoses : message;
  const stay = hadReminders || hasDoses ? { due: 'log-in' } : { messageDuration: FlashMessageDuration.Long };
  showError(hadReminders ? messageWithReminders : ofDoses, {
    link: loginButton,
    onLinkTap: () => openLogin(),
    ...stay,
  });
}
