/** A coupon of the customer. */
export interface Coupon {
  /** "C", in any case, marks one of the club. */
  dsFator?: string | null;
  endDate?: string | null;
}

export interface CouponRepositoryApi {
  getCoupons(): Promise<{ coupons?: Coupon[] | null } | null>;
}

export interface CouponController {
  /** Opens the coupons; `from` names the place that the customer comes from. */
  start(from: string): void;
}

export interface CouponNavigationController {
  /** Lends the package a way to the host's pages. */
  navigationCallback(navigate: (route: string, params?: object) => void): void;
}

declare module '@zq-bc/ports' {
  interface Registrations {
    CouponController: CouponController;
    CouponNavigationController: CouponNavigationController;
    CouponRepositoryApi: CouponRepositoryApi;
  }
}
