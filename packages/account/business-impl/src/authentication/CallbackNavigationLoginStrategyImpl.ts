import type { CallbackNavigationLoginStrategy } from '../../contracts';

/** Remembers what whoever opened the login wants to happen after it. */
export class CallbackNavigationLoginStrategyImpl implements CallbackNavigationLoginStrategy {
  private callback?: () => void;

  add(callback?: () => void): void {
    this.callback = callback;
  }

  execute(): void {
    this.callback?.();
  }
}
