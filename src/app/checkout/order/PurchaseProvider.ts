import { CustomerContainer } from '~/app/core/customerState';
import { transportMessage } from '~/app/core/graphql';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import type { ScheduleInput } from '~/app/data/graphql/operations.generated';
import type { Objection } from '../gate/OrderCheck';

type Stage =
  | 'open'
  /** The order is on its way. */
  | 'sending'
  /** The order stands, and the customer is just being told so. */
  | 'placed'
  /** It was sent, and nobody knows yet whether it stands. */
  | 'inDoubt';

interface PurchaseState {
  stage: Stage;
  /** When the courier of the order that was sent is to come. */
  schedule?: ScheduleInput;
  /** Why the last try has made no order, until the customer has done something about it. */
  objection?: Objection;
}

/** How the customer's purchase stands. The checkout shows it until it is over. */
export class PurchaseProvider extends CustomerContainer<PurchaseState> {
  state: PurchaseState = { stage: 'open', schedule: undefined, objection: undefined };
  private readers = 0;
  private isOpen?: () => boolean;

  /** A page shows it from now on, until the function that this gives is called. */
  read(): () => void {
    this.readers += 1;
    return () => {
      this.readers -= 1;
    };
  }

  /** Says why there is no order: on the checkout, or wherever the customer is by now. It may know when that is over. */
  object(objection: Objection, isOpen?: () => boolean): void {
    const { message } = objection;
    const notice = { type: FlashMessageType.Error, message };
    if (this.readers > 0) {
      this.isOpen = isOpen;
      this.setState({ objection });
      // The cart, read for this order, may have said the same already, or only that its answer got lost.
      const { message: last } = FlashMessageService.state;
      if (last && (message?.includes(last) || last === transportMessage())) FlashMessageService.hide();
      if (message) FlashMessageService.logMessage(notice);
    } else if (message) FlashMessageService.show(notice, true);
  }

  /** Takes an objection back once the customer has done what it asks. */
  readonly review = (): void => {
    if (this.state.objection && this.isOpen?.() === false) this.setState({ objection: undefined });
  };

  /** Whether an order is in doubt. One that is being sent says so by itself. */
  setInDoubt(isInDoubt: boolean): void {
    const { stage } = this.state;
    const next = isInDoubt ? 'inDoubt' : 'open';
    if (stage !== next && (stage === 'open' || stage === 'inDoubt')) this.setState({ stage: next });
  }
}
