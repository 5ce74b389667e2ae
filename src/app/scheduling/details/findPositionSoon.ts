import { Container } from '~/app/core/container';
import { LocationProvider } from '~/app/core/location';

/** Some devices look for themselves for a long time; the details don't wait for that. */
const PATIENCE = 1000;

/** Where the customer is, when they have allowed it and the phone knows at once. */
export async function findPositionSoon() {
  const found = Container.get(LocationProvider)
    .getLocation(false, 6)
    .then(({ location }) => location)
    .catch(() => undefined);
  const giveUp = new Promise<undefined>(resolve => setTimeout(() => resolve(undefined), PATIENCE));
  return Promise.race([found, giveUp]);
}
