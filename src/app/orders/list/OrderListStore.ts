import { PaginationToGraphQLMapper } from '~/app/core/enums';
import type { RequestFailure } from '~/app/core/graphql';
import { Question } from '~/app/core/question';
import { StateContainer } from '~/app/core/StateContainer';
import type { Order } from '../state/Order';

interface OrderListState {
  /** Not there until the first page has come. */
  orders?: readonly Order[];
  error?: RequestFailure;
  isLoading: boolean;
  isRefreshing: boolean;
}

const pages = new PaginationToGraphQLMapper();

/** One customer's orders, page by page. */
export class OrderListStore extends StateContainer<OrderListState> {
  state: OrderListState = { isLoading: false, isRefreshing: false };
  private readonly question = new Question('list-order', { fetchPolicy: 'network-only' });
  /** Nothing when the last page has come. */
  private nextPage: number | undefined = 0;

  /** Loads the newest orders anew; what is there stays until they have come. */
  refresh = async (isPulled = false): Promise<void> => {
    this.setState({ isRefreshing: isPulled });
    await this.load(0);
    this.setState({ isRefreshing: false });
  };

  loadMore = (): void => {
    const { isLoading, error } = this.state;
    if (this.nextPage && !isLoading && !error) void this.load(this.nextPage);
  };

  retry = (): void => void this.load(this.nextPage ?? 0);

  private async load(page: number): Promise<void> {
    this.setState({ isLoading: true, error: undefined });
    const answer = await this.question.ask({ pagination: pages.map(page) });
    if (!answer) return;
    const { data, error } = answer;
    if (data) this.nextPage = data.listOrder.pagination.hasNextPage ? page + 1 : undefined;
    this.setState(({ orders = [] }) => ({
      isLoading: false,
      error,
      ...(data && { orders: page === 0 ? data.listOrder.orders : append(orders, data.listOrder.orders) }),
    }));
  }
}

/** An order placed meanwhile moves the pages, so that one may come twice. */
function append(orders: readonly Order[], more: readonly Order[]): readonly Order[] {
  const known = new Set(orders.map(({ idString }) => idString));
  return [...orders, ...more.filter(({ idString }) => !known.has(idString))];
}
