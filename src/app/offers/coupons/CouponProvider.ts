import { activatedCoupons, isInForce } from '@zq-bc-coupon/business-impl/contracts';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { mutateOrThrow, type QueryData, RetryOnReturn } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { LiveQuery } from '~/app/core/query';
import { isOn } from '~/app/core/remote-config';
import { UserProvider } from '~/app/core/session';

type AnsweredCoupon = QueryData<'list-coupons'>['listCoupons']['coupons'][number];

export interface Coupon extends AnsweredCoupon {
  /** It is being activated. */
  isLoading?: boolean;
}

interface CouponState {
  coupons: readonly Coupon[];
  /** There was an answer, or a failure. */
  areCouponsKnown: boolean;
  fetch: { loading: boolean; error?: unknown };
  /** Customers may type a code. */
  showCouponHeader: boolean;
  /** Another delivery address has a cart's coupon checked anew; else it costs the cart the coupon. */
  enableChangeAddressRevalidateCoupon: boolean;
  /** The home page leads to the coupons; known once it has been asked for. */
  flagNavigationCoupon: boolean;
}

/** The customer's coupons. */
export class CouponProvider extends CustomerContainer<CouponState> {
  state: CouponState = {
    coupons: [],
    areCouponsKnown: false,
    fetch: { loading: false },
    showCouponHeader: false,
    enableChangeAddressRevalidateCoupon: false,
    flagNavigationCoupon: false,
  };
  private readonly session = Container.get(UserProvider);
  private readonly question = new LiveQuery('list-coupons', { fetchPolicy: 'no-cache', isQuiet: true });
  /** The cart tells by them what a coupon wants. */
  private readonly unanswered = new RetryOnReturn();
  /** Codes that are being activated. */
  private readonly activating = new Set<string>();
  /** Each activation brings the whole list, so they go out one at a time. */
  private lastActivation: Promise<unknown> = Promise.resolve();
  private isForCart = false;
  /** A question that hasn't gone out yet: it is one for all who want the list. */
  private next?: Promise<void>;

  constructor() {
    super();
    this.fetchToggles();
    const load = () => void this.fetchCoupons().catch(captureException);
    this.session.onLogin(load);
    load();
  }

  fetchToggles(): void {
    this.setState({ enableChangeAddressRevalidateCoupon: isOn('enable_change_address_revalidate_coupon') });
  }

  getFlagNavigation(): boolean {
    const flagNavigationCoupon = isOn('coupon_home_navigation');
    this.setState({ flagNavigationCoupon });
    return flagNavigationCoupon;
  }

  activatedCouponFilter = (coupons: readonly Coupon[]): Coupon[] => activatedCoupons(coupons);

  override reset(): void {
    this.question.reset();
    this.unanswered.forget();
    this.activating.clear();
    this.setState({ coupons: [], areCouponsKnown: false, fetch: { loading: false } });
  }

  /** `cart`: the customer is about to use one for the cart, and may always type a code. */
  fetchCoupons(cart = false): Promise<void> {
    this.isForCart = cart;
    this.next ??= this.load();
    return this.next;
  }

  private async load(): Promise<void> {
    await this.session.restored;
    this.next = undefined;
    if (!this.session.isLogged()) return;
    this.setState({ fetch: { loading: true } });
    const answer = await this.question.ask();
    if (!answer) return;
    if (!answer.error) this.show(answer.data.listCoupons.coupons);
    this.setState({ areCouponsKnown: true, fetch: { loading: false, error: answer.error } });
    if (answer.error) return this.unanswered.later(answer.error, () => this.fetchCoupons(this.isForCart));
    this.unanswered.forget();
    const { isEnableCouponProvider } = answer.data.listCoupons;
    this.setState({ showCouponHeader: this.isForCart || Boolean(isEnableCouponProvider) });
  }

  /** Fails with the back end's reason. */
  async activateCoupon({ cds }: Pick<Coupon, 'cds'>, zipCodeWhenUserOpenApp?: string): Promise<void> {
    this.activating.add(cds);
    this.show(this.state.coupons);
    const takeCoupon = Container.get(CartProvider).expectCoupon();
    const customer = this.session.getCustomerId();
    const isSame = () => customer === this.session.getCustomerId();
    const activation = this.lastActivation.then(async () => {
      if (!isSame()) return;
      const variables = { cds, vucCode: this.session.getVucCode(), zipCodeWhenUserOpenApp };
      const answer = await mutateOrThrow('new-activate-coupon', variables, {
        async whenLost(ask) {
          const { coupons } = (await ask('list-coupons')).listCoupons;
          return isInForce(coupons, cds) ? { newActivateCoupon: { coupons } } : undefined;
        },
      });
      if (!isSame()) return;
      this.activating.delete(cds);
      this.show(answer.newActivateCoupon.coupons);
      takeCoupon();
      // A list on its way may not know yet.
      if (this.state.fetch.loading) void this.fetchCoupons(this.isForCart).catch(captureException);
    });
    this.lastActivation = activation.catch(() => {});
    try {
      await activation;
    } finally {
      this.activating.delete(cds);
      this.show(this.state.coupons);
    }
  }

  /** Adds a coupon by its code. Tells whether it is in force; fails when the back end refuses it. */
  async associateCoupon(cdCoupon: string, cart = false): Promise<boolean> {
    const takeCoupon = Container.get(CartProvider).expectCoupon();
    const answer = await mutateOrThrow(
      'associate-coupon',
      { cdCoupon },
      {
        async whenLost(ask) {
          const { coupons } = (await ask('list-coupons')).listCoupons;
          return isInForce(coupons, cdCoupon)
            ? { associateCoupon: { active: true, error: null } }
            : undefined;
        },
      },
    );
    const { active, error } = answer.associateCoupon;
    if (error) throw new Error(error[0]?.message);
    takeCoupon();
    void this.fetchCoupons(cart).catch(captureException);
    return Boolean(active);
  }

  private show(coupons: readonly Coupon[]): void {
    this.setState({
      coupons: coupons.map(coupon => ({ ...coupon, isLoading: this.activating.has(coupon.cds) })),
    });
  }
}
