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

export interface BenefitCard {
  cardNumber: string;
  clientId: string;
  /** Who grants the benefit. */
  companyName?: string;
  /** The one card whose discounts count. */
  cardDefault?: boolean;
}

/** What a product costs with one of the customer's benefit cards. */
export interface BenefitDiscount {
  companyName: string;
  customerId: string;
  cardCode: string;
  isBenvira: boolean;
  valueFrom: number;
  valueTo: number;
  valueDiscount: number;
  discountPercentage: number;
}

export interface BenefitEvents {
  benviraShowEvents: boolean;
  benviraDimension14?: string;
  benviraDimension15?: string;
  benviraMetric1?: string;
}

interface BenefitState {
  cards: readonly BenefitCard[];
  activeCard: BenefitCard | null;
  /** The cart is worth enough for a card that then pays the freight. */
  canShowFreeShipping: boolean;
  loading: boolean;
  /** What payroll debit paid of a cancelled order comes back at once. */
  benviraDebitCancelEnabled: boolean;
}

interface Activation {
  clientId: string;
  showFlash?: boolean;
  onSuccess?: () => void;
  onError?: () => void;
}

/** The customer's benefit cards. Until the feature is built nobody has one. */
export class BenviraProvider extends StateContainer<BenefitState> {
  state: BenefitState = {
    cards: [],
    activeCard: null,
    canShowFreeShipping: false,
    loading: false,
    benviraDebitCancelEnabled: false,
  };

  /** Refreshes `benviraDebitCancelEnabled`. */
  async isBenviraCancelDebitEnabled(): Promise<void> {}

  /** Takes a benefit list of the benefit package. */
  async getBenviraUserInfosUpdateState(_benefits: unknown): Promise<void> {}
  async activeBenviraeUpdateState(_clientId: string): Promise<void> {}
  async disabledBenviraeUpdateState(): Promise<void> {}

  /** Finds what the cards save on products, the largest discount first. */
  async getBenviraListDiscount(
    _products: readonly ProductWithPrices[],
    onSuccess: (discounts: readonly BenefitDiscount[]) => void,
    _onError?: () => void,
  ): Promise<void> {
    onSuccess([]);
  }

  async activeBenviraCard({ onError }: Activation): Promise<void> {
    onError?.();
  }

  /** Whether a card shows the benefit's discount on the product. */
  canShowBenviraTag = (_product: ProductWithPrices): boolean => false;
  canShowBenviraEvents = (products: readonly ProductWithPrices[]): boolean =>
    products.some(this.isBenviraProductEligible);
  isBenviraProductEligible = (_product: ProductWithPrices): boolean => false;
  analyticsBenefitEvents = (_product: ProductWithPrices): BenefitEvents => ({ benviraShowEvents: false });
  /** Works out anew whether the cart's freight is free. */
  setShowFreeShipping(_cart: { products: readonly object[] }): void {}
  /** Whom shipping quotes and orders are for. */
  generateClientType = (): string => 'APP';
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
