import type { Observed, Observer } from '@zq-bc/ports';
import type { ChoiceStrategy } from './addressContracts';

/** The brands' codes. */
export const CREDIT_CARD_ID = {
  VISA: 'VI',
  MASTERCARD: 'MC',
  DINNERS: 'DI',
  DINERS: 'DI',
  ELO: 'EL',
  HIPERCARD: 'HI',
  JCB: 'Jcb',
  AMEX: 'AE',
} as const;

/** A card that the customer has saved. */
export interface PaymentCard {
  id: number;
  idString: string;
  /** One of `CREDIT_CARD_ID` */
  type: string;
  lastNumbers: string;
  ownerName: string;
  isDefault: boolean;
  gatewayId?: string | null;
  isCardMarketplace: boolean;
  isInActiveSubscription: boolean;
  subscriptions: { id: string; name: string }[];
}

export interface NewPaymentCard {
  cardNumber: string;
  ownerName: string;
  expirationMonth: string;
  expirationYear: string;
  /** The security code */
  code: string;
  type: string;
  /** Passed on to the card gateway as it is. */
  billingAddress?: unknown;
  /** What the gateway gave for the card; registering it fills this in. */
  cardToken?: string;
}

export interface PaymentCardRepository {
  getCards(): Promise<PaymentCard[]>;
  registerCard(card: NewPaymentCard): Promise<unknown>;
  generateCardToken(card: NewPaymentCard): Promise<string>;
  /** The address of the card gateway. */
  getMundiPaggToken(): Promise<{ getMundiPaggToken?: string | null }>;
  /** The brand's code; empty while the number doesn't tell. */
  creditCardType(cardNumber: string): Promise<string>;
  /** Cards are named by their `idString`. */
  deleteCard(cardId: string): Promise<unknown>;
  setCardAsDefault(cardId: string): Promise<unknown>;
}

export interface PaymentCardsController extends Observed<PaymentCard[]> {
  getCards(): Promise<void>;
  navigateToCardRegisterScreen(): void;
  navigateToCardDetailScreen(card: PaymentCard): void;
}

/** Has the customer choose a card for whoever asked. */
export interface PaymentCardSelectorController extends PaymentCardsController {
  selectCard(card: PaymentCard): void;
}

export interface PaymentCardRegisterController extends Observed<NewPaymentCard> {
  /** `close` closes the form that asks, so that a late answer closes no other page. */
  registerPaymentCard(card: NewPaymentCard, close?: () => void): Promise<void>;
  creditCardType(cardNumber: string): Promise<void>;
  navigate(close?: () => void): void;
  subscribeCardType(observer: Observer<string>): () => void;
}

export interface PaymentCardDetailController {
  removeCard(cardId: string): Promise<void>;
  setCardAsDefault(cardId: string): Promise<void>;
  navigate(): void;
  subscribeRemove(observer: Observer<void>): () => void;
  subscribeSetAsDefault(observer: Observer<void>): () => void;
  unsubscribe(): void;
}

/** What the camera read of a card; what it could not read is null. */
export interface ScannedCard {
  cardNumber: string;
  ownerName: string;
  expirationMonth: string | null;
  expirationYear: string | null;
}

export interface CardIOAccountController {
  /** Fails when the customer gave up or nothing could be read. */
  scanCard(): Promise<ScannedCard>;
  checkCameraPermission(): Promise<boolean>;
}

export interface CardScannerSettings {
  /** Gives the card at once, without asking whether it was read well. */
  skipsConfirmation: boolean;
  hidesLogo: boolean;
  locale: string;
  /** Offers no form for typing the number. */
  skipsManualEntry: boolean;
  instructions: string;
}

/** The phone's card scanner. A month or year of 0 could not be read. */
export interface CardScanner {
  scan(settings: CardScannerSettings): Promise<{
    cardNumber: string;
    cardholderName?: string;
    expiryMonth: number;
    expiryYear: number;
  }>;
}

declare module '@zq-bc/ports' {
  interface Routes {
    'account/card/payment-cards-screen': undefined;
    'account/card/payment-card-register-screen': undefined;
    'account/card/payment-card-detail-screen': PaymentCard;
    'account/card/payment-card-selection-screen': undefined;
  }

  interface Registrations {
    CallbackNavigationStrategyPaymentCard: ChoiceStrategy<PaymentCard>;
    CardIOAccountController: CardIOAccountController;
    CardScanner: CardScanner;
    CreditCardRepository: PaymentCardRepository;
    PaymentCardDetailController: PaymentCardDetailController;
    PaymentCardRegisterController: PaymentCardRegisterController;
    PaymentCardSelectionNavigation: { navigate(callback: (card: PaymentCard) => void): void };
    PaymentCardSelectorController: PaymentCardSelectorController;
    PaymentCardsController: PaymentCardsController;
    PaymentCardsNavigation: { navigate(): void };
  }
}
