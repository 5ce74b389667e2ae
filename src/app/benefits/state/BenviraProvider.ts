import { sellerIsZQ } from '~/app/core/address';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { type CartAmounts, getCartTotalPrice, sumReais } from '~/app/core/format';
import { mutate, query, type RequestFailure, RetryOnReturn } from '~/app/core/graphql';
import { BenviraCards } from './BenviraCards';
import type { BestBenefitCard, CartDebit } from './BenviraState';
import { isFreightmeterProgressCompleted, type MeteredProduct } from './freightMeter';

const fresh = { fetchPolicy: 'no-cache' } as const;

interface BasketProduct extends MeteredProduct {
  skuString: string;
  oldPrice?: { value: number } | null;
}

interface DebitCallbacks {
  onSuccess?: (debit: CartDebit) => void;
  onError?: (error?: RequestFailure) => void;
}

/** How far payroll debit goes. */
export interface ExceedingPaymentInfo {
  isExceeding: boolean;
  exceedingSubTotal: boolean;
  surplus: boolean;
  benviraDebitCreditLimit: number;
  /** What has to be paid in another way. */
  valueExceeding: number;
}

/** The customer's benefit cards, and what they do for a purchase. */
export class BenviraProvider extends BenviraCards {
  private readonly debitUnknown = new RetryOnReturn();
  private readonly refundUnknown = new RetryOnReturn();

  /** Looks for the card to propose at the checkout; false when there is none, or the customer has one in use. */
  async verifyBestCard(
    products: readonly BasketProduct[],
  ): Promise<{ bestBenefit: BestBenefitCard } | false> {
    const isOpen = this.isCheckoutActivationEnabled() && this.hasCards() && !this.hasActiveCard();
    if (!isOpen || products.length === 0 || !this.state.canVerifyBestCard) return false;
    this.setState({ canVerifyBestCard: false });
    const { bestBenefit } = (await this.getBestBenefitCardFromCart(this.getProductCart(products))) ?? {};
    if (!bestBenefit?.companyName) return false;
    this.setState({ canVerifyBestCard: true });
    return { bestBenefit };
  }

  async getBestBenefitCardFromCart(productCart: ReturnType<BenviraProvider['getProductCart']>) {
    const benviraCartToken = this.getTokenCart();
    if (!this.session.getToken() || !benviraCartToken) return null;
    const isStillIn = this.watchCustomer();
    const variables = { productCart, benviraCartToken };
    const answer = await this.during(() => query('get-benvira-best-benefit', variables, fresh));
    if (!isStillIn()) return null;
    if (answer.error) {
      // Nobody has said that there is none, so it may be looked for again.
      this.setState({ calculateBestBenefitCardFromCart: null, error: true, canVerifyBestCard: true });
      return { bestBenefit: null };
    }
    const best = answer.data.calculateBestBenefitCardFromCart;
    const bestBenefit = best ? { ...best, isBenviraCare: this.isCareCard(best.cardCode) } : null;
    this.setState({ calculateBestBenefitCardFromCart: bestBenefit });
    return { bestBenefit };
  }

  getProductCart(products: readonly BasketProduct[]) {
    const ownSeller = Container.get(EnvironmentService).getString('APP_NAME');
    return products.map(({ skuString, oldPrice, price, qty, seller }) => ({
      sku: skuString,
      valueFrom: oldPrice?.value || price?.value,
      valueTo: price?.value,
      qty,
      sellerId: sellerIsZQ(seller?.id) ? ownSeller : seller?.id,
    }));
  }

  /** Brings the limit of payroll debit up to date, where debits can be cancelled. */
  async benefitBalanceCheck(): Promise<void> {
    if (await this.isBenviraCancelDebitEnabled()) await this.renewCreditLimit();
  }

  async renewCreditLimit(): Promise<void> {
    if (!this.hasActiveCard() || !this.getActiveBenefitInfo().isBenvira) return;
    const isStillIn = this.watchCustomer();
    const answer = await this.during(() => query('benefit-balance-check', undefined, fresh));
    const { customerData } = this.state;
    if (!isStillIn() || !customerData) return;
    const creditLimit = answer.error ? undefined : answer.data.benefitBalanceCheck?.creditLimit;
    if (creditLimit === undefined) this.setState({ error: true });
    else if (creditLimit !== customerData.creditLimit) {
      this.setState({ customerData: { ...customerData, creditLimit, useDebit: creditLimit > 0 } });
      this.saveStateToStorage();
    }
  }

  async isBenviraDebitEnabled(): Promise<boolean> {
    const answer = await this.during(() => query('benvira-debit-enabled', undefined, fresh));
    this.debitUnknown.forget();
    if (answer.error) this.debitUnknown.later(answer.error, () => this.isBenviraDebitEnabled());
    const benviraDebitEnabled = !answer.error && answer.data.benviraDebitEnabled.benviraDebitEnabled;
    this.setState({ benviraDebitEnabled });
    return benviraDebitEnabled;
  }

  async isBenviraCancelDebitEnabled(): Promise<boolean> {
    const answer = await this.during(() => query('benvira-debit-cancel-enabled', undefined, fresh));
    this.refundUnknown.forget();
    if (answer.error) this.refundUnknown.later(answer.error, () => this.isBenviraCancelDebitEnabled());
    const benviraDebitCancelEnabled =
      !answer.error && answer.data.benviraDebitCancelEnabled.benviraDebitCancelEnabled;
    this.setState({ benviraDebitCancelEnabled });
    return benviraDebitCancelEnabled;
  }

