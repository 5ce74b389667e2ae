import type { Followed } from '@zq-bc/ports';
import type {
  GetBenviraCardInfosQuery,
  GetBenviraListDiscountQuery,
  GetBenviraUserInfosQuery,
} from './endpoints.generated';

export * from './rules';

export type BenefitUserInfos = NonNullable<GetBenviraUserInfosQuery['getBenviraUserInfos']>;
export type BenefitCard = NonNullable<BenefitUserInfos['cards']>[number];
export type BenefitDiscounts = NonNullable<GetBenviraCardInfosQuery['getBenviraCardInfos']>['discounts'];
/** Per cent off by kind of product. */
export type CategoryDiscounts = NonNullable<BenefitDiscounts['PD']>[number];

export interface BenefitFaqItem {
  id: number;
  question: string;
  answer: string;
}

export interface PricedProduct {
  sku: string;
  qty: number;
  price: { value: number };
  oldPrice?: { value: number } | null;
  bestPrice?: { totalPrice: number } | null;
}

export interface BenefitsRepository {
  /** The customer's benefit cards. */
  getBenefits(): Promise<BenefitUserInfos>;
  getBenefitDetail(clientId: number, cardNumber: number): Promise<BenefitDiscounts>;
  activate(clientId: number): Promise<void>;
  disable(clientId: number): Promise<void>;
  /** What each card would save on these products. */
  getBenefitListDiscount(products: readonly PricedProduct[]): Promise<GetBenviraListDiscountQuery>;
}

export interface BenefitListState {
  /** Missing until they have come. */
  cards?: readonly BenefitCard[];
  hasError: boolean;
  /** The card that is being switched on or off; there is one at a time. */
  switching?: number;
}

export interface BenefitListObserver {
  onSuccess(cards: BenefitUserInfos['cards'], redirectToOnboarding: boolean): void;
  onError(message: string): void;
}

/** `wasActive` is how the card was before. */
export interface BenefitToggleObserver {
  startLoading(): void;
  onSuccess(wasActive: boolean): void;
  onError(wasActive: boolean): void;
}

export interface BenefitDetailObserver {
  onSuccess(discounts: BenefitDiscounts): void;
  onError(): void;
}

export interface BenefitFaqObserver {
  onSuccess(items: readonly BenefitFaqItem[]): void;
}

/** Holds the cards for all screens of the package; with the last of them it forgets them. */
export interface BenefitController extends Followed<BenefitListState> {
  /** Loads the cards. True when the customer should see the introduction first; the cards then stay as they were. */
  getBenefitList(): Promise<boolean>;
  /**
   * Switches a card off when it is active, else on. Gives whether that worked, or nothing when the session has ended or
   * another one runs.
   */
  toggle(clientId: number, isActive: boolean): Promise<boolean | undefined>;
  /** The same, without a word to the card's observer. */
  switchCard(clientId: number, isActive: boolean): Promise<boolean | undefined>;
  /** Another screen has switched this card. */
  startLoading(clientId: number): void;
  subscribeHome(observer: BenefitListObserver): void;
  unsubscribe(): void;
  subscribeToggle(clientId: number, observer: BenefitToggleObserver): void;
  unsubscribeToggle(clientId: number): void;
}

/** One card. Its switch is the list's, so both screens show the same. */
export interface BenefitDetailController {
  /** Gives nothing after a failure. */
  getBenefitDetail(clientId: number, cardNumber: number): Promise<BenefitDiscounts | undefined>;
  toggle(clientId: number, isActive: boolean): Promise<boolean | undefined>;
  subscribe(observer: BenefitDetailObserver): void;
  unsubscribe(): void;
  subscribeToggle(observer: BenefitToggleObserver): void;
  unsubscribeToggle(): void;
}

export interface BenefitFaqController {
  getBenefitFaq(): readonly BenefitFaqItem[];
  subscribe(observer: BenefitFaqObserver): void;
  unsubscribe(): void;
}

export interface BenefitOnboardingController {
  /** Whether the introduction comes before the cards. */
  redirectToOnboarding(activeCard: BenefitUserInfos['activeCard']): Promise<boolean>;
}

