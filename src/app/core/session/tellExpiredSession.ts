import { Container } from '../container';
import { FlashMessageDuration, showError } from '../messages';
import { LocalNotifications } from '../push';
import { Localized } from '../texts';
import { isLoginOpen, openLogin } from './openLogin';

/**
 * Says that the session has ended, and what ends with it: the notices of products at once, those of doses with the last one
 * that the phone knows of. Whoever takes medicines reads it until they have logged in or closed it.
 */
export async function tellExpiredSession(hadReminders = false): Promise<void> {
  const notices = Container.get(LocalNotifications);
  const texts = Localized.strings.errors.expiredSession;
  const withReminders = (await notices.outliveSession()) ? texts.messageWithBoth : texts.messageWithReminders;
  const needsLogin = hadReminders || (await notices.needLogin());
  const otherwise = needsLogin ? texts.messageWithDoses : texts.message;
  const look = {
    link: texts.loginButton,
    // On the login itself it would lead nowhere.
    onLinkTap: isLoginOpen() ? undefined : () => openLogin(),
    ...(needsLogin ? { due: 'log-in' } : { until: 'log-in', messageDuration: FlashMessageDuration.Long }),
  };
  // After what the page says, which only knows of failures.
  showError(hadReminders ? withReminders : otherwise, look, true);
}