  /** Validates the payroll debit of the cart with the token that the programme's own app gave. */
  async benviraDebit(tokenApp: string, { onSuccess, onError }: DebitCallbacks = {}): Promise<void> {
    const isStillIn = this.watchCustomer();
    // A debit stands for one benefit session.
    await this.renewal.catch(() => {});
    const variables = { tokenApp, benviraCartToken: this.getTokenCart() };
    const benviraDebitFor = this.getDebitTerms();
    let failure: RequestFailure | undefined;
    const handleError = (error: RequestFailure) => {
      failure = error;
    };
    const answer = await this.during(() =>
      mutate('benvira-debit', variables, {
        ...fresh,
        onError: handleError,
        async whenLost(ask) {
          const { benviraDebit } = (await ask('cart')).cart.cart;
          return benviraDebit?.debit ? { benviraDebit } : undefined;
        },
      }),
    );
    if (!isStillIn()) return;
    const debit = answer?.benviraDebit ?? null;
    this.setState({
      benviraDebit: debit,
      benviraDebitValidated: debit !== null,
      benviraDebitFor: debit ? benviraDebitFor : undefined,
    });
    Container.get(CartProvider).refresh();
    if (debit) onSuccess?.(debit);
    else onError?.(failure);
  }

  /** Cancels the payroll debit of the cart. */
  async cancelDebit({ cartToken }: { cartToken?: string | null } = {}): Promise<void> {
    const isStillIn = this.watchCustomer();
    const variables = { cartToken, benviraCartToken: this.getTokenCart() };
    const answer = await this.during(() =>
      mutate('cancel-debit', variables, { ...fresh, whenLost: 'repeat' }),
    );
    if (!isStillIn()) return;
    const cart = Container.get(CartProvider);
    // One that had ended already can't be cancelled.
    if (!answer?.cancelDebit && (await cart.queryCart())?.benviraDebit !== null) {
      this.setState({ canceledDebit: false, showChangePaymentFromDebitErrorToast: true });
      return;
    }
    cart.resetBenviraDebit();
    cart.refresh();
    this.setState({
      canceledDebit: true,
      benviraDebit: null,
      benviraDebitValidated: false,
      showChangePaymentFromDebitErrorToast: false,
    });
  }

  /** Whether the payroll pays a part of the cart, wanted or not. */
  hasDebit = (): boolean =>
    this.state.benviraDebitValidated || Boolean(Container.get(CartProvider).state.benviraDebit);

  /**
   * Takes over from a new record of the cart whether a debit stands. One is validated for one sum and one limit: when
   * either is another by now, or nobody knows them any more, it ends. Gives whether it had to.
   */
  async endOutdatedDebit(): Promise<boolean> {
    const { benviraDebit } = Container.get(CartProvider).state;
    const isCurrent = Boolean(this.state.benviraDebitFor) && !this.findDebitChange();
    this.setState({ benviraDebit, benviraDebitValidated: Boolean(benviraDebit) && isCurrent });
    if (!benviraDebit || isCurrent) return false;
    await this.cancelDebit();
    return true;
  }

  /** Compares an order with what payroll debit pays. Without a known limit nothing exceeds it. */
  getExceedingPaymentType(cart: CartAmounts): ExceedingPaymentInfo {
    const { benviraDebit, shippings } = Container.get(CartProvider).state;
    const limit = this.state.customerData?.creditLimit ?? Number.POSITIVE_INFINITY;
    const isKnown = Number.isFinite(limit);
    const { surplus: beyond = 0, subtotalValue = 0 } = benviraDebit?.debit ?? {};
    const total = getCartTotalPrice(cart, shippings).value;
    // A coupon may pay the freight.
    const shipping = sumReais([total, -getCartTotalPrice(cart).value]);
    const surplus = isKnown && beyond > 0 && beyond > shipping;
    const exceedingSubTotal = subtotalValue > limit;
    const isExceeding = surplus || exceedingSubTotal || getCartTotalPrice(cart).value > limit;
    const rest = surplus || exceedingSubTotal ? total : sumReais([total, -limit]);
    return {
      isExceeding,
      exceedingSubTotal,
      surplus,
      benviraDebitCreditLimit: isKnown ? limit : 0,
      valueExceeding: isExceeding ? rest : shipping,
    };
  }

  /** Works out anew whether the active card pays the cart's freight. */
  setShowFreeShipping({ products }: { products: readonly MeteredProduct[] }): void {
    const { isBenviraCare, basketValue } = this.getActiveBenefitInfo();
    const canShowFreeShipping =
      Boolean(isBenviraCare) && isFreightmeterProgressCompleted(products, basketValue ?? 0);
    if (canShowFreeShipping !== this.state.canShowFreeShipping) this.setState({ canShowFreeShipping });
  }

  /** What is no longer as it was when the debit was validated. */
  findDebitChange(): 'total' | 'limit' | undefined {
    const before = this.state.benviraDebitFor;
    const now = this.getDebitTerms();
    if (!before) return undefined;
    if (before.total !== now.total) return 'total';
    return before.limit === now.limit ? undefined : 'limit';
  }

  getBenviraDebitValidated = (): boolean => this.state.benviraDebitValidated;
  setBenviraDebitValidated(benviraDebitValidated = false): void {
    this.setState({ benviraDebitValidated, ...(!benviraDebitValidated && { benviraDebitFor: undefined }) });
  }

  /** Remembers the way of payment that was last reported. */
  analyticsPaymentOptionSent(lastAnalyticsPaymentOptionSent: string): void {
    this.setState({ lastAnalyticsPaymentOptionSent });
  }

  /** Whom shipping quotes and orders are for. */
  generateClientType = (): string => (this.state.canShowFreeShipping ? 'BENVIRACARE' : 'APP');

  private getDebitTerms = () => ({
    /** After coupons, before payroll debit. */
    total: getCartTotalPrice(Container.get(CartProvider).state.cart, [], true).value,
    limit: this.state.customerData?.creditLimit,
  });
}
