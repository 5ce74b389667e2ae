import { Container } from '../container';
import { captureException } from '../logging';
import { UserProvider } from './UserProvider';

/** The first screen comes first. */
const DELAY = 5000;

/** Does what can wait after each login, and each time that the app starts with a customer. */
export function afterLogin(work: () => Promise<unknown>): void {
  Container.get(UserProvider).onLogin(() => {
    setTimeout(() => void work().catch(captureException), DELAY);
  });
}
