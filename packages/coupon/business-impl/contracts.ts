import type { Followed } from '@zq-bc/ports';
import type { CouponType } from './CouponType';
import type { ConstantsTable } from './src/constants/constantsTable';

export * from './CouponType';
export * from './rules';

type Label = { label?: string | null } | null;

/** A coupon of the customer. */
export interface Coupon {
  /** Its code. */
  cds: string;
  type: CouponType;
  savingPercentage?: Label;
  savingPrice?: { priceValue?: Label; minPrice?: Label } | null;
  /** "DD/MM/YYYY" */
  endDate?: string | null;
  rules?: readonly string[] | null;
  isActivated?: boolean | null;
  isOnlyApp?: boolean | null;
  /** "C", in any case, marks one of the club. */
  dsFator?: string | null;
  itemLevel?: { cdProduto?: string | null } | null;
}

export enum ECouponVariants {
  default = 'default',
  exclusiveApp = 'exclusiveApp',
  prime = 'prime',
}

/** A coupon with its texts. */
export interface MappedCoupon extends Coupon {
  validity: string;
  title: string;
  buttonActiveLabel: string;
  statusFlagLabel: string;
  couponVariant: ECouponVariants;
  exclusiveLabel: string;
}

export interface CouponList {
  coupons: Coupon[];
  /** Customers may type a code. */
  isEnableCouponProvider?: boolean | null;
}

export interface CouponRepository {
  getCoupons(): Promise<CouponList>;
  getCouponsActivated(): Promise<Coupon[]>;
  activateCoupon(cds: string): Promise<Pick<CouponList, 'coupons'>>;
  /** Adds a coupon by its code. Fails with the back end's reason when it refuses the code. */
  associateCoupon(cdCoupon: string): Promise<void>;
}

/** Coupons that hold for a cart, whoever has their code. */
export interface CouponMagentoRepository {
  addCoupon(coupon: string): Promise<{ addCartCoupon: boolean }>;
}

/** What other packages do with coupons. */
export interface CouponRepositoryApi extends Pick<CouponRepository, 'getCoupons' | 'activateCoupon'> {
  /** Opens the product of a coupon, or the home page where it has none. */
  findProduct(sku?: string | null): void;
}

export interface CouponMapper {
  mapCoupons(coupons: readonly Coupon[]): MappedCoupon[];
  mapCoupon(coupon: Coupon): MappedCoupon;
}

export interface CouponItemStrategyFactory {
  handleCouponNavigation(sku?: string | null): { navigateTo: string };
}

export interface CouponController {
  /** Opens the coupons; `origin` names the place that the customer comes from. */
  start(origin: string): void;
}

export type NavigationCallback = (route: string, params?: object) => void;

export interface CouponNavigationController {
  /** Lends the package a way to the host's pages. */
  navigationCallback(callback: NavigationCallback): void;
  readonly reducer: NavigationCallback;
}

export interface HomeCouponsState {
  /** Missing while nobody knows them, as after a failed load. */
  coupons?: MappedCoupon[];
  enableCouponInput: boolean;
  error: string;
  success: string;
}

/** The checkout's choice of coupons. */
export class CupomCheckoutState {
  constructor(
    readonly cuponActivated: MappedCoupon[] = [],
    readonly error = '',
    readonly success = '',
  ) {}

  static onError(message: string, previous?: CupomCheckoutState): CupomCheckoutState {
    return new CupomCheckoutState(previous?.cuponActivated, message);
  }

  static onSuccess(message: string, previous?: CupomCheckoutState): CupomCheckoutState {
    return new CupomCheckoutState(previous?.cuponActivated, '', message);
  }
}

/** `subscribeState` is for one observer at a time; a second one takes the place of the first. */
export interface ReducedController<State> extends Followed<State> {
  subscribeState(reducer: (state: State) => void): void;
  unsubscribeState(): void;
}

export interface CouponHomeController extends ReducedController<HomeCouponsState> {
  get(): Promise<void>;
  onAssociateInput(code?: string): Promise<void>;
}

export interface CouponItemController extends ReducedController<HomeCouponsState> {
  activateCoupon(cds: string, variant: ECouponVariants): Promise<void>;
  findProucts(sku?: string | null): void;
}

export interface CouponCheckoutController extends ReducedController<CupomCheckoutState> {
  get(): Promise<void>;
  /** Adds a coupon by its code: to the customer's own, or else to the cart. */
  onAssociateInput(code?: string): Promise<void>;
}

export interface CouponHomeAnalyticsController {
  analyticsEventActiveCoupom(variant: ECouponVariants, type: CouponType): void;
  analyticsEventSeeRules(variant: ECouponVariants, type: CouponType): void;
  analyticsEventAssociate(screenName: string): void;
  analyticsEventFindoProducts(variant: ECouponVariants, type: CouponType): void;
}

export interface CouponApiAnalyticsController {
  analyticsEventActiveCoupom(coupon: Coupon): void;
  analyticsEventSeeRules(coupon: Coupon): void;
  analyticsEventFindoProducts(coupon: Coupon): void;
}

declare module '@zq-bc/ports' {
  interface Routes {
    'coupon/home-coupon': undefined;
    'coupon/coupon-checkout': undefined;
  }

  interface Registrations {
    ConstantsFactory: { readonly constants: ConstantsTable };
    CouponApiAnalyticsController: CouponApiAnalyticsController;
    CouponCheckoutController: CouponCheckoutController;
    CouponController: CouponController;
    CouponHomeAnalyticsController: CouponHomeAnalyticsController;
    CouponHomeController: CouponHomeController;
    CouponItemController: CouponItemController;
    CouponItemStrategyFactory: CouponItemStrategyFactory;
    CouponMagentoRepository: CouponMagentoRepository;
    CouponMapper: CouponMapper;
    CouponNavigationController: CouponNavigationController;
    CouponRepository: CouponRepository;
    CouponRepositoryApi: CouponRepositoryApi;
  }
}
