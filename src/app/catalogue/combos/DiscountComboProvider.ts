import { Container } from '~/app/core/container';
import { PaginationToGraphQLMapper } from '~/app/core/enums';
import { type QueryData, type QueryVariables, query } from '~/app/core/graphql';
import { StateContainer } from '~/app/core/StateContainer';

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

/** The products of the discount combo that the customer looks at. */
export class DiscountComboProvider extends StateContainer<{ discountCombo: DiscountCombo }> {
  state = { discountCombo: unloaded };
  private shown?: Variables;

  mapQueryVariables = (page = 0, skus: readonly number[] = []): Variables => ({
    skus: [...skus],
    pagination: Container.get(PaginationToGraphQLMapper).map(page),
  });

  /** Loads a combo's first products in place of what was there. */
  async fetchComboProductsWithPagination(variables: Variables): Promise<void> {
    this.shown = variables;
    this.setState({ discountCombo: unloaded });
    const combo = await this.load(variables);
    if (this.shown === variables) this.change({ isLoadingFetchCombo: false, error: !combo, combo });
  }

  async fetchComboProductsWithPaginationAndNextPage(skus: readonly number[]): Promise<void> {
    const { isLoadingFetchMoreCombo, combo: held } = this.state.discountCombo;
    const { shown } = this;
    if (isLoadingFetchMoreCombo || !held || held.pagination.page + 1 >= held.pagination.totalPages) return;
    this.change({ isLoadingFetchMoreCombo: true, error: false });
    const { page, window } = held.pagination;
    const next = await this.load({ skus: [...skus], pagination: { page: page + 1, window } });
    if (this.shown !== shown) return;
    const combo = next ? { ...next, products: [...held.products, ...next.products] } : held;
    this.change({ isLoadingFetchMoreCombo: false, error: !next, combo });
  }

  private change(change: Partial<DiscountCombo>): void {
    this.setState({ discountCombo: { ...this.state.discountCombo, ...change } });
  }

  private async load(variables: Variables): Promise<ComboProducts | undefined> {
    const options = { fetchPolicy: 'network-only' } as const;
    const answer = await query('combo-discount-with-pagination', variables, options);
    return answer?.listComboProductsWithPagination;
  }
}
