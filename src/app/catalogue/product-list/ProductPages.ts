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
export type LoadPage<Page> = (page: number) => Promise<Page | null | undefined>;

/** How long the end of a list says that a page failed before scrolling tries again. */
const FAILURE_SHOWN = 3000;

/** A list of products that comes page by page. Answers to an earlier question are dropped. */
export class ProductPages<Page extends ProductPage> extends StateContainer<PagesState<Page>> {
  private loadPage?: LoadPage<Page>;
  private failedAt = 0;

  state: PagesState<Page> = {
    products: [],
    loading: true,
    error: false,
    isLoadingMore: false,
    hasMoreFailed: false,
  };

  /** Starts a list in place of the one before. */
  async start(loadPage: LoadPage<Page>): Promise<void> {
    this.loadPage = loadPage;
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
    if (this.loadPage !== loadPage) return;
    if (first) this.takeFirst(first);
    else this.setState({ loading: false, error: true });
  }

  /**
   * Loads the list anew while it stays in view, as when prices have changed. Where more than one page is listed, it
   * stays as it is: nobody is to lose their place.
   */
  async refresh(loadPage: LoadPage<Page>): Promise<void> {
    const { last, loading, isLoadingMore } = this.state;
    if (loading) {
      await this.start(loadPage);
      return;
    }
    if (isLoadingMore || (last?.pagination.page ?? 0) > 0) return;
    this.loadPage = loadPage;
    const first = last && (await loadPage(0));
    if (first && this.loadPage === loadPage) this.takeFirst(first);
  }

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
    const next = await loadPage(last.pagination.page + 1);
    if (this.loadPage !== loadPage) return;
    if (next) this.setState({ products: [...this.state.products, ...next.products], last: next });
    else this.failedAt = Date.now();
    this.setState({ isLoadingMore: false, hasMoreFailed: !next });
  };

  private takeFirst(first: Page): void {
    this.setState({ products: first.products, first, last: first, loading: false, error: false });
  }

  retry = (): void => {
    if (this.loadPage) void this.start(this.loadPage);
  };

  stop = (): void => {
    this.loadPage = undefined;
  };
}
