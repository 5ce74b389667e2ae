import { LONGEST_MOVE } from './windowClosed';

/** Old phones need seconds for one with a web page in it, and one that is hidden meanwhile leaves a dead screen. */
const LONGEST_OPENING = 5000;

/** The windows that are there or wanted, in the order in which they were wanted */
const turns = new Set<WindowTurn>();

/**
 * An iPhone opens no window beside another one, not even while that one closes, and leaves an unseen one over the app when it
 * is told to close a window that is still opening, or one with another on it. So each waits for its turn.
 */
export class WindowTurn {
  private isWanted = false;
  private phase: 'closed' | 'opening' | 'open' | 'closing' = 'closed';
  private wasShown = false;
  private timer?: ReturnType<typeof setTimeout>;

  /** `outer` is the window that this one stands in. */
  constructor(
    private readonly outer: WindowTurn | null,
    private readonly show: (isVisible: boolean) => void,
  ) {}

  want(isWanted: boolean): void {
    this.isWanted = isWanted;
    if (isWanted) turns.add(this);
    else if (this.phase === 'closed') turns.delete(this);
    WindowTurn.next();
  }

  /** The window has been removed. */
  leave(): void {
    this.isWanted = false;
    if (this.phase === 'closed') turns.delete(this);
    else this.move('closing', true);
  }

  hasOpened(): void {
    this.wasShown = true;
    if (this.phase === 'opening') this.arrive('open');
  }

  hasClosed(): void {
    if (this.phase === 'closing') this.arrive('closed');
  }

  static isAnyMoving(): boolean {
    return [...turns].some(({ phase }) => phase === 'opening' || phase === 'closing');
  }

  private static next(): void {
    for (const turn of turns) {
      if (turn.phase === 'closed' && turn.mayOpen()) {
        turn.move('opening', true);
        turn.show(true);
      } else if (turn.phase === 'open' && turn.mayClose()) {
        turn.move('closing', !turn.wasShown);
        turn.show(false);
      }
    }
  }

  private isDue(): boolean {
    return this.isWanted && (this.outer?.isDue() ?? true);
  }

  private mayOpen(): boolean {
    const isFree = ![...turns].some(({ outer, phase }) => outer === this.outer && phase !== 'closed');
    return this.isDue() && isFree && (!this.outer || this.outer.phase === 'open');
  }

  /** One that never said that it was shown has something of the system over it, such as a browser, and tries again. */
  private mayClose(): boolean {
    return (
      !(this.isDue() && this.wasShown) &&
      ![...turns].some(({ outer, phase }) => outer === this && phase !== 'closed')
    );
  }

  private move(phase: 'opening' | 'closing', isTimed: boolean): void {
    this.phase = phase;
    clearTimeout(this.timer);
    const [end, time] =
      phase === 'opening' ? (['open', LONGEST_OPENING] as const) : (['closed', LONGEST_MOVE] as const);
    if (isTimed) this.timer = setTimeout(() => this.arrive(end), time);
  }

  private arrive(phase: 'open' | 'closed'): void {
    clearTimeout(this.timer);
    this.phase = phase;
    if (phase === 'closed') {
      this.wasShown = false;
      turns.delete(this);
      if (this.isWanted) turns.add(this);
    }
    WindowTurn.next();
  }
}

const moment = () => new Promise(done => setTimeout(done, 50));

/** For whoever takes pages away: an iPhone is dead once a window goes that is still opening. */
export async function windowsSettled(): Promise<void> {
  while (WindowTurn.isAnyMoving()) await moment();
}

/** An iPhone shows nobody the browser that comes while a window opens or closes. One that was just told to do so begins first. */
export async function windowsAtRest(): Promise<void> {
  await moment();
  await windowsSettled();
}
