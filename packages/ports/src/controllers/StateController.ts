export type Listener<State> = (state: State) => void;

/** Has a state that is replaced and never changed. */
export interface Followed<State> {
  getState(): State;
  /** Hears of each new state until the returned function is called. */
  subscribe(listener: Listener<State>): () => void;
}

/**
 * Base of the controllers that have something to tell. Their state lasts as long as somebody follows it: the next one who
 * does may be another customer.
 */
export abstract class StateController<State extends object> implements Followed<State> {
  private readonly listeners = new Set<Listener<State>>();
  private state: State;
  private stopObserver?: () => void;

  constructor(private readonly first: State) {
    this.state = first;
  }

  getState(): State {
    return this.state;
  }

  subscribe(listener: Listener<State>): () => void {
    const own: Listener<State> = state => listener(state);
    this.listeners.add(own);
    return () => {
      if (this.listeners.delete(own) && this.listeners.size === 0) this.beginAnew();
    };
  }

  /** For a single observer, which takes the place of the one before. */
  subscribeState(observer: Listener<State>): void {
    const stopEarlier = this.stopObserver;
    this.stopObserver = this.subscribe(observer);
    stopEarlier?.();
  }

  unsubscribeState(): void {
    this.stopObserver?.();
    this.stopObserver = undefined;
  }

  /** Those who follow now ask for something. What it gives tells whether one of them still does: the answer is theirs. */
  protected watchAskers(): () => boolean {
    const askers = [...this.listeners];
    return () => askers.some(asker => this.listeners.has(asker));
  }

  /** Begins anew, when nobody follows any more. */
  protected beginAnew(): void {
    this.state = this.first;
  }

  protected setState(change: Partial<State>): void {
    if (this.listeners.size === 0) return;
    this.state = { ...this.state, ...change };
    for (const listener of [...this.listeners]) listener(this.state);
  }
}
