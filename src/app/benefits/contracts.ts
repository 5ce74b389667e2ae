import type { PbmStatusType } from '../core/enums';
import type { RequestFailure } from '../core/graphql';
import { StateContainer } from '../core/StateContainer';

interface Money {
  value: number;
  label: string;
}

interface ProductWithPrices {
  sku: number;
  skuString: string;
  pbm?: { minPrice: Money } | null;
}

interface ProgrammeStep {
  status: PbmStatusType;
  message?: string | null;
}

/** What a step with a laboratory's programme came to; it has one of the three. */
export interface ProgrammeAnswer {
  activatePbm?: ProgrammeStep;
  deactivatePbm?: ProgrammeStep;
  preAuth?: ProgrammeStep;
}

interface ProgrammeCallbacks<Answer = ProgrammeAnswer> {
  isLoading?: (isLoading: boolean) => void;
  onSuccess?: (answer: Answer) => void;
  onError?: (error: RequestFailure) => void;
}

interface ProgrammeUnits {
  sku?: number | null;
  skuString?: string | null;
  qty: number;
  token?: string;
  cartToken?: string | null;
}

interface ProgrammeState {
  isLoading: boolean;
  isPbmApplied: boolean;
}

/** Laboratories' discount programmes. Until the feature is built no customer takes part in one. */
export class PbmProvider extends StateContainer<ProgrammeState> {
  state: ProgrammeState = { isLoading: false, isPbmApplied: false };

  /** The price that a programme's members pay. */
  getDiscountPrice = ({ pbm }: ProductWithPrices): Money | undefined => pbm?.minPrice;

  /** Asks a programme whether it takes so many units at its price. */
  preAuth =
    ({ onSuccess }: ProgrammeCallbacks, _screenName?: string) =>
    async (_units: ProgrammeUnits & { addCartQty: boolean }): Promise<void> =>
      onSuccess?.({ preAuth: { status: 'error' } });
  activatePbm =
    (_callbacks: ProgrammeCallbacks, _screenName?: string) =>
    async (_units: ProgrammeUnits & { cpf?: string }): Promise<void> => {};
  deactivatePbm =
    (_callbacks: ProgrammeCallbacks, _screenName?: string) =>
    async (_product: { sku: number; skuString: string }): Promise<void> => {};
  listActivatePbmSkus =
    (_callbacks: ProgrammeCallbacks<{ listActivatePbmSkus: readonly string[] }>) =>
    async (): Promise<void> => {};
  /** A cart takes the discount of one programme. */
  isValidPbmRules = (_cart: object | null, _product: ProductWithPrices, _screenName?: string): boolean =>
    true;
  /** Whether a programme's price can be bought from a list of products. */
  isBuyPbmFromProductListEnable = (): boolean => false;
}
