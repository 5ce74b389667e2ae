import type { MutationData, QueryData } from '~/app/core/graphql';

type UserInfos = NonNullable<QueryData<'get-benvira-user-infos'>['getBenviraUserInfos']>;

/** A card with which an employer, a health plan or the programme itself grants lower prices. */
export type BenviraCard = NonNullable<UserInfos['cards']>[number];
type ActiveDiscounts = NonNullable<
  MutationData<'active-benvira-card'>['activeBenviraCard']
>['activeDiscounts'];
export type ActiveCard = NonNullable<UserInfos['activeCard']>;
type BenviraCustomerData = NonNullable<UserInfos['customerData']>;
type BenviraCardInfos = NonNullable<QueryData<'get-benvira-card-infos'>['getBenviraCardInfos']>;
export type CategoryDiscounts = NonNullable<BenviraCardInfos['discounts']['PD']>[number];

/** What a product costs with one of the customer's cards. */
export type BenefitDiscount = QueryData<'get-benvira-list-discount'>['getBenviraListDiscount'][number] & {
  isBenviraCare: boolean;
};

type BestBenefit = NonNullable<QueryData<'get-benvira-best-benefit'>['calculateBestBenefitCardFromCart']>;
/** The card that would save most on the cart. */
export type BestBenefitCard = BestBenefit & { isBenviraCare: boolean };

/** What payroll debit pays of the cart. */
export type CartDebit = NonNullable<MutationData<'benvira-debit'>['benviraDebit']>;

export const BenviraCardPaymentType = { BENVIRA_DEBIT: 2 } as const;

export interface BenviraState {
  /** Null until it is known. */
  cards: readonly BenviraCard[] | null;
  /** The one card whose prices hold. */
  activeCard: ActiveCard | null;
  /** What it saves, as its activation told; null for one that was activated elsewhere. */
  activeDiscounts: ActiveDiscounts | null;
  customerData: BenviraCustomerData | null;
  /** When the active card's prices began to hold. */
  expireIn: string | null;
  /** An operation is under way. */
  loading: boolean;
  /** The last operation failed. */
  error: boolean;
  /** The rules of the card on show. */
  selectedCardInfos: BenviraCardInfos | null;

  calculateBestBenefitCardFromCart: BestBenefitCard | null;
  /** A best card may still be looked for. */
  canVerifyBestCard: boolean;
  /** The cart is worth enough for a card that then pays the freight. */
  canShowFreeShipping: boolean;
  benviraDebitEnabled: boolean;
  /** What payroll debit paid of a cancelled order comes back at once. */
  benviraDebitCancelEnabled: boolean;
  benviraDebit: CartDebit | null;
  benviraDebitValidated: boolean;
  /** What the products cost when it was validated, and how much the payroll could pay. */
  benviraDebitFor?: { total: number; limit?: number };
  canceledDebit: boolean;
  showChangePaymentFromDebitErrorToast: boolean;
  lastAnalyticsPaymentOptionSent?: string;
}

export const initialState: BenviraState = {
  cards: null,
  activeCard: null,
  activeDiscounts: null,
  customerData: null,
  expireIn: null,
  loading: false,
  error: false,
  selectedCardInfos: null,
  calculateBestBenefitCardFromCart: null,
  canVerifyBestCard: true,
  canShowFreeShipping: false,
  benviraDebitEnabled: false,
  benviraDebitCancelEnabled: false,
  benviraDebit: null,
  benviraDebitValidated: false,
  canceledDebit: false,
  showChangePaymentFromDebitErrorToast: false,
};
