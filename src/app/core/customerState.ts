import { Container } from './container';
import { captureException } from './logging';
import { StateContainer } from './StateContainer';

type Reset = (hasExpired: boolean) => unknown;

/** What is held in memory of the customer, by those that hold something now. */
class CustomerState {
  readonly resets = new Set<Reset>();
}

/**
 * Runs `reset` whenever the customer goes: at a log-out, when the session ends, and when another customer logs in over
 * it. Called where the state is made, and told whether the session has ended by itself. Gives the way to end it, for state
 * that a page takes with it.
 */
export function resetWithCustomer(reset: Reset): () => void {
  const { resets } = Container.get(CustomerState);
  resets.add(reset);
  return () => {
    resets.delete(reset);
  };
}

/** For the session alone, which knows when the customer goes. */
export async function resetCustomerState(hasExpired = false): Promise<void> {
  const running = [...Container.get(CustomerState).resets].map(async reset => reset(hasExpired));
  await Promise.all(running.map(done => done.catch(captureException)));
}

/** A container whose state belongs to the customer. With the customer gone, it is as it was when it was made. */
export abstract class CustomerContainer<State extends object> extends StateContainer<State> {
  constructor() {
    super();
    resetWithCustomer(() => this.reset());
  }

  /** What it does when the customer goes. */
  reset(): unknown {
    return this.resetState();
  }
}
