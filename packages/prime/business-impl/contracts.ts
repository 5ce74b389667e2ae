import type { PaymentCard } from '@zq-bc-account/business-impl/contracts';
import type { Coupon } from '@zq-bc-coupon/business-impl/contracts';
import type {
  CreateCustomerPrimeOptinQuery,
  FindPrimeDataQuery,
  ListFaqQuery,
  ListPrimeCardsQuery,
  ListPrimePaymentsQuery,
} from './endpoints.generated';

/** What the club knows of a member's plan. `data` is missing for others. */
export type PrimeInforResponse = NonNullable<FindPrimeDataQuery['getCustomerPlanInfo']>;
export type PrimePlanInfo = NonNullable<PrimeInforResponse['data']>;
export type SubscribePrime = NonNullable<CreateCustomerPrimeOptinQuery['createCustomerPrimeOptin']>;
export type PrimeCard = ListPrimeCardsQuery['listCreditCard'][number];
export type PrimePayment = ListPrimePaymentsQuery['listPrimePayments']['transactions'][number];
export type FaqItem = NonNullable<ListFaqQuery['listFaq']>['asks'][number];

/** A plan together with the last digits of the card that pays it; empty for a card that is no longer saved. */
export interface PlanWithCard extends Omit<PrimeInforResponse, 'data'> {
  data: (PrimePlanInfo & { lastCardNumber: string }) | null;
}

/** Without the card's digits when it is no longer saved. */
export type PaymentWithCard = PrimePayment & { lastCardNumber?: string };

export const cardRefused = 'O cartão não foi aceito. Confira os dados ou escolha outro.';

export interface CouponSummary {
  used: number;
  total: number;
  expirationDate: string;
}

export interface HealthServiceInformation {
  type: 'pressure' | 'glucose' | 'vaccines' | 'advice';
  title: string;
  description: string;
}

export interface Regulation {
  title: string;
  paragraphs: string[];
}

/** Failures come with a message for the customer. */
export interface PrimeRepository {
  findPrimeData(): Promise<PrimeInforResponse>;
  isPrime(): Promise<boolean>;
  getIsAvailablePrime(): Promise<{ isAvailable: boolean }>;
  /** Nothing when the back end took no subscription. */
  optinSubscribe(creditCardToken: string, cardId: string): Promise<SubscribePrime | null>;
  cancelPrimeSubscribe(): Promise<{ result: boolean } | null>;
  changePaymentCard(creditCardToken: string): Promise<{ status: string } | null>;
}

export interface PaymentHistoryRepository {
  getPaymentList(legacyId: string): Promise<PrimePayment[]>;
  getCreditCardList(): Promise<PrimeCard[]>;
}

export interface FAQRepository {
  listFAQs(): Promise<FaqItem[]>;
}

export interface HealthServicesInformationRepository {
  getInformations(): HealthServiceInformation[];
}

export interface PrimeRegulationRepository {
  getRegulation(): Regulation;
}

/** The way in and the way to a membership. */
export interface OnboardingPrimeController {
  /** Opens the member area, or what the club offers. Fails when it can't be told who belongs where. */
  onStart(): Promise<void>;
  isPrime(): Promise<boolean>;
  isAvailable(): Promise<boolean>;
  getProductName(): string;
  getModality(): string;
  getUserPlanInfo(): Promise<PrimeInforResponse>;
  createUserPrimeOptin(
    creditCardToken: string,
    cardId: string,
  ): Promise<Pick<SubscribePrime, 'payment'> | null>;
  changePaymentCard(creditCardToken: string): Promise<{ status: string } | null>;
  goToOnboardingOptinPrime(): void;
  goToPaymentMethod(): void;
  goToAddCardOptin(): void;
  goToNewCard(): void;
  goToSignatureConfirmation(creditCard: PaymentCard): void;
  goToSignatureConfirmationUpdateCard(creditCard: PaymentCard, isChangeProcess: boolean): void;
  goToSuccessfulRegistration(screen: string): void;
  goToFaqOptIn(): void;
  goToRegulationIn(): void;
  goToContactUsIn(): void;
  goToMoreMenu(): void;
  analyticsLogEventonStart(): void;
  analyticsLogEventScreenView(): void;
  analyticsLogEventClickSubscribePrime(): void;
  analyticsLogEventScreenCheckoutView(): void;
  analyticsLogEventSubscribePrime(): void;
  analyticsLogEventClickPromotion(contentName: string): void;
  /** The customer sees one of the benefits. */
  analyticsLogEventViewPromotion(position: number, location_id: string): void;
}

/** The member area. */
export interface MyPrimeController {
  guard(): Promise<boolean>;
  getProductName(): string;
  getUserName(): Promise<string>;
  getPrimePlanInfo(): Promise<PlanWithCard>;
  /** Whether the coupon is one of the club's. */
  couponIsPrime(coupon: Pick<Coupon, 'dsFator'>): boolean;
  /** This and the next two give nothing while the coupons' package isn't there. */
  getCouponsPrime(): Promise<Coupon[] | undefined>;
  /** How many of the club's coupons can still be used. */
  getCouponsAvailable(): Promise<number | undefined>;
  getCouponInfo(): Promise<CouponSummary | undefined>;
  goToCoupons(): void;
  goToHome(): void;
  /** Missing while the loyalty programme isn't there. */
  goToZoltEmbedded?: () => void;
  goToManagePrime(userPlanInfo: PlanWithCard): void;
  goToHealthService(): void;
  goToFAQ(): void;
  goToRegulationIn(): void;
  goToContactUsIn(): void;
  goToMoreMenu(): void;
  analyticsLogEventClick(contentName: string, contentId?: string): void;
  analyticsLogEventScreenView(): void;
}

