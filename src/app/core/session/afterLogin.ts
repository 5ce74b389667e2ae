import { Container } from '../container';
import { captureException } from '../logging';
import { UserProvider } from './UserProvider';

/** The first screen comes first. */
const DELAY = 5000;

type Work = () => Promise<unknown>;

/** Does what can wait after each login, and each time that the app starts with a customer; `otherwise` when it has none. */
export function afterLogin(work: Work, otherwise?: Work): void {
  const session = Container.get(UserProvider);
  const wait = (run: Work) => void setTimeout(() => void run().catch(captureException), DELAY);
  session.onLogin(() => wait(work));
  if (!otherwise) return;
  void session.restored.then(() => {
    if (!session.isLogged()) wait(otherwise);
  });
}
