import type { ReducedController } from '../../contracts';

export abstract class AbstractReducedController<State> implements ReducedController<State> {
  protected reducer: (state: State) => void = () => {};

  subscribeState(reducer: (state: State) => void): void {
    this.reducer = reducer;
  }

  unsubscribeState(): void {
    this.reducer = () => {};
  }
}
