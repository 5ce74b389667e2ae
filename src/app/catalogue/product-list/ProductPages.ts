import { LatestOnly } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { PriceProvider } from '~/app/core/region';
import { StateContainer } from '~/app/core/StateContainer';
import type { Product } from '../Product';

export interface ProductPage {
  products: readonly Product[];
  pagination: { page: number; hasNextPage: boolean };
}

interface PagesState<Page> {
  products: readonly Product[];
  /** The first page's answer, and the one that came last. */
  first?: Page;
  last?: Page;
  loading: boolean;
  error: boolean;
  isLoadingMore: boolean;
  hasMoreFailed: boolean;
}

/** Gives a page, or nothing when it can't be had. */
type LoadPage<Page> = (page: number) => Promise<Page | null | undefined>;

/** How long the end of a list says that a page failed before scrolling tries again. */
const FAILURE_SHOWN = 3000;

/** A list of products that comes page by page. Answers to an earlier question are dropped. */
export class ProductPages<Page extends ProductPage> extends StateContainer<PagesState<Page>> {
  private loadPage?: LoadPage<Page>;
  private failedAt = 0;
  private readonly list = new LatestOnly();
  private unfollow?: () => void;

  state: PagesState<Page> = {
    products: [],
    loading: true,
    error: false,
    isLoadingMore: false,
    hasMoreFailed: false,
  };

  /** Starts a list in place of the one before. It follows the customer's prices until `stop`. */
  async start(loadPage: LoadPage<Page>): Promise<void> {
    this.loadPage = loadPage;
    this.unfollow ??= Container.get(PriceProvider).followPrices(this.reprice);
    const isWanted = this.list.begin();
    this.setState({
      products: [],
      first: undefined,
      last: undefined,
      loading: true,
      error: false,
      isLoadingMore: false,
      hasMoreFailed: false,
    });
    const first = await loadPage(0);
    if (isWanted()) this.take([first]);
  }

  /** Loads all pages anew at other prices. They stay in view meanwhile: nobody is to lose their place. */
  private reprice = async (): Promise<void> => {
    const { loadPage } = this;
    const { last } = this.state;
    if (!loadPage) return;
    if (!last) return this.start(loadPage);
    const isWanted = this.list.begin();
    const count = last.pagination.page + 1;
    const pages = await Promise.all(Array.from({ length: count }, (_, page) => loadPage(page)));
    if (isWanted()) this.take(pages);
  };

  /** The list's end is near. It is so again as soon as it shows a failure, which must not ask for ever. */
  handleEndReached = (): void => {
    if (Date.now() - this.failedAt > FAILURE_SHOWN) void this.loadMore();
  };

  /** Loads the page after the last one that came, unless it is on its way or there is none. */
  loadMore = async (): Promise<void> => {
    const { last, isLoadingMore } = this.state;
    const { loadPage } = this;
    if (!loadPage || !last?.pagination.hasNextPage || isLoadingMore) return;
    this.setState({ isLoadingMore: true, hasMoreFailed: false });
    const isWanted = this.list.join();
    const next = await loadPage(last.pagination.page + 1);
    if (!isWanted()) return;
    if (next) this.setState({ products: [...this.state.products, ...next.products], last: next });
    else this.failedAt = Date.now();
    this.setState({ isLoadingMore: false, hasMoreFailed: !next });
  };

  private take(answers: readonly (Page | null | undefined)[]): void {
    const pages = answers.filter(page => page !== null && page !== undefined);
    const isComplete = pages.length === answers.length;
    this.setState({
      products: isComplete ? pages.flatMap(({ products }) => products) : [],
      first: isComplete ? pages[0] : undefined,
      last: isComplete ? pages.at(-1) : undefined,
      loading: false,
      error: !isComplete,
      isLoadingMore: false,
      hasMoreFailed: false,
    });
  }

  retry = (): void => {
    if (this.loadPage) void this.start(this.loadPage);
  };

  stop = (): void => {
    this.loadPage = undefined;
    this.list.forget();
    this.unfollow?.();
    this.unfollow = undefined;
  };
}
