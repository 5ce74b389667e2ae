import type { HomeCouponsState, MappedCoupon } from '../contracts';

export const emptyHome: HomeCouponsState = {
  coupons: undefined,
  enableCouponInput: false,
  error: '',
  success: '',
};

/** What the home and its coupons have set so far; whichever of them tells a screen tells it all. */
export class HomeCouponsStateBuilder {
  private state = emptyHome;

  reset(): this {
    return this.set(emptyHome);
  }

  setCoupons(coupons: MappedCoupon[]): this {
    return this.set({ coupons });
  }

  setEnableCouponInput(enableCouponInput: boolean): this {
    return this.set({ enableCouponInput });
  }

  /** The last outcome is the one that counts, here and below. */
  setError(error: string): this {
    return this.set({ error, success: '' });
  }

  setSuccess(success: string): this {
    return this.set({ success, error: '' });
  }

  getState(): HomeCouponsState {
    return this.state;
  }

  private set(change: Partial<HomeCouponsState>): this {
    this.state = { ...this.state, ...change };
    return this;
  }
}
