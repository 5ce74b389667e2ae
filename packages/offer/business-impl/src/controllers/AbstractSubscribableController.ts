import type { Subscribable } from '../../contracts';

type Observer<State> = (state: State) => void;

let subscriptions = 0;

export abstract class AbstractSubscribableController<State> implements Subscribable<State> {
  private readonly observers = new Map<number, Observer<State>>();

  subscribe = (observer: Observer<State>): (() => void) => {
    subscriptions += 1;
    const subscription = subscriptions;
    this.observers.set(subscription, observer);
    return () => {
      this.observers.delete(subscription);
    };
  };

  observer(state: State): void {
    for (const observer of [...this.observers.values()]) observer(state);
  }
}
