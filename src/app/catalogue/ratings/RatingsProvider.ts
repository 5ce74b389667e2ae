import { getRatingsGrade, parseRatingValue } from '~/app/components/ratings';
import { Container } from '~/app/core/container';
import { PaginationToGraphQLMapper } from '~/app/core/enums';
import type { QueryData } from '~/app/core/graphql';
import { LiveQuery } from '~/app/core/query';
import { StateContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';

export type RatingsTab = keyof typeof Localized.strings.ratings.tab;
type Opinion = QueryData<'list-product-opinions'>['productOpinions']['opinions'][number];
type LastOpinion = QueryData<'last-product-opinion'>['lastProductOpinion'];

interface TabRatings {
  /** The back end has further pages. */
  hasMoreData: boolean;
  data: readonly Opinion[];
}

interface RatingsState {
  listOpinionsProduct: Record<RatingsTab, TabRatings>;
  loading: boolean;
  error: boolean;
  /** The product whose ratings these are. */
  sku?: string;
  lastOpinion: { lastProductOpinion: LastOpinion };
  /** The product that the last opinion is about. */
  lastOpinionSku?: string;
  lastOpinionLoading: boolean;
  showAllRatings: boolean;
  showLastRating: boolean;
}

const unasked: TabRatings = { hasMoreData: true, data: [] };

export const ratingsTabs = () => Object.keys(Localized.strings.ratings.tab) as RatingsTab[];

const noRatings = () =>
  Object.fromEntries(ratingsTabs().map(tab => [tab, unasked])) as RatingsState['listOpinionsProduct'];

/** What customers say of one product, in a list for each tab of the ratings page. */
export class RatingsProvider extends StateContainer<RatingsState> {
  private readonly pages = Container.get(PaginationToGraphQLMapper);
  private readonly questions = Object.fromEntries(
    ratingsTabs().map(tab => [tab, new LiveQuery('list-product-opinions', { fetchPolicy: 'network-only' })]),
  ) as Record<RatingsTab, LiveQuery<'list-product-opinions'>>;
  private readonly lastOpinion = new LiveQuery('last-product-opinion');

  state: RatingsState = {
    listOpinionsProduct: noRatings(),
    loading: false,
    error: false,
    lastOpinion: { lastProductOpinion: null },
    lastOpinionLoading: false,
    showAllRatings: true,
    showLastRating: true,
  };

  parseRatingValue = parseRatingValue;
  getRatingsGrade = getRatingsGrade;

  /** Forgets the ratings of another product. */
  resetListOpinionsProductIfSkuChange(sku: string): void {
    if (this.state.sku === sku) return;
    for (const question of Object.values(this.questions)) question.reset();
    this.setState({ sku, error: false, loading: false, listOpinionsProduct: noRatings() });
  }

  /** Loads a tab's first page in place of what it holds, or its next page after that. */
  async fetchMoreRatings(skuString: string, tab: RatingsTab, isFirstPage: boolean): Promise<void> {
    this.resetListOpinionsProductIfSkuChange(skuString);
    const held = isFirstPage ? [] : this.state.listOpinionsProduct[tab].data;
    const { window } = this.pages.map();
    const pagination = { page: Math.ceil(held.length / window), window };

    this.setState({ loading: true, error: false });
    const answer = await this.questions[tab].ask({ skuString, tab, pagination });
    if (!answer) return;
    const loading = Object.values(this.questions).some(({ state }) => state.loading);
    if (answer.error) {
      this.setState({ loading, error: true });
      return;
    }
    const { opinions, pagination: reached } = answer.data.productOpinions;
    const ratings = { hasMoreData: reached.hasNextPage, data: [...held, ...opinions] };
    this.setState(({ listOpinionsProduct }) => ({
      loading,
      listOpinionsProduct: { ...listOpinionsProduct, [tab]: ratings },
    }));
  }

  /** Asks for the newest opinion, unless it is held already. */
  async getlastOpinionProduct(skuString: string): Promise<void> {
    if (this.state.lastOpinionSku === skuString) return;
    this.setState({
      lastOpinionSku: skuString,
      lastOpinionLoading: true,
      lastOpinion: { lastProductOpinion: null },
    });
    const answer = await this.lastOpinion.ask({ skuString });
    if (!answer) return;
    if (answer.error) {
      // The next look asks again.
      this.setState({ lastOpinionLoading: false, lastOpinionSku: undefined });
      return;
    }
    this.setState({
      lastOpinionLoading: false,
      lastOpinion: { lastProductOpinion: answer.data.lastProductOpinion ?? null },
    });
  }
}
