import { appendNew } from '@zq-bc/ports';
import { PaginationToGraphQLMapper } from '~/app/core/enums';
import type { RequestFailure } from '~/app/core/graphql';
import { askForPage, LiveQuery } from '~/app/core/query';
import { StateContainer } from '~/app/core/StateContainer';
import type { Order } from '../state/Order';

interface OrderListState {
  /** Not there until the first page has come. */
  orders?: readonly Order[];
  error?: RequestFailure;
  isLoading: boolean;
  isRefreshing: boolean;
}

const pagination = new PaginationToGraphQLMapper();

/** The first of them are on their way while their page opens. */
export const askForOrders = () => askForPage('list-order', { pagination: pagination.map(0) }, 'network-only');

/** One customer's orders, page by page. */
export class OrderListStore extends StateContainer<OrderListState> {
  state: OrderListState = { isLoading: false, isRefreshing: false };
  private readonly question = new LiveQuery('list-order', { fetchPolicy: 'network-only' });
  /** How many pages the customer has scrolled to, and how many of them are there */
  private wanted = 1;
  private loaded = 0;
  private hasMore = true;

  /** Loads all pages anew, so that their reader stays where they are; what is there stays until they have come. */
  refresh = async (isPulled = false): Promise<void> => {
    this.setState({ isRefreshing: isPulled });
    await this.load(0);
    this.setState({ isRefreshing: false });
  };

  loadMore = (): void => {
    const { isLoading, error } = this.state;
    if (!this.hasMore || isLoading || error) return;
    this.wanted = this.loaded + 1;
    void this.load(this.loaded);
  };

  retry = (): void => void this.load(this.wanted > this.loaded ? this.loaded : 0);

  /** Loads from this page on all that are wanted. */
  private async load(first: number): Promise<void> {
    this.setState({ isLoading: true, error: undefined });
    let orders = first === 0 ? [] : (this.state.orders ?? []);
    let page = first;
    do {
      const answer = await this.question.ask({ pagination: pagination.map(page) });
      if (!answer) return;
      if (answer.error) {
        this.setState({ isLoading: false, error: answer.error });
        return;
      }
      const { listOrder } = answer.data;
      orders = appendNew(orders, listOrder.orders, ({ idString }) => idString);
      this.hasMore = listOrder.pagination.hasNextPage;
      page += 1;
    } while (this.hasMore && page < this.wanted);
    this.loaded = page;
    this.setState({ isLoading: false, orders });
  }
}
