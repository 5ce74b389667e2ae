import type { CallbackNavigationLoginStrategy } from '../../contracts';

/** Remembers what whoever opened the login wants to happen after it. */
export class CallbackNavigationLoginStrategyImpl implements CallbackNavigationLoginStrategy {
  private callback?: () => void;

  /** `leave` closes a login that nobody asked for, such as one that a link opened. */
  constructor(private readonly leave: () => void) {}

  add(callback?: () => void): void {
    this.callback = callback;
  }

  execute(): void {
    const { callback = this.leave } = this;
    this.callback = undefined;
    callback();
  }
}
