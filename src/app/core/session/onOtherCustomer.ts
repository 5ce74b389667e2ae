import { Container } from '../container';
import { UserProvider } from './UserProvider';

/**
 * Runs when somebody else logs in than the last time. A session that has ended leaves its pages open for its customer;
 * this is for what those pages hold.
 */
export function onOtherCustomer(run: () => unknown): void {
  const session = Container.get(UserProvider);
  let last = session.getCustomerId();
  session.subscribe(() => {
    const customer = session.getCustomerId();
    if (customer === undefined || customer === last) return;
    const isOther = last !== undefined;
    last = customer;
    if (isOther) run();
  });
}
