import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { captureException } from '~/app/core/logging';
import { LocalDataSource } from '~/app/core/storage';

interface LostOrderState {
  /** The newest order before it; `null` when there was none. Not set while no order is in doubt. */
  before?: string | null;
}

const KEY = 'checkout-orderInDoubt';

/**
 * Remembers that an order was sent, until its customer has been told how it ended. The phone keeps it too: the app may be
 * closed, or its page reloaded, before the answer is there.
 */
export class LostOrder extends CustomerContainer<LostOrderState> {
  state: LostOrderState = { before: undefined };
  private readonly store = Container.get(LocalDataSource);

  constructor() {
    super();
    void this.store.get<LostOrderState>(KEY).then(kept => {
      if (kept && this.state.before === undefined) this.setState(kept);
    });
  }

  keep(before: string | null): void {
    this.setState({ before });
    this.store.set(KEY, { before }).catch(captureException);
  }

  override reset(): void {
    this.resetState();
    void this.store.remove(KEY);
  }
}
