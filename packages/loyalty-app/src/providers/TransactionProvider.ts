import { apiClient } from '../core/clients';
import { createProvider } from './createProvider';
import type { ProviderState } from './ProviderState';
import { useProviderState } from './useProviderState';

export interface Transaction {
  IconUrl: string;
  DisplayTransactionType: string;
  DisplayTransactionValue: number;
  StatusCode: string;
  /** "ORA_TXN_ACC" brought points, "ORA_TXN_RED" took them. */
  TypeCode: string;
  AccrualItems: { AccrualedValue: number } | null;
  RedemptionItems: { Value: number } | null;
  TxnPartnerSubType_c: string | null;
  SubTypeMeaning: string | null;
  Description: string | null;
  PartyName: string;
  TransactionDate: string;
}

export interface Provision {
  iconUrl: string;
  titleFixed: string;
  Status: string;
  CalculatedCommission: number;
  Description: string;
  CreationDate: string;
}

interface Page<Entry> {
  items: Entry[];
  count: number;
  hasMore: boolean;
  totalResults: number;
}

export interface PointsToExpire {
  AccrualedTotal: number;
  ExpirationDt: string;
}

interface ExpiredPoints {
  ExpiredValue: number;
  ExpirationDt: string;
}

const PAGE = 12;

const initial = {
  /** Null after a failure */
  transaction: undefined as Transaction[] | null | undefined,
  total: undefined as number | undefined,
  hasMore: undefined as boolean | undefined,
  offset: PAGE,
  noTransactions: false,
  loading: true,
  loadingGetMore: false,
  transactionNumber: undefined as number | undefined,

  pointsToExpireData: undefined as PointsToExpire[] | undefined,
  /** A date, or what kept it from being known */
  nextExpire: undefined as unknown,
  isLoadingExpiry: false,
  expiredPointsData: undefined as ExpiredPoints[] | undefined,
  isLoadingExpired: false,

  provision: undefined as Provision[] | null | undefined,
  provisionTotal: undefined as number | undefined,
  provisionHasMore: undefined as boolean | undefined,
  provisionOffset: PAGE,
  provisionLoading: false,
  provisionLoadingGetMore: false,
};

const noStatement = () => ({ transaction: null, transactionNumber: 0 });

function createOperations(self: ProviderState<typeof initial>) {
  const activities = (offset: number) => () =>
    apiClient.get<Page<Transaction>>(
      `members/${self.memberNumber}/activities?offset=${offset}&limit=${PAGE}`,
    );
  const provisions = (offset: number) => () =>
    apiClient.get<Page<Provision>>(
      `provisions?MemberNumber=${self.memberNumber}&offset=${offset}&limit=${PAGE}`,
    );

  return {
    /** Loads the first page. Whoever does so again sets the offset back to 12. */
    async getTransaction(): Promise<void> {
      await self.load({
        what: 'statement',
        flag: 'loading',
        send: activities(0),
        done: ({ data: { items, totalResults, hasMore } }) => ({
          transaction: items,
          total: totalResults,
          hasMore,
          noTransactions: !(totalResults > 0),
        }),
        failed: noStatement,
      });
    },

    async getMore(): Promise<void> {
      if (self.isLoading('statement')) return;
      await self.load({
        what: 'statement',
        flag: 'loadingGetMore',
        send: activities(self.read().offset),
        done: ({ data: { items, count, hasMore } }, { transaction, offset }) => ({
          transaction: [...(transaction ?? []), ...items],
          offset: offset + count,
          hasMore,
        }),
        failed: noStatement,
      });
    },

    setTransactionData: (transaction: Transaction[] | null) => self.change({ transaction }),
    setOffset: (offset: number) => self.change({ offset }),

    async getPointsToExpire(): Promise<void> {
      await self.load<PointsToExpire[]>({
        what: 'points to expire',
        flag: 'isLoadingExpiry',
        send: () => apiClient.get(`members/${self.memberNumber}/getPointsToExpire`),
        done: ({ data }) => ({
          pointsToExpireData: data,
          nextExpire: data[0]?.ExpirationDt ?? new Error('No points expire'),
        }),
        failed: nextExpire => ({ nextExpire }),
      });
    },

    async getPointsExpired(): Promise<void> {
      await self.load<ExpiredPoints[]>({
        what: 'expired points',
        flag: 'isLoadingExpired',
        send: () => apiClient.get(`members/${self.memberNumber}/getPointsExpired`),
        done: ({ data }) => ({ expiredPointsData: data }),
      });
    },

    async getProvisions(): Promise<void> {
      await self.load({
        what: 'provisions',
        flag: 'provisionLoading',
        send: provisions(0),
        done: ({ data: { items, totalResults, hasMore } }) => ({
          provision: items,
          provisionTotal: totalResults,
          provisionHasMore: hasMore,
        }),
        failed: () => ({ provision: null }),
      });
    },

    async loadMoreProvision(): Promise<void> {
      if (self.isLoading('provisions')) return;
      await self.load({
        what: 'provisions',
        flag: 'provisionLoadingGetMore',
        send: provisions(self.read().provisionOffset),
        done: ({ data: { items, count, hasMore } }, { provision, provisionOffset }) => ({
          provision: [...(provision ?? []), ...items],
          provisionOffset: provisionOffset + count,
          provisionHasMore: hasMore,
        }),
        failed: () => ({ provision: null }),
      });
    },

    setProvisionOffset: (provisionOffset: number) => self.change({ provisionOffset }),
  };
}

/** Where the member's points came from and went to, and which are about to */
export const [TransactionProvider, useTransaction] = createProvider(() =>
  useProviderState(initial, createOperations),
);
