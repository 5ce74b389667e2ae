import type { Followed } from '@zq-bc/ports';
import type { GetBenviraCardInfosQuery, GetBenviraUserInfosQuery } from './endpoints.generated';

export type BenefitUserInfos = NonNullable<GetBenviraUserInfosQuery['getBenviraUserInfos']>;
export type BenefitCard = BenefitUserInfos['cards'][number];
export type BenefitDiscounts = NonNullable<GetBenviraCardInfosQuery['getBenviraCardInfos']>['discounts'];
/** Per cent off by kind of product. */
export type CategoryDiscounts = NonNullable<BenefitDiscounts['PD']>[number];

export interface BenefitFaqItem {
  id: number;
  question: string;
  answer: string;
}

export interface BenefitsRepository {
  /** The customer's benefit cards. */
  getBenefits(): Promise<BenefitUserInfos>;
  getBenefitDetail(clientId: number, cardNumber: number): Promise<BenefitDiscounts>;
  activate(clientId: number): Promise<void>;
  disable(clientId: number): Promise<void>;
}

export interface BenefitListState {
  /** Missing until they have come. */
  cards?: readonly BenefitCard[];
  hasError: boolean;
  /** The card that is being switched on or off; there is one at a time. */
  switching?: number;
}

/** Holds the cards for all screens of the package; with the last of them it forgets them. */
export interface BenefitController extends Followed<BenefitListState> {
  /** Loads the cards. True when the customer should see the introduction first; the cards then stay as they were. */
  getBenefitList(): Promise<boolean>;
  /** Switches a card off when it is active, else on. Gives whether that worked, or nothing while another one runs. */
  toggle(clientId: number, isActive: boolean): Promise<boolean | undefined>;
}

export interface BenefitOnboardingController {
  redirectToOnboarding(activeCard: BenefitUserInfos['activeCard']): Promise<boolean>;
  /** The customer has been on another screen of the package since entering; the introduction then doesn't open. */
  setSkippedOnboarding(isSkipped: boolean): void;
  /** It never opens by itself again on this phone. */
  setOnboardingCompleted(): Promise<void>;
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

export interface AnalyticsBenefitController {
  /** Something that the customer did on a screen. */
  tellClick(screenName: string, eventLabel: string): void;
  /** Something that the app showed. */
  tellView(screenName: string, eventAction: string, eventLabel?: string): void;
  tellToggle(screenName: string, isActive: boolean, companyName: string | null): void;
  /** What a screen tells without its name. */
  sendEvent(eventAction: string, eventLabel: string): void;
  /** "Como ativar" to "como_ativar" */
  toLabel(name: string | null): string;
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
    BenefitController: BenefitController;
    BenefitFaqRepository: { getFaqList(): readonly BenefitFaqItem[] };
    BenefitFeatureFlagController: BenefitFeatureFlagController;
    BenefitNavigation: BenefitNavigation;
    BenefitOnboardingController: BenefitOnboardingController;
    BenefitsRepository: BenefitsRepository;
  }
}
