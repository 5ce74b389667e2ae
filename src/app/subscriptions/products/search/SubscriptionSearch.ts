import { LatestOnly } from '@zq-bc/ports';
import type { Product } from '~/app/catalogue';
import { Container } from '~/app/core/container';
import { StateContainer } from '~/app/core/StateContainer';
import { SubscriptionProvider } from '../../data/SubscriptionProvider';

interface SearchPage {
  page: number;
  hasNextPage: boolean;
  total: number;
}

interface SearchState {
  text: string;
  suggestions: readonly string[];
  products: readonly Product[];
  /** The last page that came; nothing until there was an answer. */
  found?: SearchPage;
  /** The first page is on its way, or the next one. */
  loading: boolean;
  loadingMore: boolean;
}

const TYPING_PAUSE = 1000;

/** The search for products that can be subscribed to. Only answers to the text as it stands count. */
export class SubscriptionSearch extends StateContainer<SearchState> {
  state: SearchState = { text: '', suggestions: [], products: [], loading: false, loadingMore: false };
  private readonly subscriptions = Container.get(SubscriptionProvider);
  private timer?: ReturnType<typeof setTimeout>;
  private readonly last = new LatestOnly();

  change = (text: string): void => {
    this.stop();
    this.setState({ text, loadingMore: false });
    if (!text.trim()) {
      this.setState({ products: [], found: undefined, loading: false });
      return;
    }
    void this.suggest();
    this.timer = setTimeout(() => {
      this.timer = undefined;
      void this.load(0);
    }, TYPING_PAUSE);
  };

  loadMore = (): void => {
    const { found, loading, loadingMore } = this.state;
    if (found?.hasNextPage && !loading && !loadingMore && !this.timer) void this.load(found.page + 1);
  };

  /** Sends nothing more, and drops the answers that are on their way. */
  stop = (): void => {
    clearTimeout(this.timer);
    this.timer = undefined;
    this.last.forget();
  };

  private async suggest(): Promise<void> {
    const isLast = this.last.join();
    await this.subscriptions.getRichSearchProducts({
      term: this.state.text,
      onSuccess: ({ richSearch }) => {
        if (isLast()) this.setState({ suggestions: richSearch?.autoCompleteSuggestions ?? [] });
      },
      onError: () => {},
    });
  }

  private async load(page: number): Promise<void> {
    const isLast = this.last.join();
    this.setState(page ? { loadingMore: true } : { loading: true });
    await this.subscriptions.searchProductsToSubscription({
      term: this.state.text,
      page,
      onSuccess: ({ search }) => {
        if (!isLast() || !search) return;
        const before = page ? this.state.products : [];
        this.setState({ products: [...before, ...search.products], found: search.pagination });
      },
      onError: () => {},
    });
    if (isLast()) this.setState({ loading: false, loadingMore: false });
  }
}
