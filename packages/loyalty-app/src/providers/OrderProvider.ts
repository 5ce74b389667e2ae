import { useCallback } from 'react';
import { apiClient } from '../core/clients';
import type { ChosenOption } from '../core/variantText';
import { createProvider } from './createProvider';
import type { ProviderState } from './ProviderState';
import { useProviderState } from './useProviderState';

export interface OrderItem {
  VoucherNumber: string;
  PartnerName: string;
  Description?: string | null;
  LongDescription: string | null;
  /** Such as "DELIVERY_IN_PROGRESS" */
  StatusCode: string;
  VoucherCustomStatus: string;
  VoucherImage: string | null;
  CreationDate: string;
  SkuId: string;
  variant?: ChosenOption[] | null;
  /** Where the reward goes to a phone */
  Phone?: string | null;
  ProductNumber: string;
  TransactionPartnerID: string;
  CurrencyAmount: number;
  AlreadyRequestedCancellation: boolean;
}

export interface Order {
  OrderNumber: string;
  occOrderId?: string;
  CreationDate: string;
  totalItems: number;
  /** In points */
  totalCurrencyAmount: number;
  /** What a card has paid, in reais */
  totalCashAmount?: number;
  Items: OrderItem[];
}

interface OrdersPage {
  /** All that have been loaded so far */
  items: Order[];
  hasMore: boolean;
  count: number;
}

export type OrderStatus = 'RECENT' | 'NOT_RECENT';

const PAGE = 10;

const emptyList = {
  page: undefined as OrdersPage | undefined,
  offset: 0,
  loading: false,
  loadingMore: false,
  error: false,
};

/** Each status has a list of its own, which loads, fails and goes on by itself. */
const listOf = (status: OrderStatus) => (self: ProviderState<typeof emptyList>) => {
  const load = (flag: 'loading' | 'loadingMore', offset: number, held: Order[]) =>
    self.load<OrdersPage>({
      what: 'orders',
      flag,
      send: () =>
        apiClient.get(`member/${self.memberNumber}/orders?status=${status}&limit=${PAGE}&offset=${offset}`),
      done: ({ data }) => ({
        page: { ...data, items: [...held, ...data.items] },
        offset: offset === 0 ? PAGE : offset + data.count,
        error: false,
      }),
      failed: () => ({ error: true }),
    });
  return {
    getFirst: () => load('loading', 0, []),
    getMore: async () => {
      const { offset, page } = self.read();
      if (!self.isLoading('orders')) await load('loadingMore', offset, page?.items ?? []);
    },
  };
};

const listRecent = listOf('RECENT');
const listFinished = listOf('NOT_RECENT');

const initialQuantity = { availableAmount: undefined as number | undefined, isCounting: false };

const countOrders = (self: ProviderState<typeof initialQuantity>) => ({
  async getOrdersQuantity(): Promise<void> {
    await self.load<{ quantity: number }>({
      what: 'quantity',
      flag: 'isCounting',
      send: () => apiClient.get(`member/${self.memberNumber}/orders/quantity`),
      done: ({ data }) => ({ availableAmount: data.quantity }),
      failed: () => ({ availableAmount: 0 }),
    });
  },
});

function useOrdersValue() {
  const recent = useProviderState(emptyList, listRecent);
  const finished = useProviderState(emptyList, listFinished);
  const { availableAmount, getOrdersQuantity } = useProviderState(initialQuantity, countOrders);
  const { getFirst: getRecent, getMore: getMoreRecent } = recent;
  const { getFirst: getFinished, getMore: getMoreFinished } = finished;

  return {
    ordersRecent: recent.page,
    ordersFinished: finished.page,
    offset: recent.offset,
    loading: recent.loading || finished.loading,
    loadingMore: recent.loadingMore || finished.loadingMore,
    error: recent.error || finished.error,
    availableAmount,
    getOrders: useCallback(
      async (status: OrderStatus) => void (await (status === 'RECENT' ? getRecent() : getFinished())),
      [getRecent, getFinished],
    ),
    getMoreOrders: useCallback(
      (status: OrderStatus) => (status === 'RECENT' ? getMoreRecent() : getMoreFinished()),
      [getMoreRecent, getMoreFinished],
    ),
    getOrdersQuantity,
  };
}

/** The orders of a member who exchanges several rewards at once */
export const [OrderProvider, useOrders] = createProvider(useOrdersValue);
