import { CustomerContainer } from '~/app/core/customerState';

interface LostOrderState {
  /** The newest order before it; `null` when there was none. Not set while no order is in doubt. */
  before?: string | null;
}

/** Remembers that the answer to an order got lost, until it is known whether the order stands. */
export class LostOrder extends CustomerContainer<LostOrderState> {
  state: LostOrderState = { before: undefined };
}
