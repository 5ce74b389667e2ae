import { appendNew } from '@zq-bc/ports';
import type { Product } from '~/app/catalogue';
import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { LiveQuery } from '~/app/core/query';
import { UserProvider } from '~/app/core/session';
import { frequentlyBuyEvents } from './frequentlyBuyEvents';

interface FrequentlyBuyState {
  /** The first page is on its way. */
  isLoading: boolean;
  /** The first page could not be had, or not at the prices that hold now. */
  hasFailed: boolean;
  isLoadingFetchMoreProducts: boolean;
  productsList: readonly Product[];
  /** The next page to ask for, counted from 0. */
  page: number;
  totalPages: number;
  /** Products a page. */
  size: number;
  /** Whom the list belongs to. */
  vucCode?: string;
}

/** What a customer buys often, page by page. The page's list starts anew at each visit. */
export class FrequentlyBuyProvider extends CustomerContainer<FrequentlyBuyState> {
  state: FrequentlyBuyState = {
    isLoading: true,
    hasFailed: false,
    isLoadingFetchMoreProducts: false,
    productsList: [],
    page: 0,
    totalPages: 0,
    size: 10,
  };
  private readonly question = new LiveQuery('frequently-buy', {
    fetchPolicy: 'no-cache',
    renew: () => this.reprice(),
  });

  /** Forgets the products, and those that are on their way. */
  override resetState(): void {
    this.question.reset();
    super.resetState();
  }

  /** Loads the first page in place of what was there. */
  listProducts = async (): Promise<void> => {
    const vucCode = Container.get(UserProvider).getVucCode();
    if (!vucCode) {
      this.resetState();
      this.setState({ isLoading: false });
      return;
    }
    const answer = await this.ask(vucCode, 0);
    if (!answer) return;
    this.setState({ isLoading: false, hasFailed: Boolean(answer.error), vucCode });
    if (answer.error) return;
    const { products, totalPages } = answer.data.getFrequentlyBuyProducts;
    this.show([], products ?? [], totalPages, 0);
  };

  async fetchMoreProducts(): Promise<void> {
    const { isLoading, isLoadingFetchMoreProducts, page, totalPages, productsList, vucCode } = this.state;
    if (isLoading || isLoadingFetchMoreProducts || !vucCode || page > totalPages - 1) return;
    this.setState({ isLoadingFetchMoreProducts: true });
    const answer = await this.ask(vucCode, page);
    if (!answer) return;
    this.setState({ isLoadingFetchMoreProducts: false });
    const more = answer.error ? undefined : answer.data.getFrequentlyBuyProducts;
    if (more?.products) this.show(productsList, more.products, more.totalPages, page);
  }

  /** The products stay in view until all of them have come at the new prices. */
  private async reprice(): Promise<void> {
    const { vucCode, page, size } = this.state;
    if (!vucCode || page === 0) return this.listProducts();
    const answer = await this.ask(vucCode, 0, page * size);
    if (!answer) return;
    const productsList = answer.error ? [] : (answer.data.getFrequentlyBuyProducts.products ?? []);
    this.setState({ isLoadingFetchMoreProducts: false, hasFailed: Boolean(answer.error), productsList });
  }

  private ask(vucCode: string, page: number, size = this.state.size) {
    return this.question.ask({ vucCode, logo: 'QUOR', size, page });
  }

  private show(held: readonly Product[], more: readonly Product[], totalPages: number, page: number): void {
    const productsList = appendNew(held, more, ({ sku }) => sku);
    this.setState({ productsList, totalPages, page: page + 1 });
    const codes = productsList.map(({ skuString }) => skuString);
    frequentlyBuyEvents.found(more, codes);
  }
}
