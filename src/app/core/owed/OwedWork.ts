import { Container } from '../container';
import { resetWithCustomer } from '../customerState';
import { onReturnOrOnline, RequestFailure } from '../graphql';
import { captureException } from '../logging';
import { LocalDataSource, readCiphered, writeCiphered } from '../storage';

/**
 * What the app may owe its customer, and what has to be known to do it. Whoever does it adds it here:
 *
 *     declare module '~/app/core/owed' {
 *       interface OwedWorks {
 *         'phone-mobile': string;
 *       }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by those who do the work
export interface OwedWorks {}

type Name = keyof OwedWorks;
type Doing = (what: never) => Promise<unknown>;

interface Debt {
  what: unknown;
}

const STORED = 'owed-work';

/**
 * The list of what the app owes its customer whatever happens meanwhile. What fails is done again at the next start, at
 * each return to the app and when it is online again, until it is done or the customer has gone.
 */
export class OwedWork {
  private readonly doers = new Map<string, Doing>();
  private readonly running = new Map<string, Promise<unknown>>();
  /** What has failed for other reasons than a request's, which may be so for good: one report of it is enough. */
  private readonly reported = new Set<string>();
  private owed: Record<string, Debt> = {};

  constructor() {
    resetWithCustomer(() => {
      this.owed = {};
    });
    onReturnOrOnline(() => this.settle());
  }

  /** Says how something is done. It may be done once more than needed, and rejects as long as it isn't done. */
  doBy<Work extends Name>(name: Work, doing: (what: OwedWorks[Work]) => Promise<unknown>): void {
    this.doers.set(name, doing);
    this.settle();
  }

  /**
   * Does it now, and later if it fails now; only the last that is owed under a name counts. Gives whether it is done, and
   * rejects when the back end refuses it, which nobody tries again.
   */
  owe<Work extends Name>(name: Work, what: OwedWorks[Work]): Promise<boolean> {
    this.owed = { ...this.owed, [name]: { what } };
    this.keep();
    return this.work(name);
  }

  /** The customer of the last run is back, and what it owes them. */
  async restore(): Promise<void> {
    const left = await readCiphered<typeof this.owed>(STORED);
    if (!left) return;
    this.owed = { ...left, ...this.owed };
    this.keep();
    this.settle();
  }

  private settle(): void {
    for (const name of Object.keys(this.owed)) {
      if (!this.running.has(name)) this.work(name).catch(captureException);
    }
  }

  /** One after the other, so that the last one is also the last to arrive. */
  private work(name: string): Promise<boolean> {
    const before = this.running.get(name) ?? Promise.resolve();
    const now = before.catch(() => {}).then(() => this.attempt(name));
    const forget = () => {
      if (this.running.get(name) === now) this.running.delete(name);
    };
    this.running.set(name, now);
    now.then(forget, forget);
    return now;
  }

  private async attempt(name: string): Promise<boolean> {
    const debt = this.owed[name];
    const doing = this.doers.get(name);
    if (!debt) return true;
    if (!doing) return false;
    try {
      await doing(debt.what as never);
    } catch (error) {
      if (!(error instanceof RequestFailure)) this.report(name, error);
      else if (error.isRefusal) {
        this.settled(name, debt);
        throw error;
      }
      return false;
    }
    this.settled(name, debt);
    return true;
  }

  private report(name: string, error: unknown): void {
    if (!this.reported.has(name)) captureException(error);
    this.reported.add(name);
  }

  private settled(name: string, debt: Debt): void {
    if (this.owed[name] !== debt) return;
    const { [name]: _, ...rest } = this.owed;
    this.owed = rest;
    this.keep();
  }

  /** A phone that can't keep the list has it as long as the app runs. */
  private keep(): void {
    const isEmpty = Object.keys(this.owed).length === 0;
    const kept = isEmpty ? Container.get(LocalDataSource).remove(STORED) : writeCiphered(STORED, this.owed);
    kept.catch(captureException);
  }
}
