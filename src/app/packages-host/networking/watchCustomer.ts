import { AnswerUnheardError } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';

/** Gives a check that fails once the customer who is here now has left: the answer is for nobody else. */
export function watchCustomer(): () => void {
  const session = Container.get(UserProvider);
  const customer = session.getCustomerId();
  return () => {
    const hasLeft = customer !== undefined && customer !== session.getCustomerId();
    if (hasLeft) throw new AnswerUnheardError(Localized.strings.errors.expiredSession.message);
  };
}
