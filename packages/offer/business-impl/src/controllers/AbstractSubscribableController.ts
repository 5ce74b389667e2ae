/*
 * Lets subclasses publish a state through `observer`, which passes it to `setState`.
 */
import { StateController } from '@zq-bc/ports';

export abstract class AbstractSubscribableController<State extends object> extends StateController<State> {
  observer(state: State): void {
    this.setState(state);
  }
}
