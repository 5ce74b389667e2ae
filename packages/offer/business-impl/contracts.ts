import type { Followed } from '@zq-bc/ports';
import type { User } from '@zq-bc-account/business-impl/contracts';
import type { Coupon } from '@zq-bc-coupon/business-impl/contracts';

export * from './rules';

export interface Percentage {
  value: number;
  label: string;
}

/** Terms of an offer that takes several units: pay less for each. */
export interface LMPM {
  label: string;
  price: { value: number; label: string };
  amount: number;
  savingPercentage: Percentage;
}

export interface Offer {
  type: string;
  sectionName: string;
  sectionId?: number | null;
  code: string;
  title: string;
  subtitle: string;
  savingPercentage: Percentage;
  lmpm: LMPM | null;
  /** Addresses, each once. */
  images: string[];
  productAmount: number;
  /** Midnight UTC of the last day, in ISO form. */
  endDate?: string;
  isActivated: boolean;
}

export interface OfferSection {
  title: string;
  /** The title as events name it. */
  label: string;
  subtitle: string;
  type: string;
  /** The customer allows the use of their data for these offers. */
  agreements: boolean;
  offers: Offer[];
}

export interface OfferSectionRepository {
  findSections(token: string, vucCode?: string | null): Promise<OfferSection[]>;
}

export interface OfferRepository {
  activateOfferByCode(offerCode: string, user: User): Promise<void>;
  /** The first product that the offer covers. */
  getSkuByOfferCode(offerCode: string): Promise<string>;
}

/** What guests have activated: it waits on the phone until somebody logs in. */
export interface GuestActivatedOffersRepository {
  findGuestActivatedOffers(): Promise<string[]>;
  addGuestActivatedOffer(code: string): Promise<void>;
  removeGuestActivatedOffer(code: string): Promise<void>;
}

export interface OfferActivationStrategy {
  activate(code: string): Promise<void>;
}

interface LoadState {
  loading: boolean;
  /** Empty when nothing went wrong. */
  errorMessage: string;
}

export interface OfferHomeState extends LoadState {
  offerSections: OfferSection[];
  showActivated: boolean;
  blackFridayFlag: boolean;
  /** The customer has gone, and nothing is loading yet for whoever is there now. */
  isOutdated?: boolean;
}

export interface OfferHomeController extends Followed<OfferHomeState> {
  /** Nobody for a guest. */
  getCurrentUser(): Promise<User | undefined>;
  onLoad(): Promise<void>;
  /** Looks for changes, while the offers that are there can be used. */
  refresh(): Promise<void>;
  /** Whether this was the first activation on this phone. Guests are led to the login. */
  onActivateOffer(code: string): Promise<boolean>;
  onShowProducts(offer: Offer): void;
  onShowActivatedOffers(offers: Offer[]): void;
  /** Marks offers that were activated elsewhere. */
  mark(codes: readonly string[]): void;
  /** Drops the offers of a customer who has gone. */
  forget(): void;
}

/**
 * Opens an offer's products; fails when they can't be found. Finding them may take a while, after which `isAwaited`
 * tells whether the customer still waits for them.
 */
export interface OfferDetailController {
  start(offer: Offer, isAwaited?: () => boolean): Promise<void>;
}

export interface ActivatedOffersController {
  onShowOfferDetail: OfferDetailController['start'];
}

export interface OfferAnalyticsController {
  onAcceptLgpd(): void;
  onLoginNotUserLogged(): void;
  onViewScreen(): void;
  onViewNotUserLogged(): void;
  onActiveOfferNotUserLogged(): void;
  onChangeTab(section: OfferSection): void;
  activateOffer(screenName: string): void;
  showActivatedOffers(): void;
  showProducts(screenName: string): void;
  selectContent(screenName: string, offer: Offer): void;
  onViewActivatedOffers(offers?: readonly Offer[]): void;
}

export interface OfferLgpdController {
  /** Gives every consent. */
  registerLgpd(): Promise<void>;
  getLgpd(): Promise<boolean>;
}

export interface OfferCouponState extends LoadState {
  showCoupon: boolean;
  coupons: Coupon[];
}

export interface OfferCouponController extends Followed<OfferCouponState> {
  onLoad(): Promise<void>;
  activateCoupon(cds: string): Promise<void>;
  navigateToProduct(sku?: string | null): void;
}

export interface OfferZoltState extends LoadState {
  /** The balance card. */
  showZolt: boolean;
  /** The invitation to join. */
  showZoltMessage: boolean;
  balance: string | number;
}

export interface OfferZoltController extends Followed<OfferZoltState> {
  onLoad(): Promise<void>;
  navigateToLoyalty(): void;
}

export interface OfferBlackFridayState extends LoadState {
  isBlackFriday: boolean;
}

export interface OfferFeatureFlagController extends Followed<OfferBlackFridayState> {
  onLoad(): Promise<void>;
}

declare module '@zq-bc/ports' {
  interface Routes {
    'offer/home': { section?: string };
    'offer/activated-list': { offers?: Offer[] };
  }

  interface Registrations {
    ActivatedOffersController: ActivatedOffersController;
    GuestActivatedOffersRepository: GuestActivatedOffersRepository;
    OfferActivationStrategyFactory: { create(): Promise<OfferActivationStrategy> };
    OfferAnalyticsController: OfferAnalyticsController;
    OfferCouponController: OfferCouponController;
    OfferDetailController: OfferDetailController;
    OfferFeatureFlagController: OfferFeatureFlagController;
    OfferHomeController: OfferHomeController;
    OfferLgpdController: OfferLgpdController;
    OfferRepository: OfferRepository;
    OfferSectionRepository: OfferSectionRepository;
    OfferZoltController: OfferZoltController;
  }
}