/** What is known of the introduction. */
export interface BenefitCacheStoreController {
  getOnboardingCompleted(): Promise<boolean>;
  /** It never opens by itself again on this phone. */
  setOnboardingCompleted(): Promise<void>;
  getSkippedOnboarding(): Promise<boolean>;
  /** The customer has been on another screen of the package since entering; the introduction then doesn't open. */
  setSkippedOnboarding(isSkipped: boolean): Promise<void>;
}

export interface BenefitFeatureFlagController {
  /** Switching a card off asks first. */
  enableScreenDisableBenefit(): boolean;
  enableScreenOnboardingBenefit(): boolean;
}

export interface BenefitNavigation {
  goToBenefitHome(): void;
  navigateToBenefitDetail(benefit: BenefitCard): void;
  navigateToBenefitActivate(benefit: BenefitCard, hasError: boolean): void;
  /** Opens the help at one of its entries. */
  navigateToFaq(step: number): void;
  navigateToBenefitDisableConfirmation(benefit: BenefitCard): void;
  /** What came of it stands right on the list of cards. */
  navigateToBenefitDisableFeedback(benefit: BenefitCard, hasError: boolean): void;
  navigateToBenefitOnboarding(step: number): void;
  goToBenefitGenericError(props?: { title?: string; subtitle?: string; buttonText?: string }): void;
  /** To the shop, at the active card's prices. */
  goToHome(): Promise<void>;
}

/** What analytics hears of the benefits, an operation for each event. */
export interface AnalyticsBenefitController {
  sendEvent(name: string, params: Record<string, string>): Promise<void>;
  eventListToggleButton(isActive: boolean, companyName: string | null): Promise<void>;
  eventListNavigateToDetail(companyName: string | null): Promise<void>;
  eventListMessageSuccess(): Promise<void>;
  eventListMessageError(): Promise<void>;
  eventDetailToggleButton(isActive: boolean, companyName: string | null): Promise<void>;
  eventActivateSuccessScreenView(): Promise<void>;
  eventActivateNavigateToHome(): Promise<void>;
  eventActivateNavigateToDetail(): Promise<void>;
  eventActivateErrorScreenView(): Promise<void>;
  eventDisableConfirmationScreenView(): Promise<void>;
  eventDisableNavigateToList(): Promise<void>;
  eventDisableButtonConfirm(): Promise<void>;
  eventDisableSuccessScreenView(): Promise<void>;
  eventDisableErrorScreenView(): Promise<void>;
  eventOnboardingNextStepScreenView(step: number): Promise<void>;
  eventOnboardingSkipScreenView(step: number): Promise<void>;
  eventOnboardingReturnScreenView(step: number): Promise<void>;
  eventOnboardingConcludedScreenView(): Promise<void>;
  eventOnboardingShortcutOpen(): Promise<void>;
  eventBenefitGenericErrorScreenView(title: string): Promise<void>;
  /** Somebody asks for help who doesn't find a benefit. */
  eventHelp(): Promise<void>;
  /** `isOpen` is how the help's entry was before the tap. */
  eventFaqItem(isOpen: boolean, question: string): Promise<void>;
}

declare module '@zq-bc/ports' {
  interface Routes {
    'benefit/home': undefined;
    /** `step` is the entry to begin with. */
    'benefit/faq': { step?: number };
    'benefit/detail': { benefit: BenefitCard };
    'benefit/activate': { benefit: BenefitCard; hasError?: boolean };
    'benefit/disable': { benefit: BenefitCard; hasError?: boolean; onConfirmation?: boolean };
    'benefit/onboarding': { step?: number };
    'benefit/genericerror': { props?: { title?: string; subtitle?: string; buttonText?: string } };
  }

  interface Registrations {
    AnalyticsBenefitController: AnalyticsBenefitController;
    BenefitCacheStoreController: BenefitCacheStoreController;
    BenefitController: BenefitController;
    BenefitDetailController: BenefitDetailController;
    BenefitFaqController: BenefitFaqController;
    BenefitFaqRepository: { getFaqList(): readonly BenefitFaqItem[] };
    BenefitFeatureFlagController: BenefitFeatureFlagController;
    BenefitNavigation: BenefitNavigation;
    BenefitOnboardingController: BenefitOnboardingController;
    BenefitsRepository: BenefitsRepository;
  }
}