export interface ManagePrimeController {
  getUserName(): Promise<string>;
  getModality(): string;
  guard(): Promise<boolean>;
  goToPaymentHistory(): void;
  goToChangeCard(): void;
  goToSuccessfulChangePaymentMethod(): void;
  goToCancelPrime(primePlanInfo: PlanWithCard): void;
  analyticsLogEventClick(contentName: string): void;
  analyticsLogEventScreenView(): void;
}

export interface CancelPrimeController {
  guard(): Promise<boolean>;
  getProductName(): string;
  getUserName(): Promise<string>;
  /** Whether the membership has ended. */
  cancelPrimeSubscribe(): Promise<boolean>;
  goToStep1(): void;
  goToStep2(primePlanInfo?: PlanWithCard): void;
  goToSuccessScreen(screen: string, endPlan?: string): void;
  stayOnPrime(): void;
  goToHome(): void;
  analyticsLogEventStep1ScreenView(): void;
  analyticsLogEventStep2ScreenView(): void;
  analyticsLogEventSuccessScreenView(): void;
  analyticsLogEventKeepPrimeClick(): void;
  analyticsLogEventContinueAndCancelClick(): void;
  analyticsLogEventCancelClick(): void;
  analyticsLogEventGoToHomelClick(): void;
}

export interface PaymentConfirmationController {
  getProductName(): string;
  /** Leaves the way to the membership for good. */
  goToMyPrime(): void;
  analyticsLogEventScreenView(): void;
  analyticsLogEventSelectContent(): void;
}

export interface ChangePaymentMethodController {
  goToMyPrime(): void;
  goToSuccessfulChangePaymentMethod(screen: string): void;
}

export interface PrimeController {
  goToMyPrime(): void;
}

export interface PaymentHistoryController {
  getPaymentList(): Promise<PaymentWithCard[]>;
  goToInvoiceScreen(invoiceLink: string): void;
}

export interface PaymentMethodController {
  analyticsLogEventScreenView(): void;
  analyticsLogEventSelectContent(): void;
}

export interface HealthServiceInformationController {
  getItems(): HealthServiceInformation[];
  goToHowUse(): void;
  goToHomePrime(): void;
  analyticsLogEventScreenView(): void;
  analyticsLogEventHowUseScreenView(): void;
  analyticsLogEventClickHowUse(): void;
  analyticsLogEventClickRetrunToHome(): void;
}

export interface FAQPrimeController {
  getFAQs(): Promise<FaqItem[]>;
  goToAnswer(faqItem: FaqItem): void;
  goBack(): void;
  analyticsLogEventScreenView(): void;
  analyticsLogEventAnswerScreenView(suffix: string): void;
}

export interface PrimeRegulationController {
  getRegulation(): Regulation;
  goBack(): void;
  analyticsLogEventScreenView(): void;
}

declare module '@zq-bc/ports' {
  interface Routes {
    // In the back end's spelling, some of them.
    'prime/onboarding-optin': undefined;
    'prime/paymentmethod-optin': undefined;
    'prime/add-card-optin': undefined;
    'prime/new-card': undefined;
    /** `isChangeProcess`: the card takes the place of the one that has paid the membership. */
    'prime/signatureconfirmation-optin': { creditCard: PaymentCard; isChangeProcess?: boolean };
    'prime/payment-confirmation': undefined;
    'prime/change-payment-method-success': undefined;
    'prime/my-prime': undefined;
    'prime/manage-prime': { userPlanInfo: PlanWithCard };
    'prime/payment-history': undefined;
    'prime/invoice': { invoiceLink: string };
    'prime/cancel-prime-step-1': { primePlanInfo?: PlanWithCard };
    'prime/cancel-prime-step-2': { primePlanInfo?: PlanWithCard };
    'prime/succes-cancel-prime': { endPlan?: string };
    'prime/health-services': undefined;
    'prime/how-use-health-service': undefined;
    'prime/faq-optin': undefined;
    'prime/faq-answer': { faqItem: FaqItem };
    'prime/faq-navigation-answer': { faqItem: FaqItem };
    'prime/reguilation-in': undefined;
    'prime/contact-us': undefined;
  }

  interface Registrations {
    CancelPrimeController: CancelPrimeController;
    ChangePaymentMethodController: ChangePaymentMethodController;
    ContactUsController: { analyticsLogEventScreenView(): void };
    FAQPrimeController: FAQPrimeController;
    FAQRepository: FAQRepository;
    HealthServiceInformationController: HealthServiceInformationController;
    HealthServicesInformationRepository: HealthServicesInformationRepository;
    ManagePrimeController: ManagePrimeController;
    MyPrimeController: MyPrimeController;
    OnboardingPrimeController: OnboardingPrimeController;
    PaymentConfirmationController: PaymentConfirmationController;
    PaymentHistoryController: PaymentHistoryController;
    PaymentHistoryRepository: PaymentHistoryRepository;
    PaymentMethodController: PaymentMethodController;
    /** In the app, the host's takes its place, which has no operations. */
    PrimeController: Partial<PrimeController>;
    PrimeRegulationController: PrimeRegulationController;
    PrimeRegulationRepository: PrimeRegulationRepository;
    PrimeRepository: PrimeRepository;
  }
}
