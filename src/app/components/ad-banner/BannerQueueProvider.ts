import { StateContainer } from '~/app/core/StateContainer';

const KEY_LENGTH = 15;
const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

interface BannerQueueState {
  /** Banners whose ad hasn't come yet, the oldest first. */
  keys: readonly { key: string; callback: () => void }[];
  activeKey: string | null;
}

/** The ad banners that wait for their ads. None holds up another: each may load as soon as it is here. */
export class BannerQueueProvider extends StateContainer<BannerQueueState> {
  state: BannerQueueState = { keys: [], activeKey: null };

  createKey = (): string =>
    Array.from({ length: KEY_LENGTH }, () => LETTERS[Math.floor(Math.random() * LETTERS.length)]).join('');

  /** Lets the banner load. */
  addKey(key: string, callback: () => void): void {
    this.setState(({ keys }) => ({ keys: [...keys, { key, callback }] }));
    callback();
  }

  /** The banner has its ad, or won't get one. */
  removeKey(key: string): void {
    this.setState(({ keys }) => ({ keys: keys.filter(entry => entry.key !== key), activeKey: null }));
    this.loadNextBanner();
  }

  loadNextBanner(): void {
    const [next, ...keys] = this.state.keys;
    if (this.state.activeKey !== null || !next) return;
    next.callback();
    this.setState({ keys, activeKey: next.key });
  }
}
