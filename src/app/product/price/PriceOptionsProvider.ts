import { isOn, remoteConfigDefaults } from '~/app/core/remote-config';
import { StateContainer } from '~/app/core/StateContainer';
import type { IDynamicPriceOptionsContent } from './dynamicPriceOptions';

interface PriceOptionsState {
  /** The buy option that was used last. */
  key: IDynamicPriceOptionsContent | null;
  /** It is on its way into the cart. */
  loading: boolean;
  /** The page lists all ways to buy; without it there is one price, and the bar at the foot sells. */
  enableNewPriceOption: boolean;
}

/** Which way of buying a product is under way; all others wait for it. */
export class PriceOptionsProvider extends StateContainer<PriceOptionsState> {
  state: PriceOptionsState = {
    key: null,
    loading: false,
    enableNewPriceOption: remoteConfigDefaults.enable_new_price_options,
  };

  private readonly running = new Map<IDynamicPriceOptionsContent, number>();

  constructor() {
    super();
    void this.getPriceOptionFlag();
  }

  /** Takes the layout that remote config names. */
  async getPriceOptionFlag(): Promise<void> {
    this.setState({ enableNewPriceOption: isOn('enable_new_price_options') });
  }

  optionIsLoaging = (key: IDynamicPriceOptionsContent): boolean =>
    this.state.loading && this.state.key === key;
  optionIsDisabled = (key: IDynamicPriceOptionsContent): boolean =>
    this.state.loading && this.state.key !== key;

  /** Keeps the option busy until the work has ended; of several works, until the last one has. */
  async during(key: IDynamicPriceOptionsContent, work: () => Promise<unknown>): Promise<void> {
    const count = (change: number) => {
      const running = (this.running.get(key) ?? 0) + change;
      this.running.set(key, running);
      return running;
    };
    count(1);
    this.setState({ key, loading: true });
    try {
      await work();
    } finally {
      if (count(-1) === 0 && this.state.key === key) this.setState({ loading: false });
    }
  }
}
