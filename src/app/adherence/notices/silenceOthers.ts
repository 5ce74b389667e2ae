import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { LocalNotifications, type Notice } from '~/app/core/push';
import { UserProvider } from '~/app/core/session';

/** The name under which the phone keeps the doses' notices */
export const FEATURE = 'adherence';

/**
 * Doses go on ringing when a session has ended by itself, until somebody else logs in: then they go at once. Whoever closes
 * the app right then has it done at the next start.
 */
export function silenceOthers(): void {
  const session = Container.get(UserProvider);
  let last: string | undefined;
  const follow = () => {
    const customer = session.getCustomerId();
    if (customer === last) return;
    last = customer;
    if (!customer) return;
    const isOthers = ({ kind }: Notice) => (kind.userInfo?.customer ?? customer) !== customer;
    Container.get(LocalNotifications).cancel(FEATURE, isOthers).catch(captureException);
  };
  session.subscribe(follow);
  follow();
}
