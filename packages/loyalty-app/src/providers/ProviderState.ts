import { watchMember } from '../core/member';
import type { Answer } from '../core/RestClient';

interface Load<State, Data> {
  /** What is loaded. Who asks for it anew no longer wants the earlier answer. */
  what: string;
  /** The field that is true meanwhile */
  flag: keyof State;
  send(): Promise<Answer<Data>>;
  /** What the answer changes. One that it can't read counts as a failure. */
  done(answer: Answer<Data>, state: State): Partial<State>;
  failed?(failure: unknown, state: State): Partial<State>;
}

/** How a request ended, for whoever asked */
export interface Loaded<Data> {
  answer?: Answer<Data>;
  failure?: unknown;
}

/** What one provider holds. It starts anew with another member, and no answer for the earlier one gets in. */
export class ProviderState<State extends object, Inputs = object> {
  /** What the providers above give, as it is now */
  inputs = {} as Inputs;
  /** What the paths of members begin with; empty for a visitor */
  memberNumber = '';

  private held: State;
  private isSameMember = watchMember();
  private readonly running = new Map<string, { flag: keyof State }>();
  private readonly listeners = new Set<() => void>();

  constructor(private readonly initial: State) {
    this.held = initial;
  }

  readonly read = (): State => {
    if (!this.isSameMember()) {
      this.held = this.initial;
      this.running.clear();
      this.isSameMember = watchMember();
    }
    return this.held;
  };

  /** Back to the start; what is still on its way no longer counts. */
  readonly reset = (): void => {
    this.running.clear();
    this.change(this.initial);
  };

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  readonly change = (fields: Partial<State>): void => {
    this.held = { ...this.read(), ...fields };
    for (const listener of [...this.listeners]) listener();
  };

  isLoading(what: string): boolean {
    this.read();
    return this.running.has(what);
  }

  async load<Data>({ what, flag, send, done, failed }: Load<State, Data>): Promise<Loaded<Data>> {
    const request = { flag };
    const earlier = this.running.get(what);
    this.change({ ...(earlier && { [earlier.flag]: false }), [flag]: true } as Partial<State>);
    this.running.set(what, request);

    const ended: Loaded<Data> = await (async () => send())().then(
      answer => ({ answer }),
      failure => ({ failure }),
    );
    this.read();
    if (this.running.get(what) !== request) return ended;
    this.running.delete(what);
    this.change({ ...this.conclude(ended, done, failed), [flag]: false });
    return ended;
  }

  private conclude<Data>(
    ended: Loaded<Data>,
    done: Load<State, Data>['done'],
    failed: Load<State, Data>['failed'],
  ): Partial<State> {
    try {
      if (ended.answer) return done(ended.answer, this.held);
    } catch (failure) {
      Object.assign(ended, { answer: undefined, failure });
    }
    return failed?.(ended.failure, this.held) ?? {};
  }
}
