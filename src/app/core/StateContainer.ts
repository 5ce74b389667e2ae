import { useSyncExternalStore } from 'react';
import { Container } from './container';

type Listener = () => void;

/** A singleton with a state that components follow through `useContainer`. */
export abstract class StateContainer<State extends object> {
  abstract state: State;
  private readonly listeners = new Set<Listener>();
  private initialState?: State;

  setState(change: Partial<State> | ((state: State) => Partial<State>)): void {
    const next = typeof change === 'function' ? change(this.state) : change;
    this.replaceState({ ...this.state, ...next });
  }

  /** Puts the whole state back to what it was before its first change. */
  protected resetState(): void {
    if (this.initialState) this.replaceState(this.initialState);
  }

  private replaceState(state: State): void {
    this.initialState ??= this.state;
    this.state = state;
    for (const listener of [...this.listeners]) listener();
  }

  readonly subscribe = (listener: Listener): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };
}

interface Followable<State> {
  readonly state: State;
  readonly subscribe: (listener: Listener) => () => void;
}

/**
 * Reads a part of a container's state and redraws the component only when that part changes.
 * The selector must give back something held in the state, or a plain value; not a new object each time.
 */
export function useContainer<State extends object, Selected>(
  container: Followable<State> | (new () => Followable<State>),
  select: (state: State) => Selected,
): Selected {
  const instance = typeof container === 'function' ? Container.get(container) : container;
  const snapshot = () => select(instance.state);
  return useSyncExternalStore(instance.subscribe, snapshot, snapshot);
}
