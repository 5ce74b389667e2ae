import { apiClient } from '../core/clients';
import { createProvider } from './createProvider';
import type { ProviderState } from './ProviderState';
import { useProviderState } from './useProviderState';

/** One reward that the member got, as the programme keeps it. */
export interface Voucher {
  VoucherNumber: string;
  /** Such as "ORA_VOUC_STATUS_AVLBL", to be fetched */
  StatusCode: string;
  VoucherCustomStatus: string;
  Description?: string | null;
  LongDescription?: string | null;
  VoucherImage_c: string | null;
  CreationDate: string;
  productNumber: string;
  ProductNumber: string;
  SkuId: string;
  TransactionPartnerID_c: string;
  CurrencyAmount: number;
  /** The code to show at the partner's */
  VoucherPartnerID_c: string | null;
  /** The number of a card, where the partner gives one */
  SerialNumber_c: string | null;
}

export interface VoucherSku {
  repositoryId: string;
  seller: string;
  isCancellable: boolean;
  cancellationRules: Record<string, unknown> | null;
  productVariantOptions: { optionName: string; optionValue: string }[];
}

interface VoucherTransaction {
  /** Such as "ORA_TXN_STAT_PROCESSED" */
  StatusCode: string;
  TransactionDate: string;
}

interface Page {
  items: Voucher[];
  hasMore: boolean;
  count: number | string;
}

interface Details {
  voucher: Voucher;
  skuDetails?: VoucherSku;
  transactionDetailsSet?: VoucherTransaction;
}

const PAGE = 20;

const initial = {
  /** Null after a failure */
  memberVoucherData: undefined as Voucher[] | null | undefined,
  hasVoucher: false,
  hasMore: false,
  offset: 0,
  isLoadingMemberVoucher: false,
  availableAmount: 0 as number | undefined,
  isLoadingTotalAvailableVoucher: false,
  voucherDetails: undefined as Voucher | undefined,
  skuDetails: {} as Partial<VoucherSku>,
  transactionDetails: {} as Partial<VoucherTransaction>,
  isLoadingVoucherDetail: false,
  /** The last answer of any of these questions was none. */
  errorLoadingData: false,
  /** The voucher whose details could not be loaded */
  failedDetails: undefined as string | undefined,
};

function createOperations(self: ProviderState<typeof initial>) {
  const loadPage = (offset: number, take: (page: Page) => Partial<typeof initial>) =>
    self.load<Page>({
      what: 'vouchers',
      flag: 'isLoadingMemberVoucher',
      send: () => apiClient.get(`members/${self.memberNumber}/voucher?offset=${offset}&limit=${PAGE}`),
      done: ({ data }) => ({
        hasVoucher: data.items.length > 0,
        hasMore: data.hasMore,
        errorLoadingData: false,
        ...take(data),
      }),
      failed: () => ({ memberVoucherData: null, errorLoadingData: true }),
    });

  async function getTotalAvailableVouchers(): Promise<void> {
    await self.load<Partial<Page>>({
      what: 'amount',
      flag: 'isLoadingTotalAvailableVoucher',
      send: () =>
        apiClient.get(`members/${self.memberNumber}/voucher?limit=500&q=StatusCode=ORA_VOUC_STATUS_AVLBL`),
      done: ({ data }) => ({ availableAmount: data.items?.length, errorLoadingData: false }),
      failed: () => ({ errorLoadingData: true }),
    });
  }

  return {
    getTotalAvailableVouchers,

    async getVouchers(): Promise<void> {
      self.change({ offset: 0 });
      const { answer } = await loadPage(0, ({ items }) => ({ memberVoucherData: items, offset: PAGE }));
      if (answer) void getTotalAvailableVouchers();
    },

    async getMoreVouchers(): Promise<void> {
      if (self.isLoading('vouchers')) return;
      const { offset, memberVoucherData } = self.read();
      await loadPage(offset, ({ items, count }) => ({
        memberVoucherData: [...(memberVoucherData ?? []), ...items],
        offset: offset + Number(count),
      }));
    },

    /** What belongs to the voucher before goes with it. */
    async getVoucherDetails(id: string): Promise<void> {
      await self.load<Details>({
        what: 'details',
        flag: 'isLoadingVoucherDetail',
        send: () => apiClient.get(`members/${self.memberNumber}/voucher/${encodeURIComponent(id)}`),
        done: ({ data }) => ({
          voucherDetails: data.voucher,
          skuDetails: data.skuDetails ?? {},
          transactionDetails: data.transactionDetailsSet ?? {},
          errorLoadingData: false,
        }),
        failed: () => ({ errorLoadingData: true, failedDetails: id }),
      });
    },

    setVoucherdetails: (voucherDetails: Voucher | undefined) => self.change({ voucherDetails }),
    setSkuDetails: (skuDetails: Partial<VoucherSku>) => self.change({ skuDetails }),
  };
}

/** The vouchers of a member who exchanges one reward at a time */
export const [MemberVoucherProvider, useMembreVoucher] = createProvider(() =>
  useProviderState(initial, createOperations),
);
