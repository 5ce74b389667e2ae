import { appendNew } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { PaginationToGraphQLMapper } from '~/app/core/enums';
import { type QueryData, type QueryVariables, RetryOnReturn } from '~/app/core/graphql';
import { LiveQuery } from '~/app/core/query';
import { isOn } from '~/app/core/remote-config';
import { StateContainer } from '~/app/core/StateContainer';
import type { Combo } from './combo';

type ComboProducts = QueryData<'combo-discount-with-pagination'>['listComboProductsWithPagination'];
type Variables = QueryVariables<'combo-discount-with-pagination'>;

interface DiscountCombo {
  isLoadingFetchCombo: boolean;
  isLoadingFetchMoreCombo: boolean;
  /** The last load failed; products that were there before stay. */
  error: boolean;
  combo?: ComboProducts;
}

const unloaded: DiscountCombo = { isLoadingFetchCombo: true, isLoadingFetchMoreCombo: false, error: false };

interface ComboState {
  /** Combos are switched on. */
  enableCombo: boolean;
  discountCombo: DiscountCombo;
  /** The combos that campaigns advertise. */
  carouselDiscountCombo: { loading: boolean; combos: readonly Combo[] };
}

/** The products of the discount combo that the customer looks at. */
export class DiscountComboProvider extends StateContainer<ComboState> {
  state: ComboState = {
    enableCombo: false,
    discountCombo: unloaded,
    carouselDiscountCombo: { loading: false, combos: [] },
  };
  private readonly combosUnknown = new RetryOnReturn();
  private readonly campaigns = new LiveQuery('list-black-friday-banners', { fetchPolicy: 'network-only' });
  private readonly question = new LiveQuery('combo-discount-with-pagination', {
    fetchPolicy: 'network-only',
    renew: () => this.reprice(),
  });
  private asked?: Variables;

  constructor() {
    super();
    this.getRemoteConfig();
  }

  getRemoteConfig(): void {
    this.setState({ enableCombo: isOn('enable_combo_buy_page') });
  }

  mapQueryVariables = (page = 0, skus: readonly number[] = []): Variables => ({
    skus: [...skus],
    pagination: Container.get(PaginationToGraphQLMapper).map(page),
  });

  /** Loads a combo's first products in place of what was there. */
  async fetchComboProductsWithPagination(variables: Variables): Promise<void> {
    this.asked = variables;
    this.setState({ discountCombo: unloaded });
    const answer = await this.question.ask(variables);
    if (!answer) return;
    const combo = answer.error ? undefined : answer.data.listComboProductsWithPagination;
    this.change({ isLoadingFetchCombo: false, error: !combo, combo });
  }

  async fetchComboProductsWithPaginationAndNextPage(skus: readonly number[]): Promise<void> {
    const { isLoadingFetchMoreCombo, combo: held } = this.state.discountCombo;
    if (isLoadingFetchMoreCombo || !held) return;
    const { page, window, totalPages } = held.pagination;
    // The back end may count its pages from 0 or from 1.
    if (page >= totalPages || held.products.length >= skus.length) return;
    this.change({ isLoadingFetchMoreCombo: true, error: false });
    const answer = await this.question.ask({ skus: [...skus], pagination: { page: page + 1, window } });
    if (!answer) return;
    const next = answer.error ? undefined : answer.data.listComboProductsWithPagination;
    const combo = next
      ? { ...next, products: appendNew(held.products, next.products, ({ sku }) => sku) }
      : held;
    this.change({ isLoadingFetchMoreCombo: false, error: !next, combo });
  }

  /** The products stay in view until all of them have come at the new prices. */
  private async reprice(): Promise<void> {
    const { combo: held } = this.state.discountCombo;
    if (!this.asked) return;
    if (!held) return this.fetchComboProductsWithPagination(this.asked);
    const window = held.pagination.window * (held.pagination.page + 1);
    const answer = await this.question.ask({ ...this.asked, pagination: { page: 0, window } });
    if (!answer) return;
    const products = answer.error ? undefined : answer.data.listComboProductsWithPagination.products;
    this.change({
      isLoadingFetchMoreCombo: false,
      error: !products,
      combo: products && { ...held, products },
    });
  }

  /** Nobody looks at the combo any more. */
  leaveCombo = (): void => this.question.reset();

  async listDiscountCombos(): Promise<void> {
    if (!this.state.enableCombo) return;
    this.setState({ carouselDiscountCombo: { loading: true, combos: [] } });
    const answer = await this.campaigns.ask();
    if (!answer) return;
    this.combosUnknown.forget();
    if (answer.error) this.combosUnknown.later(answer.error, () => this.listDiscountCombos());
    const combos = answer.error ? [] : (answer.data.listBlackFridayBanners ?? []);
    this.setState({ carouselDiscountCombo: { loading: false, combos } });
  }

  private change(change: Partial<DiscountCombo>): void {
    this.setState({ discountCombo: { ...this.state.discountCombo, ...change } });
  }
}
