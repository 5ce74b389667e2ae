import type { PbmActivationResult } from '../PbmProvider';
import type { AccountModalType } from './PbmModal';
import type { DiscountedProduct } from './programmePages';

/** Who wants the discount, and what for. */
export interface DiscountOwner {
  product: DiscountedProduct;
  /** How many units the discount is for. */
  quantity: number;
  screenName: string;
  /** Hears what changed the product's prices. */
  onChange: (result: PbmActivationResult) => void;
  /** The discount holds no more, or nobody knows whether it does: the product's prices have to be asked for. */
  onDoubt: () => unknown;
  /** The purchase that the discount is for, reported as one and not. */
  buy?: () => Promise<unknown>;
  add?: () => Promise<unknown>;
  /** Keeps the owner busy while a step runs. */
  during?: (work: () => Promise<unknown>) => Promise<unknown>;
}

export interface DiscountState {
  /** CPF, programme card or coupon, as it was typed. */
  identifier: string;
  isIdentifierMissing: boolean;
  isBusy: boolean;
  isRemoving: boolean;
  accountModal?: AccountModalType;
  /** What the programme wants to know: the whole prescription, or only who has written it. */
  requestedData?: 'prescription' | 'doctor';
  /** The programme that the cart has already. */
  conflict?: PbmActivationResult['pbm'];
  /** The sign-up is on the programme's own site. */
  offersSite: boolean;
}
