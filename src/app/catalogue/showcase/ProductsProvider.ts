import { Container } from '~/app/core/container';
import type { QueryData } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { LiveQuery } from '~/app/core/query';
import { type BranchStockPair, PriceProvider } from '~/app/core/region';
import { StateContainer } from '~/app/core/StateContainer';
import { handleViewItemListAnalytics, showcaseEvents } from '../list-analytics/showcaseEvents';
import { idOf, type Product } from '../Product';
import { showcaseQuestion } from './showcaseQuestion';

export type Showcase = QueryData<'list-showcase'>['listShowcase'][number];

const BURST = 200;

interface ProductsState {
  loading: boolean;
  hasFailed: boolean;
  showcases: readonly Showcase[];
}

/** The rows of products that the back end chooses for the customer's region. */
export class ProductsProvider extends StateContainer<ProductsState> {
  state: ProductsState = { loading: false, hasFailed: false, showcases: [] };
  private lastTap = 0;
  private readonly question = new LiveQuery('list-showcase', { fetchPolicy: 'no-cache', renew: null });

  constructor() {
    super();
    Container.get(PriceProvider).onBranchIdStockIdChange(() => this.refresh());
  }

  /** Loads the showcases at a region's prices. A failure leaves those that are there. */
  async fetchShowCaseProducts(region: BranchStockPair | null): Promise<void> {
    this.setState({ loading: true, hasFailed: false });
    const answer = await this.question.ask(showcaseQuestion(region));
    if (!answer) return;
    const showcases = answer.error ? this.state.showcases : (answer.data.listShowcase ?? []);
    if (this.state.showcases.length === 0) handleViewItemListAnalytics(showcases);
    this.setState({ loading: false, hasFailed: Boolean(answer.error), showcases });
  }

  /** Asks again at the prices that hold now. */
  refresh = (): Promise<void> =>
    this.fetchShowCaseProducts(Container.get(PriceProvider).state.branchIdBranchStockIdWhenUserOpenApp);

  /** Reports a tap on a showcase's product; of a burst of taps only the first counts. */
  handleProductTap = (product: Product, index = 0, _titleSection?: string, item_list?: string): void => {
    const isBurst = Date.now() - this.lastTap < BURST;
    this.lastTap = Date.now();
    if (!isBurst) showcaseEvents.productOpened(product, index, item_list);
  };

  /** Gives what opens a showcase as a list, which can be sorted and narrowed. */
  handleProductsSeeMoreTap =
    ({ title, products }: Showcase) =>
    (): void => {
      showcaseEvents.allOpened();
      Navigation.push('SearchResultsPage', {
        productIds: products.map(idOf),
        hasSimpleHeader: true,
        hideSearchBar: true,
        topBar: { title: { text: title } },
      });
    };
}
